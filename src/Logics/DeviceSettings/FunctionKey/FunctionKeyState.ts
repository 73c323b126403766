import { deviceCell } from '../deviceCells';

/** By key number: the operation that the user may assign, and the number of its function. */
export type FunctionKeys = Readonly<Record<number, { op: number; func: number }>>;

export const FunctionKeyState = deviceCell<FunctionKeys>({});
