import { useCallback, useEffect, useRef, useState } from 'react';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { isEnabledIn } from '../../../Logics/Rudi360ra/musicApps';
import { getCurrentCountry } from '../../../Logics/Rudi360ra/Rudi360raClient';
import { describeError } from '../../../Logics/Rudi360ra/Rudi360raError';
import { Rudi360raInfo } from '../../../Logics/Rudi360ra/Rudi360raInfo';
import { Rudi360raUtils } from '../../../Logics/Rudi360ra/Rudi360raUtils';
import { phone } from '../../../Native/phone';
import { logDebug } from '../../../Utils/log';
import { useCancelSource } from './useCancelSource';
import { useWhenInFront } from './useWhenInFront';

export interface CountryOption {
  /** In place of the service's answer. */
  countryForDebug?: string;
}

/** Whether any music app offers 360 Reality Audio where the phone is. */
export function use360raIsEnabled({ countryForDebug }: CountryOption = {}) {
  const [isEnabled, setEnabled] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [currentCountry, setCurrentCountry] = useState<string>();
  const source = useCancelSource();
  const isRunning = useRef(false);

  const check = useCallback(() => {
    if (!Rudi360raUtils.isSupport(getConnectedDevice()) || isRunning.current) return;
    isRunning.current = true;
    const handle = source.forRun();
    setLoading(true);
    const run = async () => {
      try {
        await Rudi360raInfo.instance.init();
        const country = countryForDebug ?? (await getCurrentCountry(handle));
        setCurrentCountry(country);
        setEnabled(await isEnabledIn(country, handle));
      } catch (error) {
        logDebug(`use360raIsEnabled: ${describeError(error)}`);
        setEnabled(false);
      } finally {
        isRunning.current = false;
        setLoading(false);
      }
    };
    void run();
  }, [countryForDebug, source]);

  useWhenInFront(check);
  useEffect(() => {
    const reports = phone().network.addListener((isConnected) =>
      isConnected ? check() : setEnabled(false),
    );
    return () => reports.remove();
  }, [check]);

  return { isEnabled, isLoading, currentCountry };
}
