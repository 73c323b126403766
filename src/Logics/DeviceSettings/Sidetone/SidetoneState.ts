import { atom } from 'jotai';

export const SidetoneState = atom({ state: 0, gain: 0 });
