import type { VoiceAssistantKeySetting } from '../../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingState';
import type { DeviceKey } from '../../../Models/KeyTypes';

/** Whether Google Assistant has the bud of this key. */
export const isGoogleAssistantOn = (
  { value, bud }: VoiceAssistantKeySetting,
  { budId }: DeviceKey,
) => value === 'GAA' && bud === budId;
