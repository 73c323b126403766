import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { hapticFeedback } from '../../../Components/hapticFeedback';
import { messages } from '../../../Localization/messages';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import { useAppTheme } from '../../../Logics/Theme/Theme';
import { EqMode } from '../../../Models/Equalizer';
import { gainDbToValues } from '../hooks/eqUnits';
import { PRESET_ROW_HEIGHT, PresetRow } from '../parts/EqPresetSvgTextColumn';
import { GeqSliders } from '../parts/GeqSliders';
import { VOLUME_ROW_HEIGHT } from '../parts/VolumeRow';
import { EditorFrame, FRAME_HEIGHT } from './EditorFrame';
import { type EqEditor, useEqEditor } from './useEqEditor';

function Bands({ editor }: { editor: EqEditor }) {
  const { params } = editor;
  const working = useAtomValue(params.workingParamState);

  function changeGain(step: number, band: number): void {
    const steps = gainDbToValues(params.getRefWorkingParam().gains);
    const gains = steps.map((old, index) => (index === band ? step : old) / 2);
    params.changeCurrentParam({ gains }).catch(() => showErrorPopup());
  }

  return (
    <View style={!editor.isEnabled && styles.off}>
      <GeqSliders
        gains={gainDbToValues(working.gains)}
        freq={working.freq}
        reserved={FRAME_HEIGHT + PRESET_ROW_HEIGHT + VOLUME_ROW_HEIGHT}
        editing={editor.isEditing}
        onChangeGain={changeGain}
        completeChangeParam={params.completeChangeParam}
      />
    </View>
  );
}

/** Five sliders for the gains of fixed bands. */
export function GraphicEqualizerView() {
  useAppTheme('GraphicEqualizerView');
  const editor = useEqEditor(EqMode.GEQ);
  const { params } = editor;

  const presets = editor.presets.map(({ name, param }) => ({
    name,
    gains: gainDbToValues(param.gains),
    onPress() {
      hapticFeedback();
      params.changeCurrentparamAndSave(param).catch(() => showErrorPopup());
    },
  }));

  return (
    <EditorFrame
      editor={editor}
      tools={<PresetRow caption={messages.OP_26} presets={presets} />}
      toolsHeight={PRESET_ROW_HEIGHT}
    >
      <Bands editor={editor} />
    </EditorFrame>
  );
}

const styles = StyleSheet.create({ off: { opacity: 0.5 } });
