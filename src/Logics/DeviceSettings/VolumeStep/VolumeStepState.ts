import { VolumeStepId } from '../../../Models/SoundTypes';
import { deviceCell } from '../deviceCells';

export const VolumeStepState = deviceCell<number>(VolumeStepId.STEP16);
