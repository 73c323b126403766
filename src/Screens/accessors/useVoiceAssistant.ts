import { useAtomValue } from 'jotai';
import { VoiceAssistantState } from '../../Logics/DeviceSettings/VoiceAssistant/VoiceAssistantState';

export const useVoiceAssistant = () => useAtomValue(VoiceAssistantState);
