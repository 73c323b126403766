import { offers } from '../../DeviceUtils/DeviceUtils';

export const MultipointUtils = {
  /** The device tells which phones and players it is paired with. */
  isSupportManagement: offers((features) => features.multipointManagement),
  /** The device has a switch for multipoint; on the others it is always on. */
  isSupportState: offers((features) => features.multipointState),
};
