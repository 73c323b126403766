import { useCallback, useState } from 'react';
import {
  IS_360RA_CERTIFIED_ANDROID,
  is360raAndroidOptimized,
  type OptimizationResult,
  request360raProcessForCertifiedAndroid,
} from '../../../Logics/Rudi360ra/certifiedAndroid';
import { logDebugError } from '../../../Utils/log';
import { useWhenInFront } from './useWhenInFront';

/** The phone's own measurement. A failure only leaves the result empty. */
export function use360raCertifiedAndroid() {
  const [isOptimized, setOptimized] = useState(false);
  const [isInProgress, setInProgress] = useState(false);
  const [optimizationResult, setResult] = useState<OptimizationResult>();

  useWhenInFront(
    useCallback(() => {
      is360raAndroidOptimized().then(setOptimized, logDebugError);
    }, []),
  );

  async function optimize(): Promise<void> {
    setInProgress(true);
    setResult(undefined);
    await request360raProcessForCertifiedAndroid().then(setResult, logDebugError);
    setInProgress(false);
  }

  return {
    isSupported: IS_360RA_CERTIFIED_ANDROID,
    isOptimized,
    isInProgress,
    optimizationResult,
    optimize,
  };
}
