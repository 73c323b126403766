import { atom } from 'jotai';
import { AmbienceMode, NoiseCancelPreset } from '../../../Models/SoundTypes';
import { deviceCell } from '../deviceCells';

/** Never `QUICK_HEAR_THROUGH`: that has a cell of its own, and this one keeps the mode to return to. */
export const AmbienceModeState = deviceCell<number>(AmbienceMode.UNSPECIFIED);
/** Counts from 1; 0 until read. */
export const HearThroughLevelState = deviceCell(0);
export const NoiseCancellingPresetState = deviceCell<number>(NoiseCancelPreset.UNSPECIFIED);
/** The device is still switching after an optimization: screens start no change meanwhile. */
export const IsInAmbienceInterval = atom(false);
