import { offers } from '../../DeviceUtils/DeviceUtils';

export const SystemControlUtils = {
  canReboot: offers((features) => features.reboot),
  canFactoryReset: offers((features) => features.factoryReset),
};
