import { useAtomValue } from 'jotai';
import { AutoPowerOffOnDisconnectState } from '../../Logics/DeviceSettings/AutoPowerOffOnDisconnect/AutoPowerOffOnDisconnectState';

export const useAutoPowerOffOnDisconnect = () => useAtomValue(AutoPowerOffOnDisconnectState);
