import { messages } from '../../../Localization/messages';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { VoiceAssistantUtils } from '../VoiceAssistant/VoiceAssistantUtils';
import type { KeyAssistant } from './VoiceAssistantKeySettingState';

export const VoiceAssistantKeySettingUtils = {
  isSupport: offers((features) => features.voiceAssistantKeySetting),
  toString(value: KeyAssistant): string {
    if (value === 'None') return VoiceAssistantUtils.getDefaultOptionString();
    return value === 'AMA' ? messages.ALEXA : messages.GOOGLE_ASSISTANT;
  },
};
