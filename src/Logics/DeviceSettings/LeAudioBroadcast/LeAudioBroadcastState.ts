import { deviceCell } from '../deviceCells';

/** The device plays a broadcast. */
export const LeaBroadcastState = deviceCell(false);
