import { useCallback, useEffect, useRef, useState } from 'react';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { loadMusicApps, type MusicAppLists } from '../../../Logics/Rudi360ra/musicApps';
import { DeviceModelType } from '../../../Models/ProductIds';
import { logDebugError } from '../../../Utils/log';
import { type CountryOption, use360raIsEnabled } from './use360raIsEnabled';
import { useCancelSource } from './useCancelSource';
import { useWhenInFront } from './useWhenInFront';

const NO_APPS: MusicAppLists = {
  apps: [],
  notOptimizedApps: [],
  notInstalledApps: [],
  optimizedApps: [],
};

/** The music apps of the phone's country, by their state for the connected model. */
export function use360raMusicApp(options: CountryOption = {}) {
  const availability = use360raIsEnabled(options);
  const country = availability.isEnabled ? availability.currentCountry : undefined;
  const [lists, setLists] = useState(NO_APPS);
  const [isRefreshing, setRefreshing] = useState(false);
  const source = useCancelSource();
  /** The country that a refresh is running for. */
  const running = useRef<{ country: string }>(undefined);

  const refresh = useCallback(() => {
    if (country && running.current?.country === country) return;
    const run = country ? { country } : undefined;
    // A refresh for another country, or for none any more, must not fill the lists.
    running.current = run;
    setRefreshing(run !== undefined);
    if (!run) {
      setLists(NO_APPS);
      return;
    }
    const modelType = getConnectedDevice()?.modelInfo.productId ?? DeviceModelType.None;
    void loadMusicApps(modelType, run.country, source.forRun())
      .catch(logDebugError)
      .then((loaded) => {
        if (running.current !== run) return;
        running.current = undefined;
        if (loaded) setLists(loaded);
        setRefreshing(false);
      });
  }, [country, source]);

  useWhenInFront(refresh);
  useEffect(() => {
    if (country) refresh();
  }, [country, refresh]);

  return { ...lists, isLoading: isRefreshing || availability.isLoading };
}
