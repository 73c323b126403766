import { deviceCell } from '../deviceCells';

/** Milliseconds within which presses of a button count as one multiple click. */
export const MultiClickIntervalState = deviceCell(0);
