import { atom } from 'jotai';

/** Pattern A is 1; 0 until the device has told. */
export const KeyAssignPatternState = atom(0);
