import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CheckBox } from '../../../../Components/CheckBox';
import { hapticFeedback } from '../../../../Components/hapticFeedback';
import { messages } from '../../../../Localization/messages';
import { showErrorPopup } from '../../../../Logics/Alerts/Alerts';
import {
  ButtonType,
  countUpUiTouch,
  setPeqUiTouchEvent,
} from '../../../../Logics/Analytics/EqualizerEvents';
import { logAnalyticsEvent } from '../../../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../../../Logics/ConnectedDevice/ConnectedDevice';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../../../Logics/Theme/Theme';
import { EqMode } from '../../../../Models/Equalizer';
import { isEqaualArray } from '../../../../Utils/Converters';
import { logDebugError } from '../../../../Utils/log';
import { BANDS } from '../../hooks/eqUnits';
import { FrequencyResponseGraph } from '../../response/FrequencyResponseGraph';
import { frequencyStepTable } from '../../response/frequencyTables';
import { EditorFrame } from '../EditorFrame';
import { useEqEditor } from '../useEqEditor';
import { BAND_SELECTOR_HEIGHT, BandSelector } from './BandSelector';
import { nearestQ, qTable, stepFrequency, stepGain, stepQ } from './bandSteps';
import { PARAM_EDITOR_HEIGHT, ParamEditor } from './ParamEditor';
import { PeqHandle, useBalloon } from './PeqHandle';

/** Frequency, gain and width of five bands: dragged on the graph, or stepped under it. */
export function ParametricEqualizerView() {
  useAppTheme('ParametricEqualizerView');
  const editor = useEqEditor(EqMode.PEQ);
  const { params } = editor;
  const { freq, gains, q } = params.workingParam;
  const [band, setBand] = useState(0);
  const [isClip, setClip] = useState(false);
  const { balloon, showBalloonText } = useBalloon();
  useEffect(() => setPeqUiTouchEvent, []);

  /** Starts from the newest values, since a drag and a held button edit between two draws. */
  function edit(list: 'freq' | 'gains' | 'q', edited: number, rule: (old: number) => number) {
    const before = params.getRefWorkingParam()[list] ?? [];
    const after = before.map((old, index) => (index === edited ? rule(old) : old));
    if (isEqaualArray(before, after)) return;
    params.changeCurrentParam({ [list]: after }).catch(() => showErrorPopup());
  }

  function select(next: number): void {
    hapticFeedback();
    editor.startEditing();
    setBand(next);
    showBalloonText();
  }

  const completeBy = (button: ButtonType) => () => {
    countUpUiTouch('BUTTON_TOUCH', button);
    params.completeChangeParam();
  };

  function toggleBypass(): void {
    hapticFeedback();
    params.bypass(!params.isBypassed).catch(logDebugError);
  }

  const device = getConnectedDevice();
  const widths = device ? qTable(device.modelType) : [];
  const editors = device && (
    <View style={styles.editors}>
      <ParamEditor
        title={messages.FREQ}
        value={String(freq[band] ?? 0)}
        unit="Hz"
        onStep={(steps) => edit('freq', band, (old) => stepFrequency(old, steps))}
        completeChangeParam={completeBy(ButtonType.freq)}
      />
      <ParamEditor
        title={messages.GAIN}
        value={(gains[band] ?? 0).toFixed(1)}
        unit="dB"
        isClip={isClip}
        onStep={(steps) => edit('gains', band, (old) => stepGain(old, steps))}
        completeChangeParam={completeBy(ButtonType.gain)}
        setGainZero={() => {
          logAnalyticsEvent('TapPeqGain0');
          edit('gains', band, () => 0);
        }}
      />
      {q && (
        <ParamEditor
          title={messages.Q}
          value={nearestQ(q[band] ?? 0, widths).toFixed(2)}
          onStep={(steps) => edit('q', band, (old) => stepQ(old, steps, widths))}
          completeChangeParam={completeBy(ButtonType.q)}
        />
      )}
    </View>
  );

  return (
    <EditorFrame
      editor={editor}
      isClip={isClip}
      topControl={
        <CheckBox
          checked={params.isBypassed}
          size={24}
          text={messages.OP_25}
          onPress={toggleBypass}
          style={styles.bypass}
          textStyle={styles.bypassText}
        />
      }
      toolsHeight={BAND_SELECTOR_HEIGHT + PARAM_EDITOR_HEIGHT}
      tools={
        <>
          <BandSelector band={band} onSelect={select} />
          {editors}
        </>
      }
    >
      <FrequencyResponseGraph
        gain={gains}
        freq={freq}
        qFact={q ?? []}
        bypassed={params.isBypassed}
        isClip={isClip}
        onClipped={setClip}
      >
        {BANDS.map((channel) => (
          <PeqHandle
            key={channel}
            channelId={channel}
            freq={freq[channel] ?? 0}
            gain={gains[channel] ?? 0}
            active={editor.isEditing && channel === band}
            clip={isClip}
            disabled={params.isBypassed || !editor.isEnabled}
            balloon={balloon}
            onFreqChanged={(step) =>
              edit('freq', channel, (old) => frequencyStepTable[step] ?? old)
            }
            onGainChanged={(gain) => edit('gains', channel, () => gain)}
            onHandleSelected={select}
            onHandleRelease={() => {
              params.completeChangeParam();
              countUpUiTouch('GRAPH_TOUCH');
            }}
          />
        ))}
      </FrequencyResponseGraph>
    </EditorFrame>
  );
}

const styles = EStyleSheetWrapper.create({
  bypass: { marginBottom: 0 },
  bypassText: { color: '$textPrimary' },
  editors: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
});
