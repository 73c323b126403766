import { getDefaultStore } from 'jotai';
import { ServiceType } from '../../../Models/ServiceType';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { VpLanguageState } from './VpLanguageState';
import { VpLanguageUtils } from './VpLanguageUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(VpLanguageState);
  logDebug('init: VpLanguageState');
}

const query = () =>
  readSetting('getVpLanguage', VpLanguageUtils.isSupportVpSwitch, (language) => {
    setAsTold(VpLanguageState, language);
    return `getVpLanguage: vpLanguage=${language}`;
  });

const mutate = (language: number) =>
  changeSetting('setVpLanguage', VpLanguageUtils.isSupportVpSwitch, [language], {
    service: ServiceType.VpSwitch,
    set: () => tentatively(VpLanguageState, language),
    reread: query,
    line: `setVpLanguage: vpLanguage=${language}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setGuideSoundLanguage, language),
  });

export const VpLangeageFunc = {
  init,
  query,
  mutate,
  getRefVpLanguage: () => store.get(VpLanguageState),
};
