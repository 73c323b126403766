import { offers } from '../../DeviceUtils/DeviceUtils';

export const MultiTouchIntervalUtils = {
  isSupport: offers((features) => features.multiTouchInterval),
};
