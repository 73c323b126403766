import { atom } from 'jotai';
import type { BudsTimerSlot } from '../../../Transports/CommandTransport';
import { deviceCell } from '../deviceCells';

/** The id in a slot that holds no timer. */
export const DEFAULT_TIMER_ID = '000000000000';

/** The device's two slots, by their index; empty until they were read. */
export const BudsTimerState = deviceCell<readonly BudsTimerSlot[]>([]);

/** The timer that the user started or stopped last. */
export const RecentTimerId = atom('');
