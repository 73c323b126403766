import { atom } from 'jotai';
import { VolumeStepId } from '../../../Models/SoundTypes';

export const VolumeStepState = atom<number>(VolumeStepId.STEP16);
