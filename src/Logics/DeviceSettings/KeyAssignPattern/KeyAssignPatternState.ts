import { deviceCell } from '../deviceCells';

/** Pattern A is 1; 0 until the device has told. */
export const KeyAssignPatternState = deviceCell(0);
