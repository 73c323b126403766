import { useAtomValue } from 'jotai';
import {
  MultipointIsEnabledState,
  PairedDeviceListState,
} from '../../Logics/DeviceSettings/Multipoint/MultipointState';

export const usePairedDeviceList = () => useAtomValue(PairedDeviceListState);
export const useIsMultipointEnabled = () => useAtomValue(MultipointIsEnabledState);
