/**
 * Every runtime permission that the app needs, with one function to check and one to ask. They answer
 * whether the permission is there; a permission refused for good leads the user to the system settings.
 */
import { askedOnce } from './askedOnce';
import * as bluetooth from './bluetooth';
import * as location from './location';
import * as media from './media';
import * as notifications from './notifications';

export { isAuthorizedBluetoothPermission } from './bluetooth';
export {
  isAuthorizedLocationAlways,
  isAuthorizedLocationPermissionForLocator,
  showGuideToSetLocationIfNeed,
} from './location';
export { isGrantedCameraPermission } from './media';
export { isAuthorizedNotifications } from './notifications';

export const requestBluetoothPermission = askedOnce(bluetooth.requestBluetoothPermission);
export const requestLocationPermissionForBluetooth = askedOnce(
  location.requestLocationPermissionForBluetooth,
);
export const requestLocationPermissionForLocator = askedOnce(
  location.requestLocationPermissionForLocator,
);
export const requestCameraPermission = askedOnce(media.requestCameraPermission);
export const requestMediaLibraryPermission = askedOnce(media.requestMediaLibraryPermission);
export const requestRecordingPermission = askedOnce(media.requestRecordingPermission);
export const requestNotificationsPermission = askedOnce(
  notifications.requestNotificationsPermission,
);
