import type { GestureResponderEvent } from 'react-native';

/** For a control that acts at the touch: keys and screen readers press it without one. */
export const untouched =
  (press: () => void) =>
  ({ nativeEvent }: GestureResponderEvent): void => {
    if (!nativeEvent?.touches) press();
  };
