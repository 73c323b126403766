import { getDefaultStore } from 'jotai';
import { messages } from '../../Localization/messages';
import { nativeModule, phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { isIOS, isIosOver13 } from '../../Utils/Platform';
import { setDataWithKey } from '../../Utils/storage';
import { ProductLocatorSettingState } from '../ProductLocator/ProductLocatorSettingState';
import { openAndroidAppSetting, showGuideToSetLocation, showPermissionAlert } from './guideAlerts';
import {
  AndroidPermission,
  API_BACKGROUND_LOCATION,
  API_BLUETOOTH_PERMISSIONS,
  IosPermission,
} from './names';

const DID_NEVER_SHOW = 'LocationPermissionDidNeverShow';

/** Android no longer shows its dialog, so only the settings can help; learnt anew in each run. */
let neverAsksAgain = false;

const android = () => nativeModule('PermissionsModule');
const sinceApi = (level: number) => phone().osVersion >= level;
const isGranted = async (permission: string) =>
  (await phone().permissions.check(permission)) === 'granted';

// iOS

const iosLocation = () =>
  isIosOver13() ? IosPermission.locationWhenInUse : IosPermission.locationAlways;

function onlyForIos(): void {
  if (!isIOS()) throw new Error('this function is only for iOS');
}

async function isUndeterminedLocation(): Promise<boolean> {
  onlyForIos();
  const status = await phone().permissions.check(iosLocation());
  return status === 'denied' || status === 'unavailable';
}

async function showIosLocationPopupIfNeed(): Promise<void> {
  onlyForIos();
  if (await isUndeterminedLocation()) await phone().permissions.request(iosLocation());
}

/** "When in use" is enough to go on. */
async function requestLocationPermissionForLocatorIos(): Promise<boolean> {
  await showIosLocationPopupIfNeed();
  const status = await phone().permissions.check(iosLocation());
  logDebug(`requestLocationPermissionForLocatorIos: ${status}`);
  if (status !== 'blocked' && status !== 'unavailable') return true;
  showGuideToSetLocation();
  return false;
}

// Android

async function requestForegroundLocationPermissionAndroid(): Promise<boolean> {
  const granted = await android().requestForegroundLocationPermission();
  logDebug(`requestForegroundLocationPermission: ${granted}`);
  if (granted) {
    neverAsksAgain = false;
  } else if (neverAsksAgain) {
    openAndroidAppSetting();
  } else if (!(await android().shouldShowAndroidPermissionDialog(AndroidPermission.location))) {
    neverAsksAgain = true;
    await setDataWithKey('true', DID_NEVER_SHOW);
  }
  return granted;
}

/** Android gives the background in a second step only, on the settings page that it opens itself. */
async function requestBackgroundLocationPermissionForAndroid(): Promise<boolean> {
  const { backgroundLocation } = AndroidPermission;
  const foreground = await android().requestForegroundLocationPermission();
  const background = await android().checkPermission(backgroundLocation);
  logDebug(`requestBackgroundLocationPermission: foreground=${foreground}, ${background}`);
  if (foreground && background) {
    neverAsksAgain = false;
    return true;
  }
  const asksAgain = await android().shouldShowAndroidPermissionDialog(backgroundLocation);
  if (!foreground || !asksAgain) {
    showGuideToSetLocation();
    return false;
  }
  showPermissionAlert(messages.ME_022, () => {
    android().requestBackgroundLocationPermission().catch(logDebugError);
  });
  return false;
}

// Both

const isAuthorizedLocationWhenInUse = (): Promise<boolean> =>
  isIOS()
    ? isGranted(IosPermission.locationWhenInUse)
    : android().checkPermission(AndroidPermission.location);

export async function isAuthorizedLocationAlways(): Promise<boolean> {
  if (isIOS()) return isGranted(IosPermission.locationAlways);
  if (!(await android().checkPermission(AndroidPermission.location))) return false;
  return (
    !sinceApi(API_BACKGROUND_LOCATION) ||
    android().checkPermission(AndroidPermission.backgroundLocation)
  );
}

export const isAuthorizedLocationPermissionForLocator = (): Promise<boolean> =>
  isIOS() ? isAuthorizedLocationWhenInUse() : isAuthorizedLocationAlways();

export function requestLocationPermissionForLocator(): Promise<boolean> {
  if (isIOS()) return requestLocationPermissionForLocatorIos();
  return sinceApi(API_BACKGROUND_LOCATION)
    ? requestBackgroundLocationPermissionForAndroid()
    : requestForegroundLocationPermissionAndroid();
}

/** Up to Android 11, scans for Bluetooth devices count as a use of the location. */
const needsLocationForBluetooth = () => !isIOS() && !sinceApi(API_BLUETOOTH_PERMISSIONS);

export const isAuthorizedLocationPermissionForBluetooth = async (): Promise<boolean> =>
  !needsLocationForBluetooth() || android().checkPermission(AndroidPermission.location);

export const requestLocationPermissionForBluetooth = async (): Promise<boolean> =>
  !needsLocationForBluetooth() || requestForegroundLocationPermissionAndroid();

/**
 * For a locator that is on but would stand still in the background. From iOS 13 on the system itself
 * offers "always" later.
 */
export async function showGuideToSetLocationIfNeed(): Promise<void> {
  const { isEnabled } = getDefaultStore().get(ProductLocatorSettingState);
  if (!isEnabled || isIosOver13()) return;
  if ((await isAuthorizedLocationAlways()) || !(await isAuthorizedLocationWhenInUse())) return;
  showGuideToSetLocation();
}
