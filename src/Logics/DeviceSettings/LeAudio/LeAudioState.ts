import { deviceCell } from '../deviceCells';

/** The device works in LE Audio mode. */
export const LeaModeState = deviceCell(false);
