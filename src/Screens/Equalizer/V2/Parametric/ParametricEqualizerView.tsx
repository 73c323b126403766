import { type Atom, useAtomValue } from 'jotai';
import { type ComponentProps, useEffect, useState } from 'react';
import { CheckBox } from '../../../../Components/CheckBox';
import { hapticFeedback } from '../../../../Components/hapticFeedback';
import { messages } from '../../../../Localization/messages';
import { countUpUiTouch, setPeqUiTouchEvent } from '../../../../Logics/Analytics/EqualizerEvents';
import { getConnectedDevice } from '../../../../Logics/ConnectedDevice/ConnectedDevice';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../../../Logics/Theme/Theme';
import type { EqParameter } from '../../../../Models/EqParameter';
import { EqMode } from '../../../../Models/Equalizer';
import { logDebugError } from '../../../../Utils/log';
import { BANDS } from '../../hooks/eqUnits';
import { FrequencyResponseGraph } from '../../response/FrequencyResponseGraph';
import { frequencyStepTable } from '../../response/frequencyTables';
import { EditorFrame } from '../EditorFrame';
import { useEqEditor } from '../useEqEditor';
import { BandEditors } from './BandEditors';
import { BAND_SELECTOR_HEIGHT, BandSelector } from './BandSelector';
import { editBand } from './editBand';
import { PARAM_EDITOR_HEIGHT } from './ParamEditor';
import { PeqHandle, useBalloon } from './PeqHandle';

type GraphProps = Omit<ComponentProps<typeof FrequencyResponseGraph>, 'gain' | 'freq' | 'qFact'>;

function WorkingGraph({ paramState, ...props }: GraphProps & { paramState: Atom<EqParameter> }) {
  const { gains, freq, q = [] } = useAtomValue(paramState);
  return <FrequencyResponseGraph {...props} gain={gains} freq={freq} qFact={q} />;
}

/** Frequency, gain and width of five bands: dragged on the graph, or stepped under it. */
export function ParametricEqualizerView() {
  useAppTheme('ParametricEqualizerView');
  const editor = useEqEditor(EqMode.PEQ);
  const { params } = editor;
  const [band, setBand] = useState(0);
  const [isClip, setClip] = useState(false);
  const { balloon, showBalloonText } = useBalloon();
  useEffect(() => setPeqUiTouchEvent, []);

  function select(next: number): void {
    hapticFeedback();
    editor.startEditing();
    setBand(next);
    showBalloonText();
  }

  function toggleBypass(): void {
    hapticFeedback();
    params.bypass(!params.isBypassed).catch(logDebugError);
  }

  const device = getConnectedDevice();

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
          {device && (
            <BandEditors params={params} band={band} modelType={device.modelType} isClip={isClip} />
          )}
        </>
      }
    >
      <WorkingGraph
        paramState={params.workingParamState}
        bypassed={params.isBypassed}
        isClip={isClip}
        onClipped={setClip}
      >
        {BANDS.map((channel) => (
          <PeqHandle
            key={channel}
            channelId={channel}
            paramState={params.workingParamState}
            active={editor.isEditing && channel === band}
            clip={isClip}
            disabled={params.isBypassed || !editor.isEnabled}
            balloon={balloon}
            onFreqChanged={(step) =>
              editBand(params, 'freq', channel, (old) => frequencyStepTable[step] ?? old)
            }
            onGainChanged={(gain) => editBand(params, 'gains', channel, () => gain)}
            onHandlePressed={setBand}
            onHandleSelected={select}
            onHandleRelease={() => {
              params.completeChangeParam();
              countUpUiTouch('GRAPH_TOUCH');
            }}
          />
        ))}
      </WorkingGraph>
    </EditorFrame>
  );
}

const styles = EStyleSheetWrapper.create({
  bypass: { marginBottom: 0 },
  bypassText: { color: '$textPrimary' },
});
