import { atom } from 'jotai';

export const LowLatencyModeState = atom(false);
