/** The developer switches: stored by the hidden menu, read by the areas that they change. */
import { atom, getDefaultStore } from 'jotai';
import { modelSwitches } from '../../Models/modelSwitches';
import { keysOf } from '../../Utils/keysOf';
import { forceDebugMode, logDebug, logDebugError } from '../../Utils/log';
import { getDataWithKey, removeDataFromKey, setDataWithKey } from '../../Utils/storage';

/** The storage key of each switch, which is also its label in the menu. */
export const debugFlagTitles = {
  useTestUpdate: 'テスト用アップデートファイルを使用する',
  useFileFwUpdate: 'ローカルファイルを使用してFWアップデートする',
  useFwDevUpdate: 'FW開発者専用アップデートファイルを使用する',
  useAppDevUpdate: 'アプリ開発者専用アップデートファイルを使用する',
  enableFwDowngrade: 'FWのダウングレードを有効にする',
  enableLimitedFeatures: '開発者用の製品機能を有効化する',
  enableGfpsColorSetting: 'GFPSカラー設定を表示する',
  enableNotificationTest: '通知テスト画面を有効にする',
  enableAllSoundscape: 'サウンドスケープ全楽曲を表示する',
  enableUpdateForAllModel: 'Enable FW update for all model',
  enableFwuStressTest: 'Enable FW update stress test',
  connectionDelayMode: 'Connection delay mode',
  detectionFailureMode: 'Detection failure mode',
  connectionFailureMode: 'Connection failure mode',
  enableDebugLog: 'Enable debug log',
  fwUpdateCaptureMode: 'Fw update capture mode',
  skipSlaveUpdate: 'Skip slave fw update',
  useMockDevice: 'Use mock device',
  receiveTestNotification: 'Receive Test Notification',
  ignoreInAppReviewCallingLocked: 'Ignore InAppReview calling lock',
  e2eTestMode: 'E2E Test Mode',
} as const;
export type DebugFlag = keyof typeof debugFlagTitles;

const UNLOCKED = 'isActiveDebugSetting';

/** A failed read counts as off, and only the exact text "on" as on. */
export const getDebugSettingBoolean = async (title: string): Promise<boolean> =>
  (await getDataWithKey(title).catch(() => null)) === 'on';

export const setDebugSettingBoolean = (title: string, on: boolean): Promise<void> =>
  setDataWithKey(on ? 'on' : 'off', title).catch(logDebugError);

// Switches that are asked while screens draw are held in memory

const store = getDefaultStore();
const SwitchedOn = atom<readonly DebugFlag[]>([]);
const heldFlag = (flag: DebugFlag) => () => store.get(SwitchedOn).includes(flag);

/** For cells that are derived from it, and would not notice a change otherwise. */
export const FwUpdateCaptureModeState = atom((get) =>
  get(SwitchedOn).includes('fwUpdateCaptureMode'),
);

export const isActiveFileFwUpdate = heldFlag('useFileFwUpdate');
export const isEnabledGfpsColorSetting = heldFlag('enableGfpsColorSetting');
export const isEnabledNotificationTest = heldFlag('enableNotificationTest');
export const isEnabledAllSoundscape = heldFlag('enableAllSoundscape');
export const isEnabledFwuStressTest = heldFlag('enableFwuStressTest');
export const isEnabledConnectionDelayMode = heldFlag('connectionDelayMode');
export const isEnabledDetectionFailureMode = heldFlag('detectionFailureMode');
export const isEnabledConnectionFailureMode = heldFlag('connectionFailureMode');
export const isFwUpdateCaptureMode = heldFlag('fwUpdateCaptureMode');
export const forceToUseMock = heldFlag('useMockDevice');
export const isEnabledLimitedFeatures = () => modelSwitches.limitedFeatures;

/** Acts at once, and stores the switch under its title without waiting. */
export type DebugSetter = (title: string, on: boolean) => void;

const setter =
  (act: (on: boolean, title: string) => void): DebugSetter =>
  (title, on) => {
    act(on, title);
    void setDebugSettingBoolean(title, on);
  };
const holding = (flag: DebugFlag) =>
  setter((on) => {
    const others = store.get(SwitchedOn).filter((other) => other !== flag);
    store.set(SwitchedOn, on ? [...others, flag] : others);
  });

