import { useState } from 'react';
import { Image, View } from 'react-native';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { Pressable } from '../../../Components/pressables';
import { RadioButton, RadioButtonGroup } from '../../../Components/RadioButton';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { LanguageCode, language, messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getThemeAsset } from '../../../Logics/Theme/Theme';
import { EqMode } from '../../../Models/Equalizer';
import { logDebugError } from '../../../Utils/log';
import { goBackSafe, replace, useNavigation } from '../../../Utils/navigation';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { useEqV2Mode } from '../hooks/useEqV2Mode';
import { modeName } from './questions';
import { reportEqMode } from './reportEqMode';

const CELLS = [
  { mode: EqMode.GEQ, picture: 'eq_type_geq', text: 'ME_126_02' },
  { mode: EqMode.PEQ, picture: 'eq_type_peq', text: 'ME_127_02' },
] as const;

/** Asks for the editing mode before the equalizer first opens. */
export function EqualizerModeSelectScreen() {
  useScreenBase();
  const navigation = useNavigation();
  const { selectEqMode, needShowLoading } = useEqV2Mode();
  useLoadingOverlayWhile(needShowLoading);
  const [selected, optionSelect] = useState(0);
  const [isOpen, setOpen] = useState(true);
  // The Russian word for "parametric" is longer than a cell of a small phone.
  const isCramped = useAppSize().width < 380 && language === LanguageCode.Russia;

  async function pressPositiveButton(): Promise<void> {
    const mode = CELLS[selected]?.mode ?? EqMode.GEQ;
    if (!(await selectEqMode(mode, false)) || !navigation.isFocused()) return;
    setOpen(false);
    reportEqMode(mode, true);
    replace('EqualizerV2');
  }

  function cancel(): void {
    setOpen(false);
    goBackSafe(navigation);
  }

  const cells = CELLS.map(({ mode, picture, text }, id) => (
    <Pressable
      key={mode}
      // Keyboards and screen readers have the radio button.
      accessible={false}
      tabIndex={-1}
      onPress={() => optionSelect(id)}
      style={[styles.cell, id === selected && styles.selected]}
    >
      <RadioButton id={id} aria-label={modeName(mode)} />
      <Image source={getThemeAsset(picture)} resizeMode="contain" style={styles.picture} />
      <Text style={[styles.name, isCramped && styles.small]}>{modeName(mode)}</Text>
      <Text style={styles.text}>{messages[text]}</Text>
    </Pressable>
  ));

  return (
    <StyledDialog
      visible={isOpen}
      title={messages.ME_125_01}
      message={messages.ME_125_02}
      contents={
        <RadioButtonGroup id={selected} onValueChange={optionSelect}>
          <View style={styles.cells}>{cells}</View>
        </RadioButtonGroup>
      }
      button={[
        {
          title: messages.BU_22,
          type: 'positive',
          onPress: () => void pressPositiveButton().catch(logDebugError),
        },
        { title: messages.Button_Cancel, type: 'negative', onPress: cancel },
      ]}
    />
  );
}

const styles = EStyleSheetWrapper.create({
  cells: { width: '100%', flexDirection: 'row', gap: 8, marginBottom: 20 },
  cell: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'rgba(127,127,127,0.2)',
  },
  selected: { borderColor: '$componentPrimary' },
  picture: { width: '100%', height: 72 },
  name: { fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: '$textPrimary' },
  small: { fontSize: 11 },
  text: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$textTertiary' },
});
