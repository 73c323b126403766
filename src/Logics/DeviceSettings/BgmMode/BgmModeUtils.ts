import { offers } from '../../DeviceUtils/DeviceUtils';

export const BgmModeUtils = { isSupport: offers((features) => features.bgmMode) };
