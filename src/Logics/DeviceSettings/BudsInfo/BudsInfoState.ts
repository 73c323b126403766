import { atom } from 'jotai';

export const BudsInfoState = atom<{ primaryBud: 'L' | 'R'; isSecondaryConnected: boolean }>({
  primaryBud: 'R',
  isSecondaryConnected: false,
});
