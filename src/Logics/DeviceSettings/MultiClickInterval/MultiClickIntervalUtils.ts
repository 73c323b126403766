import { offers } from '../../DeviceUtils/DeviceUtils';

export const MultiClickIntervalUtils = {
  isSupport: offers((features) => features.multiClickInterval),
};
