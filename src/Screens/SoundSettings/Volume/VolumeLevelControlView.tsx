import { memo, useRef, useState } from 'react';
import { View } from 'react-native';
import { hapticFeedback } from '../../../Components/hapticFeedback';
import { CustomSlider } from '../../../Components/Slider/CustomSlider';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import { SliderKnobsRichSvg } from '../../../Icons';
import { VolumeStepUtils } from '../../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor, useAppTheme } from '../../../Logics/Theme/Theme';
import { phone } from '../../../Native/phone';
import { useVolumeStep } from '../../accessors/useVolumeStep';
import { LevelButtons } from './LevelButtons';
import { Pulse } from './Pulse';
import type { PulseHandle } from './pulseTypes';
import { type Ripples, RipplesSvg } from './rings/RipplesSvg';
import { ripplesOfMove } from './rings/ripplesOfMove';
import { VolumeBackCirclesSvg } from './rings/VolumeBackCirclesSvg';
import type { LevelControl } from './useLevelControl';

/** The number swells for a moment. */
const POP = [
  { toValue: 1.08, duration: 70 },
  { toValue: 1, duration: 10 },
];

const POP_MS = POP.reduce((sum, { duration }) => sum + duration, 0);

const Knob = memo(() => {
  useAppTheme('VolumeKnob');
  return <SliderKnobsRichSvg sliderType="Volume" hasShadow />;
});

/**
 * The level as a large number, over an upright fader on a fan of rings. It is drawn at every level of
 * a drag, so all but number and fader keep their last drawing.
 */
export function VolumeLevelControlView({ control }: { control: LevelControl }) {
  const { height_body: height } = useAppSize();
  const steps = VolumeStepUtils.toMaxLevel(useVolumeStep()) + 1;
  const ripples = useRef<Ripples>(null);
  const number = useRef<PulseHandle>(null);
  const latest = useRef(control);
  latest.current = control;

  const [{ onChange, ...buttonHandlers }] = useState(() => {
    let poppedAt = 0;
    function volumeChangedFeedback(): void {
      hapticFeedback();
      // Begun anew in every frame of a drag, the number would never get to swell.
      const now = phone().timers.now();
      if (now - poppedAt < POP_MS) return;
      poppedAt = now;
      number.current?.play(POP);
    }
    return {
      onChange(level: number): void {
        const { shown, maxLevel, sliderProps } = latest.current;
        volumeChangedFeedback();
        sliderProps.onChange(level);
        for (const { index, intensity } of ripplesOfMove(shown, level, maxLevel)) {
          ripples.current?.rippleAnimation(index, intensity);
        }
      },
      onStep(change: number): void {
        latest.current.step(change);
        volumeChangedFeedback();
      },
      onRelease: () => latest.current.release(),
    };
  });

  const length = height / 2.5;
  const growth = Math.max(1, height / 560);
  return (
    <View style={styles.control}>
      <VolumeBackCirclesSvg steps={steps} sliderLength={length} />
      <RipplesSvg ref={ripples} sliderLength={length} />
      <Text style={[styles.text, { fontSize: 12 * growth }]}>Volume</Text>
      <Pulse ref={number} of="scale">
        <Text style={[styles.text, styles.value, { fontSize: height / 14 }]}>{control.shown}</Text>
      </Pulse>
      <View style={{ height: height / 2 }}>
        <CustomSlider
          {...control.sliderProps}
          onChange={onChange}
          aria-label="Volume"
          vertical
          length={length}
          barWeight={4}
          barColor={getColor('$textTertiary')}
          thumbElement={<Knob />}
          testId={testId.volumeSlider}
        />
      </View>
      <LevelButtons growth={growth} {...buttonHandlers} />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  control: { alignItems: 'center' },
  text: { textAlign: 'center', color: '$textPrimary' },
  value: { width: 120, fontWeight: '300' },
});
