import { ServiceType } from '../../../Models/ServiceType';
import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asNumber, deviceSetting } from '../deviceSetting';
import { VpLanguageState } from './VpLanguageState';
import { VpLanguageUtils } from './VpLanguageUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: VpLanguageState',
  cell: VpLanguageState,
  isSupport: VpLanguageUtils.isSupportVpSwitch,
  read: operations.getVpLanguage,
  write: operations.setVpLanguage,
  ...asNumber,
  describe: (language) => `vpLanguage=${language}`,
  report: (language) => setAnalyticsLogEvent('setGuideSoundLanguage', language),
  service: ServiceType.VpSwitch,
});

export const VpLangeageFunc = { init, query, mutate, getRefVpLanguage: getRef };
