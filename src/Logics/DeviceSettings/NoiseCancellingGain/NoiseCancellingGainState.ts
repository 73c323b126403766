import { atom } from 'jotai';

export const NoiseCancellingGainState = atom({ rchGain: 0, lchGain: 0 });
