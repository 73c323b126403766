import { offers } from '../../DeviceUtils/DeviceUtils';

export const KeyAssignSettingsUtils = {
  isSupport: offers((features) => features.keyFullAssign),
};
