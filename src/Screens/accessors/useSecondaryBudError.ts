import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { needSlaveForSetting } from '../../Logics/DeviceUtils/DeviceUtils';
import type { ServiceType } from '../../Models/ServiceType';
import { useBudsInfo } from './useBudsInfo';

/** The setting needs both earbuds, and one is away. */
export function useSecondaryBudError(service: ServiceType): boolean {
  const { isSecondaryConnected } = useBudsInfo();
  return !isSecondaryConnected && needSlaveForSetting(getConnectedDevice(), service);
}
