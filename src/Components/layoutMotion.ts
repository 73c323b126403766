/**
 * Motion of sizes. The kit's own layout animation does nothing on Android and in a browser, so these values
 * are driven step by step, the same everywhere.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

export type Motion = (value: Animated.Value, toValue: number) => Animated.CompositeAnimation;

const EASE_MS = 300;

export const ease: Motion = (value, toValue) =>
  Animated.timing(value, {
    toValue,
    duration: EASE_MS,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: false,
  });

/** After this many of its time constants a spring seems to rest. */
const SETTLED = 7.5;

/** Damped by 1 it never swings past its target. */
export const spring = (ms: number, damping: number): Motion => {
  const pace = SETTLED / (ms / 1000) / damping;
  return (value, toValue) =>
    Animated.spring(value, {
      toValue,
      stiffness: pace ** 2,
      damping: 2 * damping * pace,
      mass: 1,
      // What is left is less than the eye sees.
      restDisplacementThreshold: 0.5,
      restSpeedThreshold: 10,
      useNativeDriver: false,
    });
};

/** A value that moves to its target; without a motion it jumps there. */
export function useMoving(target: number, motion?: Motion, onEnd?: () => void): Animated.Value {
  const [value] = useState(() => new Animated.Value(target));
  const latest = useRef({ target, onEnd });
  latest.current.onEnd = onEnd;

  useLayoutEffect(() => {
    const isNew = latest.current.target !== target;
    latest.current.target = target;
    if (!motion) value.setValue(target);
    if (!motion || !isNew) return;
    const run = motion(value, target);
    run.start(({ finished }) => {
      if (finished) latest.current.onEnd?.();
    });
    return () => run.stop();
  }, [target, motion, value]);
  return value;
}
