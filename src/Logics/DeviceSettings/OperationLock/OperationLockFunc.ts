import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { asSwitch, deviceSetting } from '../deviceSetting';
import { OperationLockState } from './OperationLockState';
import { OperationLockUtils } from './OperationLockUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: OperationLockState',
  cell: OperationLockState,
  isSupport: OperationLockUtils.isSupport,
  read: operations.getOperationLock,
  write: operations.setOperationLock,
  ...asSwitch,
  describe: (isLocked) => `isLocked=${isLocked}`,
  report: (isLocked) => setAnalyticsLogEvent('setOperationLock', isLocked),
});

export const OperationLockFunc = {
  init,
  query,
  mutate: (isLocked: boolean) => DeviceLoadingFunc.during(() => mutate(isLocked)),
  getRefOperationLock: getRef,
};
