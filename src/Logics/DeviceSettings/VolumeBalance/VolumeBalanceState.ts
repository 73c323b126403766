import { deviceCell } from '../deviceCells';

/** Negative: the left side is louder. */
export const VolumeBalanceState = deviceCell(0);
