import { createRef, memo, type Ref, useId, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { getColor, useAppTheme } from '../../../../Logics/Theme/Theme';
import { range } from '../../../../Utils/Converters';
import { Pulse } from '../Pulse';
import type { PulseHandle } from '../pulseTypes';
import { atBottom, drawingSize, LAST_ARC, rateOf, ringAt } from './ringRule';

const OVERALL_TRANSPARENCY = 0.42;
const RIPPLE_STROKE_WIDTH = 0.45;
/** This part of a circle's width stays invisible on either side. */
const RIPPLE_X_RATE = 0.3;
const rippleAnimateParams = {
  toValues: [1, 0.6, 0.4, 0.2, 0],
  durations: [200, 80, 220, 100, 100],
};

/** Only the first step hangs on the intensity. */
const rippleSteps = (intensity?: number) =>
  rippleAnimateParams.toValues.map((part, step) => ({
    toValue: (step === 0 ? intensity || 1 : part) * OVERALL_TRANSPARENCY,
    duration: rippleAnimateParams.durations[step] ?? 0,
  }));

/** Each arc fades out towards its ends. */
const STOPS = [0, 0.2, 0.8, 1];

/** A layer no larger than what shows of its ring, so that dozens can fade at once. */
function Arc({ ref, index, rate }: { ref: Ref<PulseHandle>; index: number; rate: number }) {
  const id = useId();
  const ring = ringAt(index / LAST_ARC);
  const { cx, cy, r } = ring;
  const reach = r * (1 - 2 * RIPPLE_X_RATE);
  const [left, top] = [cx - reach, cy - r - 1];
  const [width, height] = [2 * reach, r - Math.sqrt(r ** 2 - reach ** 2) + 2];

  return (
    <Pulse
      ref={ref}
      of="opacity"
      style={{ position: 'absolute', left: left * rate, top: top * rate }}
    >
      <Svg
        aria-hidden
        width={width * rate}
        height={height * rate}
        viewBox={`${left} ${top} ${width} ${height}`}
      >
        <Defs>
          <LinearGradient id={id} x1={RIPPLE_X_RATE} y1={0} x2={1 - RIPPLE_X_RATE} y2={0}>
            {STOPS.map((offset) => (
              <Stop
                key={offset}
                offset={offset}
                stopColor={getColor('$textPrimary')}
                stopOpacity={Number.isInteger(offset) ? 0 : 1}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Circle {...ring} fill="none" stroke={`url(#${id})`} strokeWidth={RIPPLE_STROKE_WIDTH} />
      </Svg>
    </Pulse>
  );
}

export interface Ripples {
  /** An index that no arc has starts nothing. */
  rippleAnimation(index: number, intensity?: number): void;
}

/** Thin arcs that flash as the level passes them. They are drawn once, and then only faded. */
export const RipplesSvg = memo(
  ({ ref, sliderLength }: { ref: Ref<Ripples>; sliderLength: number }) => {
    useAppTheme('RipplesSvg');
    const [arcs] = useState(() =>
      range(LAST_ARC + 1).map((index) => ({ index, ref: createRef<PulseHandle>() })),
    );
    useImperativeHandle(ref, () => ({
      rippleAnimation: (index, intensity) => arcs[index]?.ref.current?.play(rippleSteps(intensity)),
    }));

    return (
      <View style={atBottom}>
        <View style={drawingSize(sliderLength)}>
          {arcs.map((arc) => (
            <Arc key={arc.index} {...arc} rate={rateOf(sliderLength)} />
          ))}
        </View>
      </View>
    );
  },
);
