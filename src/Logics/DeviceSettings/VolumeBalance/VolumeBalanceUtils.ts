import { messages } from '../../../Localization/messages';
import { offers } from '../../DeviceUtils/DeviceUtils';

export const VolumeBalanceUtils = {
  isSupport: offers((features) => features.volumeBalance),
  toString(balance: number): string {
    if (balance === 0) return messages.OP_20_02;
    return `${balance > 0 ? messages.OP_20_03 : messages.OP_20_01}: ${Math.abs(balance)}`;
  },
};
