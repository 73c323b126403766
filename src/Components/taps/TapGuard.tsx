import type { ReactNode } from 'react';
import { type GestureResponderEvent, type HostInstance, StyleSheet, View } from 'react-native';
import { controlAround } from './controlMark';
import { touchBegins, touchEnds } from './oneTap';

const begin = ({ nativeEvent, target }: GestureResponderEvent): boolean =>
  // Whoever answers true has the touch, and nothing inside hears of it.
  !touchBegins(nativeEvent, controlAround(target as HostInstance));

const end = ({ nativeEvent }: GestureResponderEvent) => touchEnds(nativeEvent);

/** Around the whole app: it sees each touch before any control does. */
export const TapGuard = ({ children }: { children: ReactNode }) => (
  <View
    onStartShouldSetResponderCapture={begin}
    onTouchEndCapture={end}
    onTouchCancel={end}
    style={styles.app}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ app: { flex: 1 } });
