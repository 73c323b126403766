import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { CustomSlider } from '../../Components/Slider/CustomSlider';
import { positionText } from '../../Components/Slider/positionText';
import { Section } from '../../Components/settingRows';
import { Text } from '../../Components/Text';
import { useAppSize } from '../../Components/useAppSize';
import { SliderKnobCircleSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { MisplaceAlertFunc } from '../../Logics/MisplaceAlert/MisplaceAlertFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor, isDark } from '../../Logics/Theme/Theme';
import { logDebugError } from '../../Utils/log';
import { useMisplaceAlertOptions, useMisplaceAlertState } from '../accessors/useMisplaceAlert';

const STEP = 5;

const save = (primaryRssiCorrectionValue: number) =>
  void MisplaceAlertFunc.setOptions({ primaryRssiCorrectionValue }).catch(logDebugError);

/** How weak the signal has to be before a bud counts as left behind. */
export function MisplaceAlertFrequencySettingView() {
  const isOn = useMisplaceAlertState();
  const { primaryRssiCorrectionValue: value } = useMisplaceAlertOptions();
  const width = useAppSize().width * 0.8;
  const slider = useRef<CustomSlider>(null);
  useEffect(() => slider.current?.setCurrentValue(value), [value]);
  const { OP_02_01: low, OP_02_02: medium, OP_02_03: high } = messages;
  return (
    <Section
      label={messages.MISPLACE_ALERT_FREQUENCY}
      description={messages.MISPLACE_ALERT_FREQUENCY_NOTE}
      isDimmed={!isOn}
    >
      <View style={[styles.labels, { width }]}>
        <Text style={styles.label}>{low}</Text>
        <Text style={[styles.label, styles.middle]}>{medium}</Text>
        <Text style={[styles.label, styles.end]}>{high}</Text>
      </View>
      <CustomSlider
        ref={slider}
        aria-label={messages.MISPLACE_ALERT_FREQUENCY}
        valueText={(shown) => positionText([low, '', medium, '', high], shown / STEP + 2)}
        min={-2 * STEP}
        max={2 * STEP}
        step={STEP}
        value={value}
        length={width}
        fillFromCenter
        inoperable={!isOn}
        barWeight={4}
        barColor={isDark() ? 'rgba(255,255,255,0.16)' : 'rgba(0,0,0,0.07)'}
        barFillColor={getColor('$componentPrimary')}
        thumbElement={<SliderKnobCircleSvg size={20} />}
        style={styles.slider}
        onChange={() => {}}
        onComplete={save}
      />
    </Section>
  );
}

const styles = EStyleSheetWrapper.create({
  labels: { alignSelf: 'center', flexDirection: 'row', marginTop: 28 },
  label: { flex: 1, fontSize: 13, color: '$textPrimary' },
  middle: { textAlign: 'center' },
  end: { textAlign: 'right' },
  slider: { minHeight: 48, marginBottom: 20 },
});
