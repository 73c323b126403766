/** Camera, microphone, and what is stored on the phone. */

import type { PermissionsModule } from '../../Native/modules/PermissionsModule';
import { nativeModule, phone } from '../../Native/phone';
import { logDebug } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { showGuideToSetCamera, showGuideToSetMicrophone } from './guideAlerts';
import { AndroidPermission, IosPermission } from './names';

interface Sensor {
  ios: string;
  android: string;
  ask: (permissions: PermissionsModule) => Promise<boolean>;
  showGuide: () => void;
}

const camera: Sensor = {
  ios: IosPermission.camera,
  android: AndroidPermission.camera,
  ask: (permissions) => permissions.requestCameraPermission(),
  showGuide: showGuideToSetCamera,
};

const microphone: Sensor = {
  ios: IosPermission.microphone,
  android: AndroidPermission.microphone,
  ask: (permissions) => permissions.requestRecordAudioPermission(),
  showGuide: showGuideToSetMicrophone,
};

const statusOf = ({ ios, android }: Sensor) => phone().permissions.check(isIOS() ? ios : android);

async function askAndroid({ android, ask, showGuide }: Sensor): Promise<boolean> {
  const permissions = nativeModule('PermissionsModule');
  const granted = await ask(permissions);
  const asksAgain = await permissions.shouldShowAndroidPermissionDialog(android);
  if (!granted && !asksAgain) showGuide();
  return granted;
}

async function request(sensor: Sensor): Promise<boolean> {
  const status = await statusOf(sensor);
  logDebug(`request ${isIOS() ? sensor.ios : sensor.android}: ${status}`);
  if (status === 'blocked') sensor.showGuide();
  if (status !== 'denied') return status === 'granted';
  if (!isIOS()) return askAndroid(sensor);
  return (await phone().permissions.request(sensor.ios)) === 'granted';
}

export const requestCameraPermission = () => request(camera);
export const isGrantedCameraPermission = async () => (await statusOf(camera)) === 'granted';
export const requestRecordingPermission = () => request(microphone);
/** @kept Every permission has a check beside its request. */
export const isGrantedRecordingPermission = async () => (await statusOf(microphone)) === 'granted';

export async function requestMediaLibraryPermission(): Promise<boolean> {
  if (!isIOS()) return true;
  const { check, request: ask } = phone().permissions;
  const status = await check(IosPermission.mediaLibrary);
  if (status !== 'denied') return status === 'granted';
  return (await ask(IosPermission.mediaLibrary)) === 'granted';
}

/** @kept The system's pickers, which the app uses, need no such permission; app.json blocks it. */
export async function requestReadStoragePermission(): Promise<boolean> {
  if (isIOS()) return true;
  const permissions = nativeModule('PermissionsModule');
  return (
    (await permissions.checkPermission(AndroidPermission.storage)) ||
    permissions.requestReadStoragePermission()
  );
}
