import { useAtomValue } from 'jotai';
import { VolumeBalanceState } from '../../Logics/DeviceSettings/VolumeBalance/VolumeBalanceState';

export const useVolumeBalance = () => useAtomValue(VolumeBalanceState);
