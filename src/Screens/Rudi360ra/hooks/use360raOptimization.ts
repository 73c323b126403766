import { useRef, useState } from 'react';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { getMusicAppUiInfo } from '../../../Logics/Rudi360ra/musicApps';
import { openMusicApp, uploadHrtf } from '../../../Logics/Rudi360ra/optimizeMusicApp';
import { describeError, isCancellation } from '../../../Logics/Rudi360ra/Rudi360raError';
import { logDebug } from '../../../Utils/log';
import { useCancelSource } from './useCancelSource';

/** The hand-over of the user's profile to one music app. */
export function use360raOptimization(key: string) {
  const [isPreparing, setPreparing] = useState(false);
  const source = useCancelSource();
  const isRunning = useRef(false);

  /** Ends quietly when it is cancelled, or when there is nothing to do. */
  async function optimize(): Promise<void> {
    logDebug('use360raOptimize: START optimize');
    const device = getConnectedDevice();
    if (!device || isRunning.current) return;
    isRunning.current = true;
    const handle = source.forRun();
    try {
      setPreparing(true);
      const hrtfUrl = await uploadHrtf(device, handle).finally(() => setPreparing(false));
      await openMusicApp(key, hrtfUrl, device, handle);
    } catch (error) {
      logDebug(`use360raOptimize: ${describeError(error)}`);
      if (!isCancellation(error)) throw error;
    } finally {
      logDebug('use360raOptimize: END optimize');
      isRunning.current = false;
    }
  }

  return { appUiInfo: getMusicAppUiInfo(key), isPreparing, optimize, cancel: source.cancel };
}
