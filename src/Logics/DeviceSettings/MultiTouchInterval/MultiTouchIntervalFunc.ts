import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { MultiTouchIntervalState } from './MultiTouchIntervalState';
import { MultiTouchIntervalUtils } from './MultiTouchIntervalUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(MultiTouchIntervalState);
  logDebug('init: MultiTouchIntervalState');
}

const query = () =>
  readSetting('getMultiTouchInterval', MultiTouchIntervalUtils.isSupport, (interval) => {
    setAsTold(MultiTouchIntervalState, interval);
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
