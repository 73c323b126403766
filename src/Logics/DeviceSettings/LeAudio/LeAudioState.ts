import { atom } from 'jotai';

/** The device works in LE Audio mode. */
export const LeaModeState = atom(false);
