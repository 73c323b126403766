import { memo, type Ref, useRef, useState } from 'react';
import { View } from 'react-native';
import { hapticFeedback } from '../../../Components/hapticFeedback';
import { CustomSlider } from '../../../Components/Slider/CustomSlider';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import { SliderKnobsRichSvg } from '../../../Icons';
import { spoken } from '../../../Localization/spoken';
import { VolumeStepUtils } from '../../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor, useAppTheme } from '../../../Logics/Theme/Theme';
import { phone } from '../../../Native/phone';
import { useVolumeStep } from '../../accessors/useVolumeStep';
import { LevelButtons } from './LevelButtons';
import { Pop } from './Pop';
import { POP_MS, type PopHandle } from './popRule';
import { RipplesSvg } from './rings/RipplesSvg';
import type { Ripples } from './rings/rippleRule';
import { ripplesOfMove } from './rings/ripplesOfMove';
import { VolumeBackCirclesSvg } from './rings/VolumeBackCirclesSvg';
import type { LevelControl } from './useLevelControl';

const Caption = memo(({ growth }: { growth: number }) => {
  useAppTheme('VolumeCaption');
  return <Text style={[styles.text, { fontSize: 12 * growth }]}>Volume</Text>;
});

const Level = memo((props: { ref: Ref<PopHandle>; level: number; fontSize: number }) => {
  useAppTheme('VolumeLevel');
  return (
    <Pop ref={props.ref}>
      <Text style={[styles.text, styles.value, { fontSize: props.fontSize }]}>{props.level}</Text>
    </Pop>
  );
});

type FaderProps = LevelControl['sliderProps'] & { length: number; height: number };

const Fader = memo(({ height, ...props }: FaderProps) => {
  useAppTheme('VolumeFader');
  return (
    <View style={{ height }}>
      <CustomSlider
        {...props}
        aria-label={spoken('volume')}
        vertical
        barWeight={4}
        barColor={getColor('$textTertiary')}
        thumbElement={<SliderKnobsRichSvg sliderType="Volume" hasShadow />}
        testId={testId.volumeSlider}
      />
    </View>
  );
});

/**
 * The level as a large number, over an upright fader on a fan of rings: the children of a column. It is
 * drawn at every level of a drag, so all but the number keep their last drawing.
 */
export function VolumeLevelControlView({ control }: { control: LevelControl }) {
  const { height_body: height } = useAppSize();
  const steps = VolumeStepUtils.toMaxLevel(useVolumeStep()) + 1;
  const ripples = useRef<Ripples>(null);
  const number = useRef<PopHandle>(null);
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
      number.current?.play();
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
      onStep(change: number, isHeld: boolean): void {
        latest.current.step(change, isHeld);
        volumeChangedFeedback();
      },
      onRelease: () => latest.current.release(),
    };
  });

  const length = height / 2.5;
  const growth = Math.max(1, height / 560);
  return (
    <>
      <VolumeBackCirclesSvg steps={steps} sliderLength={length} />
      <RipplesSvg ref={ripples} sliderLength={length} />
      <Caption growth={growth} />
      <Level ref={number} level={control.shown} fontSize={height / 14} />
      <Fader {...control.sliderProps} onChange={onChange} length={length} height={height / 2} />
      <LevelButtons growth={growth} {...buttonHandlers} />
    </>
  );
}

const styles = EStyleSheetWrapper.create({
  text: { textAlign: 'center', color: '$textPrimary' },
  value: { width: 120, fontWeight: '300' },
});
