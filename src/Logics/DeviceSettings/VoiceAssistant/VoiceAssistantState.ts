import { atom } from 'jotai';
import { VoiceAssistantOption } from '../../../Models/SoundTypes';

export const VoiceAssistantState = atom<number>(VoiceAssistantOption.DEFAULT);
