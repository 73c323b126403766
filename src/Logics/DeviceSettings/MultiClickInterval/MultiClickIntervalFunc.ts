import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { MultiClickIntervalState } from './MultiClickIntervalState';
import { MultiClickIntervalUtils } from './MultiClickIntervalUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(MultiClickIntervalState);
  logDebug('init: MultiClickIntervalState');
}

const query = () =>
  readSetting('getMultiClickInterval', MultiClickIntervalUtils.isSupport, (intervalMs) => {
    setAsTold(MultiClickIntervalState, intervalMs);
    return `getMultiClickInterval: ${intervalMs}`;
  });

const mutate = (intervalMs: number) =>
  DeviceLoadingFunc.during(() =>
    changeSetting('setMultiClickInterval', MultiClickIntervalUtils.isSupport, [intervalMs], {
      set: () => tentatively(MultiClickIntervalState, intervalMs),
      reread: query,
      line: `setMultiClickInterval: ${intervalMs}`,
      report: () => setAnalyticsLogEvent(analyticsEventType.setMultiClickInterval, intervalMs),
    }),
  );

export const MultiClickIntervalFunc = {
  init,
  query,
  mutate,
  getRefMultiClickInterval: () => store.get(MultiClickIntervalState),
};
