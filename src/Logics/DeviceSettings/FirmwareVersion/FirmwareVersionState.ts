import { deviceCell } from '../deviceCells';

/** 16-bit numbers; 0 until they have been read. */
export const FirmwareVersionState = deviceCell({ primaryVersion: 0, secondaryVersion: 0 });
