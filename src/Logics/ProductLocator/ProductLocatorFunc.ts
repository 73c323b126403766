import {
  getSetting,
  isAuthorized,
  isAuthorizedAlwaysIos,
  loadSetting,
  saveSetting,
  subscribeSetting,
} from './ProductLocatorSetting';

/** Remembers where each earbud was last together with the phone. */
export const ProductLocatorFunc = {
  init: loadSetting,
  /** In effect, which takes the permission as well. */
  isEnabled: () => getSetting().isEnabled,
  subscribeSetting,
  /** Without the permission the choice is kept, and takes effect when the permission comes. */
  enable: () => saveSetting({ isEnabled: true }),
  disable: () => saveSetting({ isEnabled: false }),
  /** What the phone allowed when it was last asked: at each change, and whenever the app came back. */
  isAuthorized,
  /** iOS: at all times, not only while the app is in use. On Android the same as `isAuthorized`. */
  isAuthorizedAlwaysIos,
};
