import { atom } from 'jotai';

export const MultiTouchIntervalState = atom(0);
