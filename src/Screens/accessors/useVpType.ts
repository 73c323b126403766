import { useAtomValue } from 'jotai';
import { VpTypeState } from '../../Logics/DeviceSettings/VpType/VpTypeState';

export const useVpType = () => useAtomValue(VpTypeState);
