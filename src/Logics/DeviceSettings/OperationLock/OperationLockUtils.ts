import { offers } from '../../DeviceUtils/DeviceUtils';

export const OperationLockUtils = {
  isSupport: offers((features) => features.operationLock),
};
