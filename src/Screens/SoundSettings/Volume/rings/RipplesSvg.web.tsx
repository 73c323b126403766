import { type ComponentRef, memo, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { atBottom, ripplePathDatas } from './ringRule';
import { RippleCanvas, type RipplesProps, rippleSteps } from './ripples';

/** The browser's own animations: those of the kit would draw each fading arc anew in every frame. */
function fade(arc: Element, intensity: number | undefined): void {
  const steps = rippleSteps(intensity);
  const duration = steps.reduce((sum, step) => sum + step.duration, 0);
  let elapsed = 0;
  const frames = steps.map((step) => {
    elapsed += step.duration;
    return { opacity: step.toValue, offset: elapsed / duration };
  });
  // Without a first frame it sets out from the opacity that the arc has now.
  arc.animate(frames, duration);
}

export const RipplesSvg = memo(({ ref, sliderLength }: RipplesProps) => {
  const area = useRef<ComponentRef<typeof View>>(null);
  useImperativeHandle(ref, () => ({
    rippleAnimation(index, intensity) {
      const arc = area.current instanceof Element && area.current.querySelectorAll('path')[index];
      if (arc) fade(arc, intensity);
    },
  }));

  return (
    <View ref={area} style={atBottom}>
      <RippleCanvas sliderLength={sliderLength}>
        {(pen) => ripplePathDatas.map((d) => <Path key={d} {...pen} d={d} opacity={0} />)}
      </RippleCanvas>
    </View>
  );
});
