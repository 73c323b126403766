import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import {
  type KeyAssistant,
  type VoiceAssistantKeySetting,
  VoiceAssistantKeySettingState,
} from './VoiceAssistantKeySettingState';
import { VoiceAssistantKeySettingUtils } from './VoiceAssistantKeySettingUtils';

const store = getDefaultStore();
const { isSupport } = VoiceAssistantKeySettingUtils;

/** By the device's code, which counts the two the other way round than `VoiceAssistantOption`. */
const ASSISTANTS: readonly KeyAssistant[] = ['None', 'GAA', 'AMA'];

function init(): void {
  resetCell(VoiceAssistantKeySettingState);
  logDebug('init: VoiceAssistantSettingState');
}

const query = () =>
  readSetting('getAssistantKeySetting', isSupport, ([bud, key, code]) => {
    const setting = { bud, key, value: ASSISTANTS[code] ?? 'None' };
    setAsTold(VoiceAssistantKeySettingState, setting);
    return `getAssistantKeySetting: ${JSON.stringify(setting)}`;
  });

const mutate = ({ bud, key, value }: VoiceAssistantKeySetting) =>
  changeSetting('setAssistantKeySetting', isSupport, [bud, key, ASSISTANTS.indexOf(value)], {
    set: () => tentatively(VoiceAssistantKeySettingState, { bud, key, value }),
    reread: query,
    line: `setAssistantKeySetting: ${JSON.stringify({ bud, key, value })}`,
  });

export const VoiceAssistantKeySettingFunc = {
  init,
  query,
  mutate,
  getRefVoiceAssistantKeySetting: () => store.get(VoiceAssistantKeySettingState),
};
