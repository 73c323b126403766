import { atom } from 'jotai';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { messages } from '../../../../Localization/messages';
import { ButtonType, countUpUiTouch } from '../../../../Logics/Analytics/EqualizerEvents';
import { logAnalyticsEvent } from '../../../../Logics/Analytics/logAnalyticsEvent';
import type { DeviceModelType } from '../../../../Models/ProductIds';
import type { EqV2Params } from '../../hooks/useEqV2Params';
import { nearestQ, qTable, stepFrequency, stepGain, stepQ } from './bandSteps';
import { editBand } from './editBand';
import { ParamEditor } from './ParamEditor';

interface Props {
  params: EqV2Params;
  band: number;
  modelType: DeviceModelType;
  isClip: boolean;
}

/** Frequency, gain and width of the selected band. */
export function BandEditors({ params, band, modelType, isClip }: Props) {
  const { workingParamState: working } = params;
  const texts = useMemo(
    () => ({
      freq: atom((get) => String(get(working).freq[band] ?? 0)),
      gain: atom((get) => (get(working).gains[band] ?? 0).toFixed(1)),
      q: atom((get) => nearestQ(get(working).q?.[band] ?? 0, qTable(modelType)).toFixed(2)),
    }),
    [working, band, modelType],
  );

  const completeBy = (button: ButtonType) => () => {
    countUpUiTouch('BUTTON_TOUCH', button);
    params.completeChangeParam();
  };

  return (
    <View style={styles.editors}>
      <ParamEditor
        title={messages.FREQ}
        valueState={texts.freq}
        unit="Hz"
        onStep={(steps) => editBand(params, 'freq', band, (old) => stepFrequency(old, steps))}
        completeChangeParam={completeBy(ButtonType.freq)}
      />
      <ParamEditor
        title={messages.GAIN}
        valueState={texts.gain}
        unit="dB"
        isClip={isClip}
        onStep={(steps) => editBand(params, 'gains', band, (old) => stepGain(old, steps))}
        completeChangeParam={completeBy(ButtonType.gain)}
        setGainZero={() => {
          logAnalyticsEvent('TapPeqGain0');
          editBand(params, 'gains', band, () => 0);
        }}
      />
      {params.getRefWorkingParam().q && (
        <ParamEditor
          title={messages.Q}
          valueState={texts.q}
          onStep={(steps) =>
            editBand(params, 'q', band, (old) => stepQ(old, steps, qTable(modelType)))
          }
          completeChangeParam={completeBy(ButtonType.q)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  editors: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
});
