import { memo, useId, useImperativeHandle, useState } from 'react';
import { Animated, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { onNativeDriver } from '../../../../Components/nativeDriver';
import { getColor, useAppTheme } from '../../../../Logics/Theme/Theme';
import { range } from '../../../../Utils/Converters';
import { atBottom, drawingSize, LAST_ARC, rateOf } from './ringRule';
import {
  arcAt,
  RIPPLE_STROKE_WIDTH,
  RIPPLE_X_RATE,
  type RipplesProps,
  rippleSteps,
  STOPS,
} from './rippleRule';

function launchRippleAnimation(intensity: number | undefined, value: Animated.Value): void {
  Animated.sequence(
    rippleSteps(intensity).map((step) => Animated.timing(value, { ...step, ...onNativeDriver })),
  ).start();
}

/** A layer no larger than what shows of its ring, so that dozens can fade at once. */
function Arc({ index, opacity, rate }: { index: number; opacity: Animated.Value; rate: number }) {
  const id = useId();
  const { ring, left, top, width, height } = arcAt(index);

  return (
    <Animated.View style={{ position: 'absolute', left: left * rate, top: top * rate, opacity }}>
      <Svg
        aria-hidden
        width={width * rate}
        height={height * rate}
        viewBox={`${left} ${top} ${width} ${height}`}
      >
        <Defs>
          <LinearGradient id={id} x1={RIPPLE_X_RATE} y1={0} x2={1 - RIPPLE_X_RATE} y2={0}>
            {STOPS.map((stop) => (
              <Stop
                key={stop.offset}
                offset={stop.offset}
                stopColor={getColor('$textPrimary')}
                stopOpacity={stop.opacity}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Circle {...ring} fill="none" stroke={`url(#${id})`} strokeWidth={RIPPLE_STROKE_WIDTH} />
      </Svg>
    </Animated.View>
  );
}

/** Thin arcs that flash as the level passes them. They are drawn once, and then only faded. */
export const RipplesSvg = memo(({ ref, sliderLength }: RipplesProps) => {
  useAppTheme('RipplesSvg');
  const [arcs] = useState(() =>
    range(LAST_ARC + 1).map((index) => ({ index, opacity: new Animated.Value(0) })),
  );
  useImperativeHandle(ref, () => ({
    rippleAnimation(index, intensity) {
      const arc = arcs[index];
      if (arc) launchRippleAnimation(intensity, arc.opacity);
    },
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
});
