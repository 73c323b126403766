import { atom } from 'jotai';

/** As the device tells it, in a unit of its own; milliseconds after a change. */
export const MultiTouchIntervalState = atom(0);
