import { deviceCell } from '../deviceCells';

/** A call is active. */
export const CallState = deviceCell(false);
