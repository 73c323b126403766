import { useImperativeHandle, useState } from 'react';
import { Animated } from 'react-native';
import { onNativeDriver } from '../../../Components/nativeDriver';
import { POP_MS, POP_SCALE, type PopProps, SWELL_MS } from './popRule';

/** A view that swells for a moment on request, without being drawn anew. */
export function Pop({ ref, children }: PopProps) {
  const [scale] = useState(() => new Animated.Value(1));
  const [style] = useState({ transform: [{ scale }] });
  const to = (toValue: number, duration: number) =>
    Animated.timing(scale, { toValue, duration, ...onNativeDriver });
  useImperativeHandle(ref, () => ({
    play: () => Animated.sequence([to(POP_SCALE, SWELL_MS), to(1, POP_MS - SWELL_MS)]).start(),
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
