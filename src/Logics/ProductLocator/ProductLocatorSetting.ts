import { getDefaultStore } from 'jotai';
import { phone } from '../../Native/phone';
import { isRecord } from '../../Utils/Converters';
import { logDebug, logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { readStoredJson } from '../../Utils/readStoredJson';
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

/** What the user chose, once that could be read. It waits here while the permission is missing. */
let choice: ProductLocatorSetting | undefined;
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

/** The choice is taken after the questions to the phone: the user may have changed it meanwhile. */
async function setSettingWithAuthorization(): Promise<void> {
  const isAllowed = await isAuthorizedLocationPermissionForLocator();
  authorizedAlways = isIOS() ? await isAuthorizedLocationAlways() : isAllowed;
  authorized = isAllowed;
  if (!choice) await readChoice();
  if (choice) setSetting({ ...choice, isEnabled: choice.isEnabled && authorized });
}

export async function saveSetting(changes: Partial<ProductLocatorSetting>): Promise<void> {
  const next = { ...defaultSettings, ...choice, ...changes };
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

const isSetting = (value: unknown): value is ProductLocatorSetting => isRecord(value);

/** When the phone's storage fails, the next return to the app tries again. */
async function readChoice(): Promise<void> {
  await migrateProductLocatorSetting();
  const stored = await readStoredJson(KEY, isSetting);
  // The user may have been quicker.
  choice ??= { ...defaultSettings, ...stored };
}

async function load(): Promise<void> {
  // The permission is given and taken away in the system settings, so each return may find it changed.
  phone().app.addListener((state) => {
    if (state === 'active') setSettingWithAuthorization().catch(logDebugError);
  });
  await setSettingWithAuthorization();
}

/** Reads once; whoever calls later waits for the same reading. */
export function loadSetting(): Promise<void> {
  loading ??= load();
  return loading;
}

/** Chosen, as far as is known, but without its permission. What else follows the locator should wait too. */
export const isWaiting = () => !getSetting().isEnabled && choice?.isEnabled !== false;
export const isAuthorized = () => authorized;
export const isAuthorizedAlwaysIos = () => authorizedAlways;
