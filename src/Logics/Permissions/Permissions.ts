/**
 * Every runtime permission that the app needs, with one function to check and one to ask. They answer
 * whether the permission is there; a permission refused for good leads the user to the system settings.
 */
export { isAuthorizedBluetoothPermission, requestBluetoothPermission } from './bluetooth';
export { showGuideToSetLocation } from './guideAlerts';
export {
  isAuthorizedLocationAlways,
  isAuthorizedLocationPermissionForBluetooth,
  isAuthorizedLocationPermissionForLocator,
  requestLocationPermissionForBluetooth,
  requestLocationPermissionForLocator,
  showGuideToSetLocationIfNeed,
} from './location';
export {
  isGrantedCameraPermission,
  isGrantedRecordingPermission,
  requestCameraPermission,
  requestMediaLibraryPermission,
  requestReadStoragePermission,
  requestRecordingPermission,
} from './media';
export {
  isAuthorizedNotifications,
  requestNotificationsPermission,
  shouldRequestNotificationPermission,
} from './notifications';
