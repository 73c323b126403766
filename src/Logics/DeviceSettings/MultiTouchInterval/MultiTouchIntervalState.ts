import { deviceCell } from '../deviceCells';

/** As the device tells it, in a unit of its own; milliseconds after a change. */
export const MultiTouchIntervalState = deviceCell(0);
