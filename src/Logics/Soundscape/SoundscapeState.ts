import { atom } from 'jotai';

export const IsPlayingSoundscapeState = atom(false);
