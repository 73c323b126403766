import { useAtomValue } from 'jotai';
import {
  QuickHearThroughIsOnState,
  QuickHearThroughModeState,
  QuickHearThroughStreamingModeState,
} from '../../Logics/DeviceSettings/QuickHearThrough/QuickHearThroughState';

export const useQuickHearThroughIsOn = () => useAtomValue(QuickHearThroughIsOnState);
export const useQuickHearThroughMode = () => useAtomValue(QuickHearThroughModeState);
export const useQuickHearThroughStreamingMode = () =>
  useAtomValue(QuickHearThroughStreamingModeState);
