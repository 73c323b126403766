import { useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { SpringButton } from '../../../Components/Buttons/SpringButton';
import { hapticFeedback } from '../../../Components/hapticFeedback';
import { onNativeDriver } from '../../../Components/nativeDriver';
import { CustomSlider } from '../../../Components/Slider/CustomSlider';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import { PlusMinusSvg, SliderKnobsRichSvg } from '../../../Icons';
import { spoken } from '../../../Localization/spoken';
import { VolumeStepUtils } from '../../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import { isIOS } from '../../../Utils/Platform';
import { useVolumeStep } from '../../accessors/useVolumeStep';
import { RipplesSvg } from './rings/RipplesSvg';
import type { Ripples } from './rings/ripples';
import { ripplesOfMove } from './rings/ripplesOfMove';
import { VolumeBackCirclesSvg } from './rings/VolumeBackCirclesSvg';
import type { LevelControl } from './useLevelControl';

interface LevelButtonProps {
  type: 'plus' | 'minus';
  size: number;
  onStep: () => void;
  onRelease: () => void;
}

const LevelButton = ({ type, size, onStep, onRelease }: LevelButtonProps) => (
  <SpringButton
    aria-label={spoken(type === 'plus' ? 'louder' : 'quieter')}
    width={size}
    height={size}
    backgroundColor={getColor('$componentPrimary')}
    borderColor={getColor('$componentPrimary')}
    dropShadow
    innerItem={<PlusMinusSvg type={type} size={size / 3} color={getColor('$backgroundPrimary')} />}
    onPress={onStep}
    onLongPress={onStep}
    onPressOut={onRelease}
  />
);

/** A tick under the finger, and the number swells for a moment. */
function useFeedback() {
  const [scale] = useState(() => new Animated.Value(1));
  const to = (toValue: number, duration: number) =>
    Animated.timing(scale, { toValue, duration, ...onNativeDriver });
  return {
    scale,
    volumeChangedFeedback(): void {
      hapticFeedback();
      Animated.sequence([to(1.08, 70), to(1, 10)]).start();
    },
  };
}

/** The level as a large number, over an upright fader on a fan of rings. */
export function VolumeLevelControlView({ control }: { control: LevelControl }) {
  const { height_body: height } = useAppSize();
  const steps = VolumeStepUtils.toMaxLevel(useVolumeStep()) + 1;
  const ripples = useRef<Ripples>(null);
  const { scale, volumeChangedFeedback } = useFeedback();
  const { shown, maxLevel, sliderProps, release } = control;
  const length = height / 2.5;
  const growth = Math.max(1, height / 560);

  function onChange(level: number): void {
    volumeChangedFeedback();
    sliderProps.onChange(level);
    for (const { index, intensity } of ripplesOfMove(shown, level, maxLevel)) {
      ripples.current?.rippleAnimation(index, intensity);
    }
  }
  const stepBy = (change: number) => () => {
    control.step(change);
    volumeChangedFeedback();
  };

  return (
    <View style={styles.control}>
      <VolumeBackCirclesSvg steps={steps} sliderLength={length} />
      <RipplesSvg ref={ripples} sliderLength={length} />
      <Text style={[styles.text, { fontSize: 12 * growth }]}>Volume</Text>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Text style={[styles.text, styles.value, { fontSize: height / 14 }]}>{shown}</Text>
      </Animated.View>
      <View style={{ height: height / 2 }}>
        <CustomSlider
          {...sliderProps}
          onChange={onChange}
          aria-label="Volume"
          vertical
          length={length}
          barWeight={4}
          barColor={getColor('$textTertiary')}
          thumbElement={<SliderKnobsRichSvg sliderType="Volume" hasShadow />}
          testId={testId.volumeSlider}
        />
      </View>
      <View style={[styles.buttons, isIOS() ? styles.right : styles.left, { gap: 18 * growth }]}>
        <LevelButton type="plus" size={48 * growth} onStep={stepBy(1)} onRelease={release} />
        <LevelButton type="minus" size={48 * growth} onStep={stepBy(-1)} onRelease={release} />
      </View>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  control: { alignItems: 'center' },
  text: { textAlign: 'center', color: '$textPrimary' },
  value: { width: 120, fontWeight: '300' },
  buttons: { position: 'absolute', bottom: 20 },
  left: { left: 16 },
  right: { right: 16 },
});
