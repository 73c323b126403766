import { memo, useImperativeHandle, useState } from 'react';
import { Animated, View } from 'react-native';
import { Path } from 'react-native-svg';
import { onNativeDriver } from '../../../../Components/nativeDriver';
import { isIOS } from '../../../../Utils/Platform';
import { atBottom, ripplePathDatas } from './ringRule';
import { RippleCanvas, type RipplesProps, rippleSteps } from './ripples';

const AnimatedPath = Animated.createAnimatedComponent(Path);

function launchRippleAnimation(intensity: number | undefined, opacity: Animated.Value): void {
  const steps = rippleSteps(intensity);
  Animated.sequence(
    steps.map((step) => Animated.timing(opacity, { ...step, ...onNativeDriver })),
  ).start();
}

/** Thin arcs that flash as the level passes them. They are drawn once, and then only faded. */
export const RipplesSvg = memo(({ ref, sliderLength }: RipplesProps) => {
  const [arcs] = useState(() =>
    ripplePathDatas.map((d) => ({ d, opacity: new Animated.Value(0) })),
  );
  useImperativeHandle(ref, () => ({
    rippleAnimation(index, intensity) {
      const arc = arcs[index];
      if (arc) launchRippleAnimation(intensity, arc.opacity);
    },
  }));

  // An iPhone fades whole layers for nothing, but paints a drawing anew when a part of it changes.
  if (isIOS()) {
    return arcs.map(({ d, opacity }) => (
      <Animated.View key={d} style={[atBottom, { opacity }]}>
        <RippleCanvas sliderLength={sliderLength}>{(pen) => <Path {...pen} d={d} />}</RippleCanvas>
      </Animated.View>
    ));
  }
  return (
    <View style={atBottom}>
      <RippleCanvas sliderLength={sliderLength}>
        {(pen) =>
          arcs.map(({ d, opacity }) => (
            <AnimatedPath key={d} {...pen} d={d} strokeOpacity={opacity} />
          ))
        }
      </RippleCanvas>
    </View>
  );
});
