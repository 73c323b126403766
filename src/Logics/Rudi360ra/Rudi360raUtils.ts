import { offers } from '../DeviceUtils/DeviceUtils';

export const Rudi360raUtils = { isSupport: offers((features) => features.rudi360ra) };
