import { deviceCell } from '../deviceCells';

export const OperationLockState = deviceCell(false);
