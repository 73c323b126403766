import { deviceCell } from '../deviceCells';

/** Without what devices put in front of it. */
export const DeviceNameState = deviceCell('');
