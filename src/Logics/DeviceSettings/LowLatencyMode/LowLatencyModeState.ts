import { deviceCell } from '../deviceCells';

export const LowLatencyModeState = deviceCell(false);
