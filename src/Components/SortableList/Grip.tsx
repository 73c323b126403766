import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { GestureDetector, useManualGesture } from 'react-native-gesture-handler';
import { liftAtOnce } from './haste';

const letGo = () => {
  'worklet';
  liftAtOnce(false);
};

/** A row's sign, by which a drag needs no rest before it. */
export function Grip(props: ComponentProps<typeof View>) {
  const touch = useManualGesture({
    onTouchesDown: () => {
      'worklet';
      liftAtOnce(true);
    },
    // The library tells no end of a gesture that nobody activates.
    onTouchesUp: letGo,
    onTouchesCancel: letGo,
  });
  return (
    <GestureDetector gesture={touch}>
      <View {...props} collapsable={false} />
    </GestureDetector>
  );
}
