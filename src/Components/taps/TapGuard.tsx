import type { ReactNode } from 'react';
import { type GestureResponderEvent, type HostInstance, StyleSheet, View } from 'react-native';
import { touchBegins, touchEnds } from '../../Utils/oneTap';
import { controlAround } from './controlMark';
import { useScreenChanges } from './useScreenChanges';

const begin = ({ nativeEvent, target }: GestureResponderEvent): boolean =>
  // Whoever answers true has the touch, and nothing inside hears of it.
  !touchBegins(nativeEvent, controlAround(target as HostInstance), nativeEvent.timestamp);

const end =
  (isTakenAway: boolean) =>
  ({ nativeEvent }: GestureResponderEvent) =>
    touchEnds(nativeEvent, nativeEvent.timestamp, isTakenAway);

/** Around the whole app: it sees each touch before any control does. */
export function TapGuard({ children }: { children: ReactNode }) {
  useScreenChanges();
  return (
    <View
      onStartShouldSetResponderCapture={begin}
      onTouchEndCapture={end(false)}
      onTouchCancel={end(true)}
      style={styles.app}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
