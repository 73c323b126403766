import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { OperationLockState } from './OperationLockState';
import { OperationLockUtils } from './OperationLockUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(OperationLockState);
  logDebug('init: OperationLockState');
}

const query = () =>
  readSetting('getOperationLock', OperationLockUtils.isSupport, (lock) => {
    setAsTold(OperationLockState, lock !== 0);
    return `getOperationLock: isLocked=${lock !== 0}`;
  });

const mutate = (isLocked: boolean) =>
  DeviceLoadingFunc.during(() =>
    changeSetting('setOperationLock', OperationLockUtils.isSupport, [Number(isLocked)], {
      set: () => tentatively(OperationLockState, isLocked),
      reread: query,
      line: `setOperationLock: isLocked=${isLocked}`,
      report: () => setAnalyticsLogEvent(analyticsEventType.setOperationLock, isLocked),
    }),
  );

export const OperationLockFunc = {
  init,
  query,
  mutate,
  getRefOperationLock: () => store.get(OperationLockState),
};
