import { useEffect } from 'react';
import { AppStatusFunc } from '../../Logics/AppManager/AppStatusFunc';
import { AppStatus } from '../../Logics/AppManager/AppStatusState';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';

const { ACTIVE, UTILITY_MENU_IN_DISCONNECTED } = AppStatus;

/**
 * Opened without a device, the screen stays when one comes: the screens follow the connection again once
 * it has closed. A screen that finds the status held leaves it to the one below that took it.
 */
export function useInUtilityMenu(): void {
  useEffect(() => {
    const { getRefStatus, setStatus } = AppStatusFunc;
    if (getRefStatus() !== ACTIVE || getConnectedDevice()) return;
    setStatus(UTILITY_MENU_IN_DISCONNECTED);
    return () => {
      if (getRefStatus() === UTILITY_MENU_IN_DISCONNECTED) setStatus(ACTIVE);
    };
  }, []);
}
