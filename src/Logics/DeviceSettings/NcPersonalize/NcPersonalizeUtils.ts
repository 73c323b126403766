import { offers } from '../../DeviceUtils/DeviceUtils';

export const NcPersonalizeUtils = { isSupport: offers((features) => features.ncPersonalization) };
