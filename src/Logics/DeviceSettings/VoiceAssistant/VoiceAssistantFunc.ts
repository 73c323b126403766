import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asNumber, deviceSetting } from '../deviceSetting';
import { VoiceAssistantState } from './VoiceAssistantState';
import { VoiceAssistantUtils } from './VoiceAssistantUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: VoiceAssistantState',
  cell: VoiceAssistantState,
  isSupport: VoiceAssistantUtils.isSupport,
  read: operations.getVoiceAssistant,
  write: operations.setVoiceAssistant,
  ...asNumber,
  describe: String,
  report: (option) => setAnalyticsLogEvent('setVoiceAssistant', option),
});

export const VoiceAssistantFunc = { init, query, mutate, getRefVoiceAssistant: getRef };
