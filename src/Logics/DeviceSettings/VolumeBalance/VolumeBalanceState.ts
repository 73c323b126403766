import { atom } from 'jotai';

/** Negative: the left side is louder. */
export const VolumeBalanceState = atom(0);
