import { atom } from 'jotai';

/** A call is active. */
export const CallState = atom(false);
