/**
 * Every runtime permission that the app needs, with one function to check and one to ask. They answer
 * whether the permission is there; a permission refused for good leads the user to the system settings.
 */
export { isAuthorizedBluetoothPermission, requestBluetoothPermission } from './bluetooth';
export {
  isAuthorizedLocationAlways,
  isAuthorizedLocationPermissionForLocator,
  requestLocationPermissionForBluetooth,
  requestLocationPermissionForLocator,
  showGuideToSetLocationIfNeed,
} from './location';
export {
  isGrantedCameraPermission,
  requestCameraPermission,
  requestMediaLibraryPermission,
  requestRecordingPermission,
} from './media';
export {
  isAuthorizedNotifications,
  requestNotificationsPermission,
} from './notifications';
