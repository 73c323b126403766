import { deviceCell } from '../deviceCells';

/** What the earbuds do when their magnets join. */
export const BudsAttachAction = { POWER_OFF: 0, NONE: 1, PAUSE: 2 } as const;

export const BudsAttachSettingState = deviceCell<number>(BudsAttachAction.POWER_OFF);
