import { deviceCell } from '../deviceCells';

export const VolumeLevelState = deviceCell(0);
