/** Android: runtime permissions, asked for by the system's own dialogs. */
export interface PermissionsModule {
  checkPermission(permission: string): Promise<boolean>;
  /** True while the system would still explain and ask. */
  shouldShowAndroidPermissionDialog(permission: string): Promise<boolean>;
  requestForegroundLocationPermission(): Promise<boolean>;
  requestBackgroundLocationPermission(): Promise<void>;
  requestCameraPermission(): Promise<boolean>;
  requestRecordAudioPermission(): Promise<boolean>;
  requestBluetoothPermission(): Promise<boolean>;
  requestReadStoragePermission(): Promise<boolean>;
  openAppPermissionsSetting(): void;
}
