import { deviceCell } from '../deviceCells';

/** The low byte is the language; the high byte is 1 when all notifications are spoken. */
export const VpLanguageState = deviceCell(0);
