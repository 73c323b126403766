import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';

const DRAWING_MS = 800;

async function hideSplashIfNeed(): Promise<void> {
  const { bootSplash } = phone();
  if (!isAndroid() || !bootSplash.isVisible()) return;
  await sleep_promise(DRAWING_MS);
  await bootSplash.hide(false);
}

/**
 * Android can bring the screens back to an app that is running in the background. The launch picture
 * then lies over whichever screen the device's status leads to, and no splash is there to take it away.
 */
export function useHideSplashIfNeed(): void {
  const { name } = useRoute();
  useEffect(() => {
    if (name !== 'Splash') hideSplashIfNeed().catch(logDebugError);
  }, [name]);
}
