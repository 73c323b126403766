import { atom } from 'jotai';
import { CallMicSetting } from '../../../Models/DeviceSettingTypes';

/** How the device treats the sound of its call microphone. */
export const CallMicSettingState = atom<number>(CallMicSetting.NATURAL_MODE);
