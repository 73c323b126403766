import { useAtomValue } from 'jotai';
import { LowLatencyModeState } from '../../Logics/DeviceSettings/LowLatencyMode/LowLatencyModeState';

export const useLowLatencyMode = () => useAtomValue(LowLatencyModeState);
