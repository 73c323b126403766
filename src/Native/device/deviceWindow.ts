import mitt from 'mitt';
import { useLayoutEffect } from 'react';
import { Dimensions, StatusBar } from 'react-native';
import { initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';
import { logDebugError } from '../../Utils/log';
import type { PhoneWindow } from '../facilities/Window';

/** Development builds hold the library's own tag all the time. */
const AWAKE_TAG = 'norvek';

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
    import('expo-keep-awake')
      .then(({ activateKeepAwakeAsync, deactivateKeepAwake }) =>
        on ? activateKeepAwakeAsync(AWAKE_TAG) : deactivateKeepAwake(AWAKE_TAG),
      )
      // Android refuses without a screen, which then needs no light.
      .catch(logDebugError);
  },
};
