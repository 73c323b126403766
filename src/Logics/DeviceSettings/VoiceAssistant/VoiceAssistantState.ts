import { VoiceAssistantOption } from '../../../Models/SoundTypes';
import { deviceCell } from '../deviceCells';

export const VoiceAssistantState = deviceCell<number>(VoiceAssistantOption.DEFAULT);
