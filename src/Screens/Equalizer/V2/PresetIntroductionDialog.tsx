import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { Pressable } from '../../../Components/pressables';
import { RadioButton, RadioButtonGroup } from '../../../Components/RadioButton';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { messages } from '../../../Localization/messages';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import type { EqLibraryEntry } from '../../../Logics/DeviceSettings/Equalizer/EqV2Library';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import type { EqMode } from '../../../Models/Equalizer';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useEqV2Library } from '../hooks/useEqV2Library';
import { useEqV2Params } from '../hooks/useEqV2Params';
import { EqThumbnail } from '../parts/EqThumbnail';
import { tidyLines } from '../parts/tidyLines';

/** In the order of the built-in presets. */
const descriptionAt = (place: number) =>
  tidyLines(
    [
      messages.PresetDescriptionOriginal,
      messages.PresetDescriptionBassBoost,
      messages.PresetDescriptionClearVoice,
      messages.PresetDescriptionVShape,
      messages.PresetDescriptionTrebleEnhance,
    ][place],
  );

interface Props {
  mode: EqMode;
  visible: boolean;
  onPressClose: () => void;
}

/** Lets a new user try the presets, each of which plays as soon as it is chosen. */
export function PresetIntroductionDialog({ mode, visible, onPressClose }: Props) {
  const { height_body } = useAppSize();
  const { appPresetEqEntities: presets } = useEqV2Library(mode);
  const { applyEqEntity, needShowLoading } = useEqV2Params(mode);
  useLoadingOverlayWhile(needShowLoading);
  const [selected, setSelected] = useState(0);

  async function choose(place: number): Promise<void> {
    const preset = presets[place];
    if (!preset) return;
    setSelected(place);
    const isApplied = await applyEqEntity(preset).catch(() => showErrorPopup());
    if (isApplied === false) setSelected(selected);
  }

  // Also after a failure: the dialog has no other way out.
  const setAndClose = () => void choose(selected).then(onPressClose);

  return (
    <StyledDialog
      visible={visible}
      title={messages.ME_178}
      contents={
        <ScrollView nestedScrollEnabled style={[styles.list, { maxHeight: height_body - 200 }]}>
          <RadioButtonGroup id={selected} onValueChange={(place) => void choose(place)}>
            {presets.map(({ id, name, param }, place) => (
              <Pressable
                key={id}
                accessible={false}
                tabIndex={-1}
                onPress={() => place !== selected && void choose(place)}
                style={styles.preset}
              >
                <View style={styles.row}>
                  <EqThumbnail mode={mode} param={param} />
                  <Text style={styles.name}>{name}</Text>
                  <RadioButton id={place} aria-label={name} />
                </View>
                <Text style={[styles.description, styles.underName]}>{descriptionAt(place)}</Text>
              </Pressable>
            ))}
          </RadioButtonGroup>
        </ScrollView>
      }
      button={[{ title: messages.OP_27, type: 'positive', onPress: setAndClose }]}
    />
  );
}

/** Tells of one built-in preset; these are the first entries of a library, whose ids begin at 1. */
export const PresetDescriptionDialog = (props: Props & { pickupPreset: EqLibraryEntry }) => (
  <StyledDialog
    visible={props.visible}
    title={props.pickupPreset.name}
    contents={
      <View style={styles.single}>
        <EqThumbnail mode={props.mode} param={props.pickupPreset.param} />
        <Text style={[styles.description, styles.centred]}>
          {descriptionAt(props.pickupPreset.id - 1)}
        </Text>
      </View>
    }
    button={[{ title: messages.BU_23, type: 'positive', onPress: props.onPressClose }]}
  />
);

const styles = EStyleSheetWrapper.create({
  list: { width: '100%', marginTop: -8, marginBottom: 16 },
  preset: { paddingBottom: 6, paddingRight: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontSize: 15, color: '$textPrimary' },
  description: { fontSize: 12, lineHeight: 16, color: '$textTertiary' },
  underName: { marginTop: -8, marginLeft: 54 },
  single: { alignItems: 'center', gap: 12, marginBottom: 24 },
  centred: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
