import { offers } from '../../DeviceUtils/DeviceUtils';

export const VolumeLevelUtils = { isSupport: offers((features) => features.volumeLevel) };
