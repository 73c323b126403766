import { useAtomValue } from 'jotai';
import {
  EarDetectionAutoPlayPauseState,
  EarDetectionModeState,
  EarDetectionPowerOffState,
} from '../../Logics/DeviceSettings/EarDetection/EarDetectionState';

export const useEarDetectionMode = () => useAtomValue(EarDetectionModeState);
export const useEarDetectionAutoPlayPause = () => useAtomValue(EarDetectionAutoPlayPauseState);
export const useEarDetectionPowerOff = () => useAtomValue(EarDetectionPowerOffState);
