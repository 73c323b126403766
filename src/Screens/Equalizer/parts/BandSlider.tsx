import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { hapticFeedback } from '../../../Components/hapticFeedback';
import { onNativeDriver } from '../../../Components/nativeDriver';
import { Pressable } from '../../../Components/pressables';
import { CustomSlider } from '../../../Components/Slider/CustomSlider';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import { SliderKnobsRichSvg } from '../../../Icons';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { isDark } from '../../../Logics/Theme/Theme';
import { freqToStr } from '../../../Utils/Converters';
import { MAX_STEP } from '../hooks/eqUnits';

/** From the top of a column to its track: the value's label, and half a knob. */
export const TRACK_TOP = 32;
/** All that a column needs besides its track. */
export const AROUND_TRACK = TRACK_TOP + 32;

const LABEL_STAYS_MS = 500;

interface Props {
  /** Slider steps. */
  value: number;
  freq: number;
  length: number;
  width: number;
  editing: boolean;
  onChange: (value: number) => void;
  onComplete: () => void;
}

/** The number over a band that is being changed. */
function useValueLabel() {
  const [scale] = useState(() => new Animated.Value(0));
  const animate = (toValue: number, duration: number, delay = 0) =>
    Animated.timing(scale, { toValue, duration, delay, ...onNativeDriver });
  return {
    scale,
    show: () => animate(1, 120).start(),
    hide: () => animate(0, 60).start(),
    flash: () => Animated.sequence([animate(1, 120), animate(0, 60, LABEL_STAYS_MS - 120)]).start(),
  };
}

/** One band: its knob is dragged, or moved a step by a tap above or below it. */
export function BandSlider({ value, freq, length, width, editing, onChange, onComplete }: Props) {
  const { width: appWidth } = useAppSize();
  const slider = useRef<CustomSlider>(null);
  const label = useValueLabel();
  // A knob under the finger takes no value from outside, so it is told again after each drag.
  const [drags, setDrags] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => slider.current?.setCurrentValue(value), [value, drags]);

  function change(next: number): void {
    hapticFeedback();
    onChange(next);
  }

  function tap(step: number): void {
    if (Math.abs(value + step) > MAX_STEP) return;
    change(value + step);
    label.flash();
    onComplete();
  }

  const scale = Math.min(appWidth / 320, 1.4);
  const knob = (length * (MAX_STEP - value)) / (2 * MAX_STEP);
  const tapArea = (step: number, from: number, to: number) =>
    editing &&
    to > from && (
      <Pressable
        // Keyboards and screen readers step the slider itself.
        accessible={false}
        tabIndex={-1}
        onPress={() => tap(step)}
        testID={step > 0 ? testId.equalizerView : undefined}
        style={[styles.tapArea, { top: TRACK_TOP + from, height: to - from }]}
      />
    );

  return (
    <View style={{ width, height: length + AROUND_TRACK }}>
      <Animated.View aria-hidden style={{ transform: [{ scale: label.scale }] }}>
        <Text style={styles.value}>{value}</Text>
      </Animated.View>
      <CustomSlider
        ref={slider}
        aria-label={freqToStr(freq)}
        vertical
        fillFromCenter
        inoperable={!editing}
        min={-MAX_STEP}
        max={MAX_STEP}
        step={1}
        value={value}
        length={length}
        barWeight={appWidth / 40}
        barColor={isDark() ? 'rgba(255,255,255,0.16)' : 'rgba(0,0,0,0.16)'}
        barFillColor={isDark() ? '#cccccc' : '#515151'}
        thumbElement={
          editing ? <SliderKnobsRichSvg sliderType="Equalizer" scale={scale} hasShadow /> : <View />
        }
        onChange={(next) => {
          change(next);
          label.show();
        }}
        onComplete={() => {
          onComplete();
          label.hide();
          setDrags(drags + 1);
        }}
      />
      <Text aria-hidden style={styles.frequency}>
        {freqToStr(freq)}
      </Text>
      {tapArea(1, 0, knob - 12 * scale)}
      {tapArea(-1, knob + 12 * scale, length)}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  value: { height: 16, fontSize: 17, lineHeight: 17, textAlign: 'center', color: '$textPrimary' },
  frequency: {
    height: 16,
    marginHorizontal: -8,
    fontSize: 11,
    lineHeight: 16,
    textAlign: 'center',
    color: '$textPrimary',
  },
  tapArea: { position: 'absolute', left: 0, right: 0 },
});
