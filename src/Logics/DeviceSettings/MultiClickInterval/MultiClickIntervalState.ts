import { atom } from 'jotai';

/** Milliseconds within which presses of a button count as one multiple click. */
export const MultiClickIntervalState = atom(0);
