import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { calculateHrtf } from '../../../Logics/Rudi360ra/calculateHrtf';
import { HRTF_FILE_PATH } from '../../../Logics/Rudi360ra/locations';
import { describeError, isCancellation } from '../../../Logics/Rudi360ra/Rudi360raError';
import { phone } from '../../../Native/phone';
import { logDebug, logDebugError } from '../../../Utils/log';
import { useKeepAwakeWhile } from '../../Base/useKeepAwakeWhile';
import { useCancelSource } from './useCancelSource';

/** The calculation of the user's profile. Without a country the service is asked for it. */
export function use360raHrtf(country?: string) {
  const [existsHrtfFile, setExistsHrtfFile] = useState(false);
  const [isInProgress, setInProgress] = useState(false);
  const source = useCancelSource();
  /** A cancelled run is no longer the one here, and its end changes nothing. */
  const running = useRef<symbol>(undefined);
  useKeepAwakeWhile(isInProgress);

  useFocusEffect(
    useCallback(() => {
      phone().files.exists(HRTF_FILE_PATH).then(setExistsHrtfFile, logDebugError);
    }, []),
  );

  function end(): void {
    running.current = undefined;
    setInProgress(false);
  }

  /** Ends quietly when it is cancelled, or when another run is going on. */
  async function startProcess(leftPhoto: string, rightPhoto: string): Promise<void> {
    if (running.current) {
      logDebug('startProcess is blocked');
      return;
    }
    const run = Symbol();
    running.current = run;
    setInProgress(true);
    try {
      await calculateHrtf(leftPhoto, rightPhoto, source.forRun(), country);
      setExistsHrtfFile(true);
    } catch (error) {
      logDebug(`startProcess: ${describeError(error)}`);
      if (running.current === run && !isCancellation(error)) throw error;
      logDebug('use360raHrtf: startProcess: Canceled');
    } finally {
      if (running.current === run) end();
    }
  }

  function cancel(): void {
    source.cancel();
    end();
  }

  return { existsHrtfFile, isInProgress, startProcess, cancel };
}
