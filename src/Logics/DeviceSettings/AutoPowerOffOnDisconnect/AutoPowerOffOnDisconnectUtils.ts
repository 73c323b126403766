import { offers } from '../../DeviceUtils/DeviceUtils';
import { onOffLabel } from '../onOffLabel';

export const AutoPowerOffOnDisconnectUtils = {
  isSupport: offers((features) => features.autoPowerOff),
  toString: onOffLabel,
};
