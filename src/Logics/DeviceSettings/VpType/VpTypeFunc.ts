import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { VpTypeState } from './VpTypeState';
import { VpTypeUtils } from './VpTypeUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(VpTypeState);
  logDebug('init: VpTypeState');
}

const query = () =>
  readSetting('getVpType', VpTypeUtils.isSupport, (type) => {
    setAsTold(VpTypeState, type);
    return `getVpType: vpType=${type}`;
  });

const mutate = (type: number) =>
  changeSetting('setVpType', VpTypeUtils.isSupport, [type], {
    set: () => tentatively(VpTypeState, type),
    reread: query,
    line: `setVpType: vpType=${type}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setGuideSound, type),
  });

export const VpTypeFunc = { init, query, mutate, getRefVpType: () => store.get(VpTypeState) };
