import { offers } from '../DeviceUtils/DeviceUtils';

/** The phone itself can be optimised for 360 Reality Audio. */
export const IS_360RA_CERTIFIED_ANDROID: boolean = false;

export const Rudi360raUtils = { isSupport: offers((features) => features.rudi360ra) };
