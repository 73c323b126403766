import { useImperativeHandle, useState } from 'react';
import { Animated } from 'react-native';
import { onNativeDriver } from '../../../Components/nativeDriver';
import { AT_REST, type PulseProps } from './pulseTypes';

/** A view whose opacity or size runs through a few steps on request, without being drawn anew. */
export function Pulse({ ref, of: property, style, children }: PulseProps) {
  const [value] = useState(() => new Animated.Value(AT_REST[property]));
  useImperativeHandle(ref, () => ({
    play(steps) {
      const moves = steps.map((step) => Animated.timing(value, { ...step, ...onNativeDriver }));
      Animated.sequence(moves).start();
    },
  }));
  const moving = property === 'opacity' ? { opacity: value } : { transform: [{ scale: value }] };
  return <Animated.View style={[style, moving]}>{children}</Animated.View>;
}
