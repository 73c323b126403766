import { useState } from 'react';
import { Animated, PanResponder, type PanResponderGestureState } from 'react-native';
import { onNativeDriver } from '../../Components/nativeDriver';
import { swallowClick } from '../../Components/swallowClick';

/** Lets a row slide to the left by `width`, where it stays open when it was drawn over half the way. */
export function useSwipe(width: number) {
  const [isOpen, showOpen] = useState(false);
  const [swipe] = useState(() => {
    const shift = new Animated.Value(0);
    let rest = 0;
    /** The way before the drag was taken, which the gesture does not count. */
    let lead = 0;

    const setOpen = (open: boolean) => {
      rest = open ? -width : 0;
      showOpen(open);
      Animated.spring(shift, { toValue: rest, bounciness: 0, ...onNativeDriver }).start();
    };
    const end = (_: unknown, { dx }: PanResponderGestureState) => {
      swallowClick();
      setOpen(rest + lead + dx < -width / 2);
    };
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => {
        lead = dx;
        return Math.abs(dx) > 10 || Math.abs(dy) > 30;
      },
      onPanResponderMove: (_, { dx, numberActiveTouches }) => {
        if (numberActiveTouches === 1) shift.setValue(Math.min(0, rest + lead + dx));
      },
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
    return { shift, setOpen, panHandlers };
  });
  return { ...swipe, isOpen };
}
