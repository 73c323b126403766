import { useEffect, useState } from 'react';
import { showLoading } from '../../Logics/Alerts/Alerts';

/** The screen that showed the overlay last. */
let owner: object | undefined;

function overlayOfScreen() {
  const screen = {
    isThere: true,
    show(visible: boolean) {
      if (!screen.isThere) return;
      owner = visible ? screen : undefined;
      showLoading(visible);
    },
    release() {
      if (owner === screen) screen.show(false);
    },
  };
  return screen;
}

function useOverlayOfScreen() {
  const [screen] = useState(overlayOfScreen);
  useEffect(() => {
    screen.isThere = true;
    return () => {
      screen.release();
      screen.isThere = false;
    };
  }, [screen]);
  return screen;
}

/**
 * `showLoading` for a screen. The overlay covers the whole app, and a lost link closes screens in the
 * middle of their work: so it ends with its screen, and what that screen asks afterwards is ignored.
 */
export const useLoadingOverlay = (): ((visible: boolean) => void) => useOverlayOfScreen().show;

/** The overlay lies over the app while the flag is set, and no longer than the screen lives. */
export function useLoadingOverlayWhile(isLoading: boolean): void {
  const screen = useOverlayOfScreen();
  useEffect(() => {
    if (!isLoading) return;
    screen.show(true);
    return screen.release;
  }, [screen, isLoading]);
}
