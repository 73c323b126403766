import { deviceCell } from '../deviceCells';

/** Hexadecimal; empty until read. */
export const BuildNumberState = deviceCell({ primary: '', secondary: '' });
