import { operations } from '../../../Transports/CommandTransport';
import { deviceSetting } from '../deviceSetting';
import { type KeyAssistant, VoiceAssistantKeySettingState } from './VoiceAssistantKeySettingState';
import { VoiceAssistantKeySettingUtils } from './VoiceAssistantKeySettingUtils';

/** By the device's code, which counts the two the other way round than `VoiceAssistantOption`. */
const ASSISTANTS: readonly KeyAssistant[] = ['None', 'GAA', 'AMA'];

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: VoiceAssistantSettingState',
  cell: VoiceAssistantKeySettingState,
  isSupport: VoiceAssistantKeySettingUtils.isSupport,
  read: operations.getAssistantKeySetting,
  write: operations.setAssistantKeySetting,
  fromDevice: ([bud, key, code]) => ({ bud, key, value: ASSISTANTS[code] ?? 'None' }),
  toDevice: ({ bud, key, value }) => [bud, key, ASSISTANTS.indexOf(value)],
  describe: JSON.stringify,
});

export const VoiceAssistantKeySettingFunc = {
  init,
  query,
  mutate,
  getRefVoiceAssistantKeySetting: getRef,
};
