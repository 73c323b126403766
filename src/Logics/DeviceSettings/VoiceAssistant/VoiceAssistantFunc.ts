import { getDefaultStore } from 'jotai';
import type { VoiceAssistantOption } from '../../../Models/SoundTypes';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { VoiceAssistantState } from './VoiceAssistantState';
import { VoiceAssistantUtils } from './VoiceAssistantUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(VoiceAssistantState);
  logDebug('init: VoiceAssistantState');
}

const query = () =>
  readSetting('getVoiceAssistant', VoiceAssistantUtils.isSupport, (option) => {
    setAsTold(VoiceAssistantState, option);
    return `getVoiceAssistant: ${option}`;
  });

const mutate = (option: VoiceAssistantOption) =>
  changeSetting('setVoiceAssistant', VoiceAssistantUtils.isSupport, [option], {
    set: () => tentatively(VoiceAssistantState, option),
    reread: query,
    line: `setVoiceAssistant: ${option}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setVoiceAssistant, option),
  });

export const VoiceAssistantFunc = {
  init,
  query,
  mutate,
  getRefVoiceAssistant: () => store.get(VoiceAssistantState),
};
