import { atom } from 'jotai';

export const VolumeLevelState = atom(0);
