import { atom } from 'jotai';
import { VpType } from '../../../Models/SoundTypes';

/** The names mislead: `VOICE` plays tones only, `BEEP` speaks as well. */
export const VpTypeState = atom<number>(VpType.VOICE);
