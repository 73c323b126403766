import { Platform } from 'react-native';
import {
  check,
  openSettings,
  type Permission,
  type PermissionStatus,
  requestMultiple,
} from 'react-native-permissions';
import { logDebugError } from '../../../Utils/log';
import type { PermissionsModule } from '../../modules/PermissionsModule';

const LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
const BACKGROUND_LOCATION = 'android.permission.ACCESS_BACKGROUND_LOCATION' as const;

const isGranted = async (permission: string) =>
  (await check(permission as Permission)) === 'granted';

export function permissionsModule(): PermissionsModule | undefined {
  if (Platform.OS !== 'android') return undefined;
  // Only the answer to a request tells a first refusal from a lasting one.
  const answers = new Map<string, PermissionStatus>();

  /** The others are of its group: one dialog grants them all, but only those that were asked for. */
  const ask =
    (permission: Permission, ...others: Permission[]) =>
    async () => {
      const answer = (await requestMultiple([permission, ...others]))[permission];
      answers.set(permission, answer);
      return answer === 'granted';
    };

  // Android 10 asks for both in one question; later versions refuse such a request.
  const withForeground = Number(Platform.Version) < 30 ? [BACKGROUND_LOCATION] : [];

  return {
    checkPermission: isGranted,
    shouldShowAndroidPermissionDialog: async (permission) => {
      if (await isGranted(permission)) return false;
      if (answers.has(permission)) return answers.get(permission) === 'denied';
      // Location in the background needs explaining from the start, others after a refusal.
      return permission === BACKGROUND_LOCATION && isGranted(LOCATION);
    },
    requestForegroundLocationPermission: ask(
      LOCATION,
      'android.permission.ACCESS_FINE_LOCATION',
      ...withForeground,
    ),
    requestBackgroundLocationPermission: async () => void (await ask(BACKGROUND_LOCATION)()),
    requestCameraPermission: ask('android.permission.CAMERA'),
    requestRecordAudioPermission: ask('android.permission.RECORD_AUDIO'),
    requestBluetoothPermission: ask(
      'android.permission.BLUETOOTH_CONNECT',
      'android.permission.BLUETOOTH_SCAN',
    ),
    requestReadStoragePermission: ask('android.permission.READ_EXTERNAL_STORAGE'),
    openAppPermissionsSetting: () => void openSettings().catch(logDebugError),
  };
}
