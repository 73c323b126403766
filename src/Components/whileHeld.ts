import type { ViewProps } from 'react-native';

/** For a view that tells when a finger is on it, without taking the touch from what is inside. */
export const whileHeld = (setHeld: (isHeld: boolean) => void): ViewProps => ({
  onTouchStart: () => setHeld(true),
  onTouchEnd: () => setHeld(false),
  onTouchCancel: () => setHeld(false),
});
