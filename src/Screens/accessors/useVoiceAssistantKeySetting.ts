import { useAtomValue } from 'jotai';
import { VoiceAssistantKeySettingState } from '../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingState';

export const useVoiceAssistantKeySetting = () => useAtomValue(VoiceAssistantKeySettingState);
