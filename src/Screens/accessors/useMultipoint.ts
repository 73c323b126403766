import { useAtomValue } from 'jotai';
import {
  AppBdAddressState,
  MultipointIsEnabledState,
  PairedDeviceListState,
} from '../../Logics/DeviceSettings/Multipoint/MultipointState';

export const usePairedDeviceList = () => useAtomValue(PairedDeviceListState);
export const useAppBdAddress = () => useAtomValue(AppBdAddressState);
export const useIsMultipointEnabled = () => useAtomValue(MultipointIsEnabledState);
