import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { ActivityIndicator, BackHandler, StyleSheet, View } from 'react-native';

const IsShownState = atom(false);

export const setOverlayShown = (isShown: boolean): void =>
  getDefaultStore().set(IsShownState, isShown);

function Scrim() {
  useEffect(() => {
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => backKey.remove();
  }, []);
  return (
    <View
      accessible
      accessibilityViewIsModal
      role="progressbar"
      style={[StyleSheet.absoluteFill, styles.scrim]}
    >
      <ActivityIndicator size="large" color="white" />
    </View>
  );
}

/** Takes every touch, and Android's back key, while it shows. */
export const LoadingOverlay = () => (useAtomValue(IsShownState) ? <Scrim /> : null);

const styles = StyleSheet.create({
  // Above the dialogs, which have an order of their own.
  scrim: { zIndex: 1000, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.42)' },
});
