import { atom } from 'jotai';

/** The device plays a broadcast. */
export const LeaBroadcastState = atom(false);
