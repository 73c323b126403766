/** What phone the app runs on, and what that phone can do. */
import { isIOS as runsOnIOS } from '../Native/facts';
import { nativeModule, phone } from '../Native/phone';
import { BluetoothManagerAndroid } from './BluetoothManagerAndroid';
import { logDebugError } from './log';

export const isIOS = (): boolean => runsOnIOS;
export const isAndroid = (): boolean => !runsOnIOS;
export const isIosOver13 = (): boolean => runsOnIOS && Math.trunc(phone().osVersion) >= 13;
export const isAppInForeground = (): boolean => phone().app.state === 'active';

const common = () => nativeModule('CommonModule');

// iPhone generations

/** The models whose screens reach to the edge, as far as the layouts know them. */
const BEZEL_LESS: Readonly<Record<string, readonly number[]>> = {
  iPhone10: [3, 6],
  iPhone11: [1, 2, 3, 4, 5, 6, 8],
  iPhone12: [1, 3, 5],
  iPhone13: [1, 2, 3, 4],
  iPhone14: [2, 3, 4, 5, 6, 7],
  iPhone15: [2, 3],
};
const bezelLessCodes = new Set(
  Object.entries(BEZEL_LESS).flatMap(([major, minors]) =>
    minors.map((minor) => `${major},${minor}`),
  ),
);

const iosModelCode = () => common().IOS_MODEL_CODE ?? '';

/** @kept Its test loads this unit anew for each phone, which the check cannot follow. */
export const isBezelLessIosModel = (): boolean => runsOnIOS && bezelLessCodes.has(iosModelCode());

/** The first generation of each family that sends long packets over Bluetooth LE. */
const FIRST_WITH_LONG_PACKETS = { iPhone: 9, iPad: 7, iPod: 9 };

/** An unknown family, such as a simulator, counts as old. */
export function isNotSupportLeDleIosDevice(): boolean {
  if (!runsOnIOS) return false;
  const code = iosModelCode();
  for (const [family, first] of Object.entries(FIRST_WITH_LONG_PACKETS)) {
    if (!code.includes(family)) continue;
    const major = new RegExp(`${family}(\\d+),`, 'i').exec(code)?.[1] ?? 0;
    return Number(major) < first;
  }
  return true;
}

// Layout

const NOTCH_HEIGHT = 24;

export const getNavigationDefaultHeaderHeight = (): number => (runsOnIOS ? 44 : 56);

/** Made for upright phones: a wider window shows the app as a column. */
export const WIDEST_APP = 600;

/** The room that the app has for its layout; `height_body` is what the header leaves. */
export function appSize(): { width: number; height: number; height_body: number } {
  const { size, bars } = phone().window;
  const { width, height: windowHeight } = size();
  const { status, softMenu, smartBar } = bars();
  const height = runsOnIOS ? windowHeight : windowHeight - status - softMenu - smartBar;
  const header = getNavigationDefaultHeaderHeight() + (isBezelLessIosModel() ? NOTCH_HEIGHT : 0);
  return { width: Math.min(width, WIDEST_APP), height, height_body: height - header };
}

// Facts that the phone tells later

/** Android: the highest step of the music volume; 0 until the phone has answered, and on iOS. */
export let androidMaxLevel = 0;

if (!runsOnIOS) {
  phone()
    .module('MusicController')
    ?.getMusicMaxVolume()
    .then((level) => {
      androidMaxLevel = level;
    })
    .catch(logDebugError);
}

/** On Android false until `checkCameraFeature` has asked; the same for the microphone. */
export let hasCameraDevice = runsOnIOS;
export let hasMicDevice = runsOnIOS;

export async function checkCameraFeature(): Promise<boolean> {
  if (!runsOnIOS) hasCameraDevice = await common().hasCameraFeature();
  return hasCameraDevice;
}

export async function checkMicFeature(): Promise<boolean> {
  if (!runsOnIOS) hasMicDevice = await common().hasMicFeature();
  return hasMicDevice;
}

export const hasGpsFeature = async (): Promise<boolean> => runsOnIOS || common().hasGpsFeature();

/**
 * Bytes; null on iOS, and for a file that Android does not find.
 * @kept The way to this operation of `CommonModule`.
 */
export const getFileSize = async (path: string): Promise<number | null> =>
  runsOnIOS ? null : ((await common().getFileSize(path))?.size ?? null);

/** Such as "Asia/Shanghai", asked anew at each call. */
export const getCurrentTimeZone = async (): Promise<string> => common().getCurrentTimeZone();
export const isMusicActive = async (): Promise<boolean> => common().getMusicState();
export const encodeUrl = async (text: string): Promise<string> => common().encodeUrl(text);

// Pages of the system settings

export function openBluetoothSetting(): void {
  if (runsOnIOS) common().openSettingApp();
  else BluetoothManagerAndroid.openBluetoothSettings();
}

/** The app's own page, on either platform. */
export const openIosAppSetting = (): Promise<void> => phone().permissions.openSettings();
