import { getDefaultStore } from 'jotai';
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { getDataWithKey, removeDataFromKey, setDataWithKey } from '../../Utils/storage';
import {
  isAuthorizedLocationAlways,
  isAuthorizedLocationPermissionForLocator,
} from '../Permissions/Permissions';
import {
  defaultSettings,
  type ProductLocatorSetting,
  ProductLocatorSettingState,
} from './ProductLocatorSettingState';

const KEY = 'ProductLocatorSettings';
/** Where earlier versions kept the switch: any text but the empty one means on. */
const LEGACY_KEY = 'ProductLocator';

const store = getDefaultStore();

/** What the user chose. It waits here while the permission is missing. */
let choice = defaultSettings;
let authorized = false;
let authorizedAlways = false;
let loading: Promise<void> | undefined;

export const getSetting = () => store.get(ProductLocatorSettingState);

/** Returns the function that ends the subscription. */
export const subscribeSetting = (callback: () => void): (() => void) =>
  store.sub(ProductLocatorSettingState, callback);

function setSetting(setting: ProductLocatorSetting): void {
  const text = JSON.stringify(setting);
  if (text === JSON.stringify(getSetting())) return;
  logDebug(`ProductLocatorSetting: set ${text}`);
  store.set(ProductLocatorSettingState, setting);
}

/** The choice is read after the questions to the phone: the user may have changed it meanwhile. */
async function setSettingWithAuthorization(): Promise<void> {
  const isAllowed = await isAuthorizedLocationPermissionForLocator();
  authorizedAlways = isIOS() ? await isAuthorizedLocationAlways() : isAllowed;
  authorized = isAllowed;
  setSetting({ ...choice, isEnabled: choice.isEnabled && authorized });
}

export async function saveSetting(changes: Partial<ProductLocatorSetting>): Promise<void> {
  const next = { ...choice, ...changes };
  await setDataWithKey(JSON.stringify(next), KEY);
  choice = next;
  await setSettingWithAuthorization();
}

async function migrateProductLocatorSetting(): Promise<void> {
  const legacy = await getDataWithKey(LEGACY_KEY);
  if (legacy === null) return;
  await saveSetting({ isEnabled: legacy !== '' });
  removeDataFromKey(LEGACY_KEY).catch(logDebugError);
}

/** A damaged record counts as absent, or the app would fail on it at every start. */
async function readChoice(): Promise<ProductLocatorSetting> {
  try {
    const stored: unknown = JSON.parse((await getDataWithKey(KEY)) ?? '{}');
    return { ...defaultSettings, ...(stored as Partial<ProductLocatorSetting> | null) };
  } catch (error) {
    logDebugError(error);
    return defaultSettings;
  }
}

async function load(): Promise<void> {
  // The permission is given and taken away in the system settings, so each return may find it changed.
  phone().app.addListener((state) => {
    if (state === 'active') setSettingWithAuthorization().catch(logDebugError);
  });
  await migrateProductLocatorSetting();
  choice = await readChoice();
  await setSettingWithAuthorization();
}

/** Reads once; whoever calls later waits for the same reading. */
export function loadSetting(): Promise<void> {
  loading ??= load();
  return loading;
}

export const isChosen = () => choice.isEnabled;
export const isAuthorized = () => authorized;
export const isAuthorizedAlwaysIos = () => authorizedAlways;
