import { nativeModule, phone } from '../../Native/phone';
import { askFollowed } from '../../Utils/askFollowed';
import { BluetoothManagerIos } from '../../Utils/BluetoothManagerIos';
import { logDebug } from '../../Utils/log';
import { isIOS, openIosAppSetting } from '../../Utils/Platform';
import { openAndroidAppSetting } from './guideAlerts';
import {
  isAuthorizedLocationPermissionForBluetooth,
  requestLocationPermissionForBluetooth,
} from './location';
import { AndroidPermission, API_BLUETOOTH_PERMISSIONS } from './names';

const hasOwnPermission = () => phone().osVersion >= API_BLUETOOTH_PERMISSIONS;
const connectStatus = () => phone().permissions.check(AndroidPermission.bluetoothConnect);

async function isAuthorizedNow(): Promise<boolean> {
  if (isIOS()) return (await BluetoothManagerIos.authorization()) === 'allowedAlways';
  if (!hasOwnPermission()) return isAuthorizedLocationPermissionForBluetooth();
  return (await connectStatus()) === 'granted';
}

/** The user may be at the system's question, or in its settings, and come back with the permission. */
export const isAuthorizedBluetoothPermission = (): Promise<boolean> =>
  askFollowed(isAuthorizedNow, phone().app.addListener);

async function requestIos(): Promise<boolean> {
  const authorization = await BluetoothManagerIos.authorization();
  logDebug(`requestBluetoothPermission: ${authorization}`);
  // The answer to the system's question is seen when the app comes back to the front.
  if (authorization === 'notDetermined') await BluetoothManagerIos.initBluetooth();
  if (authorization === 'denied' || authorization === 'restricted') await openIosAppSetting();
  return authorization === 'allowedAlways';
}

async function askAndroid(): Promise<boolean> {
  const permissions = nativeModule('PermissionsModule');
  const wouldExplain = () =>
    permissions.shouldShowAndroidPermissionDialog(AndroidPermission.bluetoothConnect);
  const before = await wouldExplain();
  const granted = await permissions.requestBluetoothPermission();
  logDebug(`requestBluetoothPermission: ${granted}`);
  // False before and after: the system showed no dialog at all, so only the settings help.
  if (!granted && !(await wouldExplain()) && !before) openAndroidAppSetting();
  return granted;
}

export async function requestBluetoothPermission(): Promise<boolean> {
  if (isIOS()) return requestIos();
  if (!hasOwnPermission()) return requestLocationPermissionForBluetooth();
  const status = await connectStatus();
  if (status === 'denied') return askAndroid();
  if (status === 'blocked') openAndroidAppSetting();
  return status === 'granted';
}
