import { deviceCell } from '../deviceCells';

/** The device powers off by itself once it has lost its source. */
export const AutoPowerOffOnDisconnectState = deviceCell(false);
