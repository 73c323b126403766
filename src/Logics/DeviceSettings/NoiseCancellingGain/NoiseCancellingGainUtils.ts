import { offers } from '../../DeviceUtils/DeviceUtils';

export const NoiseCancellingGainUtils = {
  supportsGainSetting: offers((features) => features.noiseCancellingGainSetting),
};
