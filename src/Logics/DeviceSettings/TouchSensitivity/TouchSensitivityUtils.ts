import { offers } from '../../DeviceUtils/DeviceUtils';
import { onOffLabel } from '../onOffLabel';

export const TouchSensitivityUtils = {
  isSupport: offers((features) => features.touchSensitivity),
  toString: onOffLabel,
};
