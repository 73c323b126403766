import { atom } from 'jotai';
import { QhtMode, QhtStreamingMode } from '../../../Models/DeviceSettingTypes';

/** Switched at the device only. */
export const QuickHearThroughIsOnState = atom(false);
export const QuickHearThroughModeState = atom<number>(QhtMode.NORMAL);
export const QuickHearThroughStreamingModeState = atom<number>(QhtStreamingMode.PLAY);
