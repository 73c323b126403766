import { deviceCell } from '../deviceCells';

/** The music seems to come from the room, as in the background. */
export const BgmModeState = deviceCell(false);
