import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { ActivityIndicator, BackHandler, StyleSheet, View } from 'react-native';
import { useShade } from '../useShade';

const IsShownState = atom(false);

export const setOverlayShown = (isShown: boolean): void =>
  getDefaultStore().set(IsShownState, isShown);

function Barrier() {
  useEffect(() => {
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => backKey.remove();
  }, []);
  return (
    <View
      accessible
      accessibilityViewIsModal
      collapsable={false}
      role="progressbar"
      style={styles.overlay}
    />
  );
}

const Shade = () => (
  <View aria-hidden testID="loading" style={[styles.overlay, styles.shade]}>
    <ActivityIndicator size="large" color="white" />
  </View>
);

/** Takes every touch, and Android's back key, from the first moment on. */
export function LoadingOverlay() {
  const isShown = useAtomValue(IsShownState);
  const isDark = useShade(isShown);
  return (
    <>
      {isDark && <Shade />}
      {isShown && <Barrier />}
    </>
  );
}

const styles = StyleSheet.create({
  // Above the dialogs, which have an order of their own.
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  shade: {
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.42)',
    pointerEvents: 'none',
  },
});
