import { offers } from '../../DeviceUtils/DeviceUtils';
import { onOffLabel } from '../onOffLabel';

export const EarDetectionUtils = {
  isSupport: offers((features) => features.earDetection),
  isSupportAutoPausePlay: offers((features) => features.earDetectionAutoPausePlay),
  isSupportPowerOff: offers((features) => features.earDetectionPowerOff),
  isSupportStatus: offers((features) => features.earDetectionStatus),
  isSupportSensitivity: offers((features) => features.earDetectionSensitivity),
  isSupportOperationLock: offers((features) => features.earDetectionOpeartionLock),
  isSupportHsMute: offers((features) => features.earDetectionHsMute),
  toString: onOffLabel,
};