export const setIsActiveFileFwUpdate = holding('useFileFwUpdate');
export const setEnabledGfpsColorSetting = holding('enableGfpsColorSetting');
export const setIsEnabledNotificationTest = holding('enableNotificationTest');
export const setIsEnabledAllSoundscape = holding('enableAllSoundscape');
export const setIsEnabledFwuStressTest = holding('enableFwuStressTest');
export const setConnectionDelayMode = holding('connectionDelayMode');
export const setDetectionFailureMode = holding('detectionFailureMode');
export const setConnectionFailureMode = holding('connectionFailureMode');
export const setIsFwUpdateCaptureMode = holding('fwUpdateCaptureMode');
export const setForceToUseMock = holding('useMockDevice');
export const setIsEnabledLimitedFeatures = setter((on) => {
  modelSwitches.limitedFeatures = on;
});
export const setIsEnabledDebugLog = setter(forceDebugMode);

/** What the switches for trial firmware add to the name that the firmware server is asked for. */
const UPDATE_SUFFIXES: readonly [DebugFlag, string][] = [
  ['useTestUpdate', '-test'],
  ['useFwDevUpdate', '-fwdev'],
  ['useAppDevUpdate', '-appdev'],
];

let fwUpdateDataSuffix = '';
export const getFwUpdateDataSuffix = () => fwUpdateDataSuffix;

/** Until the next start, the parts stand in the order in which they were switched on. */
export const setFwUpdateDataSuffix = setter((on, title) => {
  const [, part = ''] = UPDATE_SUFFIXES.find(([flag]) => debugFlagTitles[flag] === title) ?? [];
  fwUpdateDataSuffix = on ? fwUpdateDataSuffix + part : fwUpdateDataSuffix.replace(part, '');
  logDebug(`fwUpdateDataSuffix=${fwUpdateDataSuffix}`);
});

// The unlock of the hidden menu: taps on the firmware version first, then on the side menu's logo

/** Exactly this many. */
const FIRMWARE_ROW_TAPS = 7;
/** More than this many. */
const LOGO_TAPS = 6;

let isUnlocked = false;
let debugCounter1 = 0;
let debugCounter2 = 0;

/** The hidden menu has been unlocked, in this run or an earlier one. */
export const checkActiveDebugSettings = () => isUnlocked;

const logCounters = () => logDebug(`debugCounter1=${debugCounter1} debugCounter2=${debugCounter2}`);

export function resetDebugCounter(): void {
  debugCounter1 = 0;
  debugCounter2 = 0;
}

/** A tap on the firmware version. */
export function incrementDebugCounter1(): void {
  debugCounter1++;
  logCounters();
}

/** A tap on the logo. */
export function incrementDebugCounter2(): void {
  debugCounter2++;
  logCounters();
  if (debugCounter1 !== FIRMWARE_ROW_TAPS || debugCounter2 <= LOGO_TAPS) return;
  resetDebugCounter();
  isUnlocked = true;
  setDataWithKey('1', UNLOCKED).catch(logDebugError);
}

/** Locks the menu. The switches stay as they are, and go on acting. */
export function inactiveDebugSetting(): void {
  isUnlocked = false;
  removeDataFromKey(UNLOCKED).catch(logDebugError);
}

async function initIsActiveDebugSettings(): Promise<void> {
  const marker = await getDataWithKey(UNLOCKED).catch(() => null);
  if (marker !== null) isUnlocked = true;
}

// The others are read from storage at each question

const storedFlag = (flag: DebugFlag) => () => getDebugSettingBoolean(debugFlagTitles[flag]);

export const enableUpdateForAllModel = storedFlag('enableUpdateForAllModel');
export const isEnabledSkipSlaveUpdate = storedFlag('skipSlaveUpdate');
export const ignoreInAppReviewCallingLocked = storedFlag('ignoreInAppReviewCallingLocked');
export const e2eTestMode = storedFlag('e2eTestMode');

/** The stress test updates to the same version again and again. */
export async function enableFwDowngrade(): Promise<boolean> {
  logDebug('isEnabledFwuStressTest', isEnabledFwuStressTest());
  return isEnabledFwuStressTest() || storedFlag('enableFwDowngrade')();
}

/** Also has the log follow what it reads. */
async function isEnabledDebugLog(): Promise<boolean> {
  const on = await storedFlag('enableDebugLog')();
  forceDebugMode(on);
  return on;
}

/** Runs before the other stores load, so that their log lines are written. Never fails. */
export async function init(): Promise<void> {
  await initIsActiveDebugSettings();
  await isEnabledDebugLog();

  const flags = keysOf(debugFlagTitles);
  const states = await Promise.all(flags.map((flag) => storedFlag(flag)()));
  const switchedOn = flags.filter((_, i) => states[i]);
  store.set(SwitchedOn, switchedOn);

  modelSwitches.limitedFeatures = switchedOn.includes('enableLimitedFeatures');
  fwUpdateDataSuffix = UPDATE_SUFFIXES.filter(([flag]) => switchedOn.includes(flag))
    .map(([, part]) => part)
    .join('');
}
