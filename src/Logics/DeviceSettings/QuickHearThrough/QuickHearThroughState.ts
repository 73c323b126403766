import { QhtMode, QhtStreamingMode } from '../../../Models/DeviceSettingTypes';
import { deviceCell } from '../deviceCells';

/** Switched at the device only. */
export const QuickHearThroughIsOnState = deviceCell(false);
export const QuickHearThroughModeState = deviceCell<number>(QhtMode.NORMAL);
export const QuickHearThroughStreamingModeState = deviceCell<number>(QhtStreamingMode.PLAY);
