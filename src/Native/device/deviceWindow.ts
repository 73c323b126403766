import mitt from 'mitt';
import { useEffect, useLayoutEffect } from 'react';
import { Dimensions, StatusBar } from 'react-native';
import { initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';
import { logDebugError } from '../../Utils/log';
import type { PhoneWindow } from '../facilities/Window';

/** Development builds hold the library's own tag all the time. */
const AWAKE_TAG = 'norvek';
let isAwake = false;

/** The library sets nothing for a tag that it knows, although Android's new windows know of none. */
async function applyAwake(): Promise<void> {
  const { activateKeepAwakeAsync, deactivateKeepAwake } = await import('expo-keep-awake');
  await deactivateKeepAwake(AWAKE_TAG);
  if (isAwake) await activateKeepAwakeAsync(AWAKE_TAG);
}

/** An update goes on when Android builds the app's screens anew. */
export function useStayAwake(): void {
  useEffect(() => {
    if (isAwake) applyAwake().catch(logDebugError);
  }, []);
}

const events = mitt<{ bars: undefined }>();
let insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };

/**
 * The sizes from the start are not enough: there are none when Android has started the app for its
 * background connection, and the user may change the kind of the bottom bar.
 */
export function useFollowBars(): void {
  const { top, bottom } = useSafeAreaInsets();
  useLayoutEffect(() => {
    if (top === insets.top && bottom === insets.bottom) return;
    insets = { top, bottom };
    events.emit('bars');
  }, [top, bottom]);
}

export const deviceWindow: PhoneWindow = {
  size: () => Dimensions.get('window'),
  bars: () => ({ status: insets.top, softMenu: insets.bottom, smartBar: 0 }),
  addListener(listener) {
    const sizes = Dimensions.addEventListener('change', listener);
    events.on('bars', listener);
    return {
      remove() {
        sizes.remove();
        events.off('bars', listener);
      },
    };
  },
  setStatusBar: (style) =>
    StatusBar.setBarStyle(style === 'light' ? 'light-content' : 'dark-content'),
  keepAwake(on) {
    isAwake = on;
    // Android refuses without a screen, and the next one asks for itself.
    applyAwake().catch(logDebugError);
  },
};
