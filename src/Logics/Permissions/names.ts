export const AndroidPermission = {
  location: 'android.permission.ACCESS_COARSE_LOCATION',
  backgroundLocation: 'android.permission.ACCESS_BACKGROUND_LOCATION',
  storage: 'android.permission.READ_EXTERNAL_STORAGE',
  camera: 'android.permission.CAMERA',
  microphone: 'android.permission.RECORD_AUDIO',
  notifications: 'android.permission.POST_NOTIFICATIONS',
  bluetoothConnect: 'android.permission.BLUETOOTH_CONNECT',
} as const;

export const IosPermission = {
  locationWhenInUse: 'ios.permission.LOCATION_WHEN_IN_USE',
  locationAlways: 'ios.permission.LOCATION_ALWAYS',
  camera: 'ios.permission.CAMERA',
  microphone: 'ios.permission.MICROPHONE',
  mediaLibrary: 'ios.permission.MEDIA_LIBRARY',
} as const;

/** Android 11: location in the background has a question of its own. Android 10 asks for both at once. */
export const API_BACKGROUND_LOCATION = 30;
/** Android 12: Bluetooth has permissions of its own and no longer needs the location. */
export const API_BLUETOOTH_PERMISSIONS = 31;
