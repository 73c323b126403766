import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { GestureDetector, useManualGesture } from 'react-native-gesture-handler';
import { liftAtOnce } from './haste';

/** A row's sign, by which a drag needs no rest before it. */
export function Grip(props: ComponentProps<typeof View>) {
  const touch = useManualGesture({
    onTouchesDown: () => {
      'worklet';
      liftAtOnce(true);
    },
    onFinalize: () => {
      'worklet';
      liftAtOnce(false);
    },
  });
  return (
    <GestureDetector gesture={touch}>
      <View {...props} collapsable={false} />
    </GestureDetector>
  );
}
