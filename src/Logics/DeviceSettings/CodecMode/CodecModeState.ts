import { atom } from 'jotai';
import { CodecModeType } from '../../../Models/SoundTypes';

export const CodecModeState = atom<number>(CodecModeType.AUTO);
