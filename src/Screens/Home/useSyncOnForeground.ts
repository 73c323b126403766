import { useEffect } from 'react';
import { syncDeviceSettingsOnForeground } from '../../Logics/ConnectionManager/SettingsSync/syncDeviceSettings';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';

/** Another app may have changed the device meanwhile, also while one of the settings is in front. */
export function useSyncOnForeground(): void {
  useEffect(() => {
    const { app } = phone();
    let last = app.state;
    const subscription = app.addListener((state) => {
      if (last !== 'active' && state === 'active') {
        syncDeviceSettingsOnForeground().catch(logDebugError);
      }
      last = state;
    });
    return () => subscription.remove();
  }, []);
}
