import { useAtomValue } from 'jotai';
import { AutoPowerOffOnIdleState } from '../../Logics/DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleState';

export const useAutoPowerOffIdle = () => useAtomValue(AutoPowerOffOnIdleState);
