import { messages } from '../../../Localization/messages';
import { VoiceAssistantOption } from '../../../Models/SoundTypes';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { isEnabledLimitedFeatures } from '../../DeveloperSettings/DebugFlags';
import { primaryFirmware } from '../../DeviceUtils/DeviceUtils';

const features = () => getConnectedDevice()?.modelInfo.supportFeatures;

function isSupport(device: NkDevice | null | undefined): boolean {
  const { voiceAssistant, voiceAssistantVersion = 0 } = device?.modelInfo.supportFeatures ?? {};
  if (!voiceAssistant) return false;
  return isEnabledLimitedFeatures() || primaryFirmware() >= voiceAssistantVersion;
}

const getDefaultOptionString = (): string =>
  features()?.voiceAssistantDefaultString?.(primaryFirmware()) ?? '';

function optionToString(option: number): string {
  if (!getConnectedDevice()) return '';
  if (option === VoiceAssistantOption.DEFAULT) return getDefaultOptionString();
  return option === VoiceAssistantOption.AMA ? messages.ALEXA : messages.GOOGLE_ASSISTANT;
}

export const VoiceAssistantUtils = {
  isSupport,
  getSupportedOptions: (): VoiceAssistantOption[] =>
    features()?.voiceAssistantSettingOptions?.(primaryFirmware()) ?? [],
  getDefaultOptionString,
  /** The screens have the drawing that goes with the name. */
  getDefaultOptionImageName: () => features()?.voiceAssistantDefaultImage?.(primaryFirmware()),
  optionToString,
};
