import { messages } from '../../../Localization/messages';
import { offers } from '../../DeviceUtils/DeviceUtils';

export const VpTypeUtils = {
  isSupport: offers((features) => features.vpSetting),
  toString: (type: number): string => (type ? messages.OP_29_01 : messages.OP_29_02),
};
