import { offers } from '../../DeviceUtils/DeviceUtils';
import { onOffLabel } from '../onOffLabel';

export const SidetoneUtils = {
  isSupport: offers((features) => features.sidetone),
  toString: onOffLabel,
};
