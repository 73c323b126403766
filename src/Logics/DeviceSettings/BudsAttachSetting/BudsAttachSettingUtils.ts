import { offers } from '../../DeviceUtils/DeviceUtils';

export const BudsAttachSettingUtils = {
  isSupport: offers((features) => features.budsAttachSetting),
};
