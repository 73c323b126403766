import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { changeSetting, readSetting, resetCell } from '../settingAccess';
import { tentatively } from '../tentatively';
import { MultiTouchIntervalState } from './MultiTouchIntervalState';
import { MultiTouchIntervalUtils } from './MultiTouchIntervalUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(MultiTouchIntervalState);
  logDebug('init: MultiTouchIntervalState');
}

const query = () =>
  readSetting('getMultiTouchInterval', MultiTouchIntervalUtils.isSupport, (interval) => {
    store.set(MultiTouchIntervalState, interval);
    return `getMultiTouchInterval: ${interval}`;
  });

const mutate = (intervalMs: number) =>
  changeSetting('setMultiTouchInterval', MultiTouchIntervalUtils.isSupport, [intervalMs], {
    set: () => tentatively(MultiTouchIntervalState, intervalMs),
    reread: query,
    line: `setMultiTouchInterval: ${intervalMs}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setMultiTouchInterval, intervalMs),
  });

export const MultiTouchIntervalFunc = {
  init,
  query,
  mutate,
  getRefMultiTouchInterval: () => store.get(MultiTouchIntervalState),
};
