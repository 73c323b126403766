import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AT_REST, type PulseProps } from './pulseTypes';

/** By the browser's own animations: those of the kit would draw the view anew in every frame. */
export function Pulse({ ref, of: property, style, children }: PulseProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const running = useRef<Animation>(undefined);
  useImperativeHandle(ref, () => ({
    play(steps) {
      if (!(view.current instanceof Element)) return;
      const duration = steps.reduce((sum, step) => sum + step.duration, 0);
      let elapsed = 0;
      const frames = steps.map((step) => {
        elapsed += step.duration;
        return { [property]: step.toValue, offset: elapsed / duration };
      });
      // The browser runs an animation apart from the script only while it is the element's single one.
      running.current?.cancel();
      running.current = view.current.animate(
        [{ [property]: AT_REST[property] }, ...frames],
        duration,
      );
    },
  }));
  return (
    <View ref={view} style={[style, styles[property]]}>
      {children}
    </View>
  );
}

// Layers of their own for good: making and dropping one for each pulse costs more than the pulse.
const ownLayer: object = { willChange: 'opacity, scale' };

const styles = StyleSheet.create({
  opacity: { ...ownLayer, opacity: AT_REST.opacity },
  scale: ownLayer,
});
