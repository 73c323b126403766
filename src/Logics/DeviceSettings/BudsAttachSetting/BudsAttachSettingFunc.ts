import { getDefaultStore } from 'jotai';
import { ServiceType } from '../../../Models/ServiceType';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { BudsAttachSettingState } from './BudsAttachSettingState';
import { BudsAttachSettingUtils } from './BudsAttachSettingUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(BudsAttachSettingState);
  logDebug('init: BudsAttachSettingState');
}

const query = () =>
  readSetting('getBudsAttachSetting', BudsAttachSettingUtils.isSupport, (action) => {
    setAsTold(BudsAttachSettingState, action);
    return `getBudsAttachSetting: ${action}`;
  });

const mutate = (action: number) =>
  changeSetting('setBudsAttachSetting', BudsAttachSettingUtils.isSupport, [action], {
    service: ServiceType.BudsAttach,
    set: () => tentatively(BudsAttachSettingState, action),
    reread: query,
    line: `setBudsAttachSetting: ${action}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setClipLatch, action),
  });

export const BudsAttachSettingFunc = {
  init,
  query,
  mutate,
  getRefBudsAttachSetting: () => store.get(BudsAttachSettingState),
};
