import { atom } from 'jotai';

/** The music seems to come from the room, as in the background. */
export const BgmModeState = atom(false);
