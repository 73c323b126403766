import { offers } from '../../DeviceUtils/DeviceUtils';
import { onOffLabel } from '../onOffLabel';

export const AutoPowerOffOnIdleUtils = {
  isSupport: offers((features) => features.autoPowerOffOnIdle),
  toString: onOffLabel,
};
