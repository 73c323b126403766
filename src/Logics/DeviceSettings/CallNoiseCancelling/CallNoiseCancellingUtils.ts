import { offers } from '../../DeviceUtils/DeviceUtils';
import { onOffLabel } from '../onOffLabel';

export const CallNoiseCancellingUtils = {
  isSupport: offers((features) => features.callNoiseCancelling),
  toString: onOffLabel,
};
