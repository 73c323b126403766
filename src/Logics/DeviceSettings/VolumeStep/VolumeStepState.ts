import { atom } from 'jotai';

/** Number of volume steps by id: 0 stands for 16 steps. */
export const VolumeStepState = atom(0);
