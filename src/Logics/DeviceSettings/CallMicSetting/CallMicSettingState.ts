import { CallMicSetting } from '../../../Models/DeviceSettingTypes';
import { deviceCell } from '../deviceCells';

/** How the device treats the sound of its call microphone. */
export const CallMicSettingState = deviceCell<number>(CallMicSetting.NATURAL_MODE);
