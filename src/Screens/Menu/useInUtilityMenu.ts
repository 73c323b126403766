import { useEffect } from 'react';
import { AppStatusFunc } from '../../Logics/AppManager/AppStatusFunc';
import { AppStatus } from '../../Logics/AppManager/AppStatusState';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';

const { ACTIVE, UTILITY_MENU_IN_DISCONNECTED } = AppStatus;

/** The screens for which the status is held. One that was closed goes only when it has moved out of sight. */
const holders = new Set<symbol>();

/**
 * Opened without a device, the screen stays when one comes: the screens follow the connection again once
 * it has closed, and with it any other that was opened meanwhile.
 */
export function useInUtilityMenu(): void {
  useEffect(() => {
    const { getRefStatus, setStatus } = AppStatusFunc;
    if (getRefStatus() === ACTIVE && !getConnectedDevice()) setStatus(UTILITY_MENU_IN_DISCONNECTED);
    if (getRefStatus() !== UTILITY_MENU_IN_DISCONNECTED) return;
    const holder = Symbol();
    holders.add(holder);
    return () => {
      holders.delete(holder);
      // The drawing that takes this screen down may bring the next one, which is told of it only now.
      queueMicrotask(() => {
        const isLast = holders.size === 0;
        if (isLast && getRefStatus() === UTILITY_MENU_IN_DISCONNECTED) setStatus(ACTIVE);
      });
    };
  }, []);
}
