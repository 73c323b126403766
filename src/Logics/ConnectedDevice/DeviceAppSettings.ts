import type { EqParameter } from '../../Models/EqParameter';
import type { EqMode } from '../../Models/Equalizer';
import type { DeviceFunctionType } from '../../Models/HomeFunctions';
import { isRecord } from '../../Utils/Converters';
import { latestRun } from '../../Utils/latestRun';
import { logDebug, logDebugError } from '../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../Utils/storage';

/** What the app itself remembers for one device. */
export interface DeviceAppSettings {
  onboardingCompletion: { settingName: string; isShown: boolean; doneUserSetting: boolean }[];
  /** Left by older releases, which had one key per guide. Only its presence counts. */
  voiceAssistantGuide: unknown;
  personalizeGuide: unknown;
  rudi360raGuide: unknown;
  multipointGuide: unknown;
  misplaceAlertGuide: unknown;

  eqV2Mode: EqMode;
  /** The user's equalizer, for as long as the device holds the flat curve of a bypass. */
  bypassedEq: { bank: number; parameters: EqParameter };
  /** What the user has last put into a device that tells it less exactly. */
  savedEq: EqParameter;
  easyEqPreset: { presetId: number; parameterId: number }[];
  lastNcPreset: number;
  lastHtLevel: number;
  /** The text "true". */
  optimizedPrepareSkip: string;

  lun6KeyAssignMode: { mode: number; needFirstGuide: boolean };
  alexaDoneFirstStep: boolean;
  gaaDoneFirstStep: boolean;

  /** `time` in seconds. */
  budsTimerData: { timerId: string; labelName: string; time: number; sound: number }[];
  recentTimerId: string;
  recentSelectSoundTrackId: string;
  /** JSON texts, for when the service cannot be reached. */
  soundscapeJsonInfo: string;
  soundscapeDownloadInfo: string;

  misplaceAlert: boolean;
  misplaceAlertOptions: { primaryRssiCorrectionValue: number };
  iOsBleDeviceUuidCaches: string[];

  homeSettingCardOpenState: { function: DeviceFunctionType; isOpen: boolean }[];
  homeSettingCardEnabledState: { function: DeviceFunctionType; isEnabled: boolean }[];

  checkedEosd: { preAnnounce?: true; postAnnounce?: true };
  checkedUpdateDetailsVersion: string;
  checkedLeaDescription: boolean;
  secondaryFwVersionForUpdate: number;
  /** Hexadecimal. */
  cub2GfpsModelId: string;
  lastDeviceName: string;
  callingTest: boolean;
}

type PlainKey = {
  [K in keyof DeviceAppSettings]: DeviceAppSettings[K] extends string | number | boolean
    ? K
    : never;
}[keyof DeviceAppSettings];

/** A stored value of another type counts as absent: a device must not be sent a text as its level. */
const plainTypes: Record<PlainKey, 'string' | 'number' | 'boolean'> = {
  eqV2Mode: 'string',
  lastNcPreset: 'number',
  lastHtLevel: 'number',
  optimizedPrepareSkip: 'string',
  alexaDoneFirstStep: 'boolean',
  gaaDoneFirstStep: 'boolean',
  recentTimerId: 'string',
  recentSelectSoundTrackId: 'string',
  soundscapeJsonInfo: 'string',
  soundscapeDownloadInfo: 'string',
  misplaceAlert: 'boolean',
  checkedUpdateDetailsVersion: 'string',
  checkedLeaDescription: 'boolean',
  secondaryFwVersionForUpdate: 'number',
  cub2GfpsModelId: 'string',
  lastDeviceName: 'string',
  callingTest: 'boolean',
};

const isUsable = ([key, value]: [string, unknown]) =>
  !Object.hasOwn(plainTypes, key) || typeof value === plainTypes[key as PlainKey];

const storageKey = (deviceId: string) => `DEVICE_APP_SETTINGS_${deviceId}`;

let currentDeviceId = '';
let settings: Partial<DeviceAppSettings> = {};
const loads = latestRun();

/** A damaged record counts as absent: otherwise the device could never be synchronised again. */
function parse(stored: string): Partial<DeviceAppSettings> {
  try {
    const value: unknown = JSON.parse(stored);
    if (isRecord(value)) return Object.fromEntries(Object.entries(value).filter(isUsable));
    logDebugError(`loadDeviceAppSettings: no record: ${stored}`);
  } catch (error) {
    logDebugError(error);
  }
  return {};
}

/** Makes a device's settings the current ones; of loads that overlap, the one requested last wins. */
export async function loadDeviceAppSettings(deviceId: string): Promise<void> {
  const isLatest = loads.begin();
  const stored = await getDataWithKey(storageKey(deviceId));
  if (!isLatest()) return;
  currentDeviceId = deviceId;
  settings = stored === null ? {} : parse(stored);
  if (stored !== null) logDebug('loadDeviceAppSettings', stored);
}

/** Lists and records are the held ones: copy before you change them. */
export const getDeviceAppSetting = <K extends keyof DeviceAppSettings>(
  key: K,
): DeviceAppSettings[K] | undefined => settings[key];

type ListKey = {
  [K in keyof DeviceAppSettings]: DeviceAppSettings[K] extends object[] ? K : never;
}[keyof DeviceAppSettings];

/** A list of records. A stored value that is no list counts as absent, as does an entry that is no record. */
export function getDeviceAppList<K extends ListKey>(key: K): DeviceAppSettings[K] | undefined {
  const list: unknown = settings[key];
  if (!Array.isArray(list)) return undefined;
  return list.filter((entry) => typeof entry === 'object' && entry !== null);
}

/** In force at once; completes when it is stored. Undefined removes it. */
export async function saveDeviceAppSetting<K extends keyof DeviceAppSettings>(
  key: K,
  value: DeviceAppSettings[K] | undefined,
): Promise<void> {
  settings[key] = value;
  await setDataWithKey(JSON.stringify(settings), storageKey(currentDeviceId));
}
