import { useAtomValue } from 'jotai';
import {
  AmbienceModeState,
  HearThroughLevelState,
  IsInAmbienceInterval,
  NoiseCancellingPresetState,
} from '../../Logics/DeviceSettings/AmbienceControl/AmbienceControlState';

export const useAmbienceMode = () => useAtomValue(AmbienceModeState);
export const useHearThroughLevel = () => useAtomValue(HearThroughLevelState);
export const useNoiseCancellingPreset = () => useAtomValue(NoiseCancellingPresetState);
export const useIsInAmbienceInterval = () => useAtomValue(IsInAmbienceInterval);
