import { VpType } from '../../../Models/SoundTypes';
import { deviceCell } from '../deviceCells';

/** The names mislead: `VOICE` plays tones only, `BEEP` speaks as well. */
export const VpTypeState = deviceCell<number>(VpType.VOICE);
