import { useLeaBondedList } from './useLeaBondedList';
import { useAppBdAddress, usePairedDeviceList } from './useMultipoint';

/**
 * The source that plays, this phone and the other connected one. While the device has not told which
 * is this phone, the first connected source counts as it.
 */
export function useAppDevice() {
  const sources = [...usePairedDeviceList(), ...useLeaBondedList()];
  const ownAddress = useAppBdAddress();
  const connected = sources.filter(({ isConnected }) => isConnected);
  const activeDevice = sources.find(({ isActive }) => isActive);
  if (!ownAddress) return { activeDevice, appDevice: connected[0], subDevice: connected[1] };
  return {
    activeDevice,
    appDevice: connected.find(({ address }) => address === ownAddress),
    subDevice: connected.find(({ address }) => address !== ownAddress),
  };
}
