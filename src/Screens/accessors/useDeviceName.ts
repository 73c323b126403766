import { useAtomValue } from 'jotai';
import { DeviceNameState } from '../../Logics/DeviceSettings/DeviceName/DeviceNameState';

export const useDeviceName = (): string => useAtomValue(DeviceNameState);
