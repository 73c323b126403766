export type PermissionStatus = 'unavailable' | 'denied' | 'blocked' | 'granted' | 'limited';

/** The runtime-permissions kit; names such as "android.permission.CAMERA" or "ios.permission.CAMERA". */
export interface Permissions {
  check(permission: string): Promise<PermissionStatus>;
  request(permission: string): Promise<PermissionStatus>;
  /** The app's own page of the system settings. */
  openSettings(): Promise<void>;
}
