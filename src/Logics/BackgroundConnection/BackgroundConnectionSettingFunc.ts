import { getDefaultStore } from 'jotai';
import { logDebug, logDebugError } from '../../Utils/log';
import { readStoredJson } from '../../Utils/readStoredJson';
import { setDataWithKey } from '../../Utils/storage';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { BackgroundConnectionSettingState } from './BackgroundConnectionSettingState';
import { NotificationSetting } from './NotificationSetting';

interface BackgroundConnectionSetting {
  isEnabled: boolean;
}

const KEY = 'BackgroundConnectionSetting';
const store = getDefaultStore();

const isSetting = (value: unknown): value is BackgroundConnectionSetting =>
  typeof value === 'object' &&
  value !== null &&
  typeof (value as Partial<BackgroundConnectionSetting>).isEnabled === 'boolean';

/** In force at once; completes when it is stored. */
async function set(changes: Partial<BackgroundConnectionSetting>): Promise<void> {
  logDebug('BackgroundConnectionSettingFunc: set ', changes);
  const setting = { ...store.get(BackgroundConnectionSettingState), ...changes };
  store.set(BackgroundConnectionSettingState, setting);
  if (setting.isEnabled) NotificationSetting.createDisconnectionChannel().catch(logDebugError);
  await setDataWithKey(JSON.stringify(setting), KEY);
}

function follow(isEnabled: boolean): void {
  // Off for want of the locator's permission is nobody's choice: stored, it would outlast that want.
  if (ProductLocatorFunc.isWaiting()) store.set(BackgroundConnectionSettingState, { isEnabled });
  else set({ isEnabled }).catch(logDebugError);
}

let didInit = false;

/** The locator records where each bud was last seen, for which the connection has to stay. */
async function init(): Promise<void> {
  if (didInit) return;
  didInit = true;
  logDebug('BackgroundConnectionSettingFunc: load');
  const { isEnabled, subscribeSetting } = ProductLocatorFunc;
  subscribeSetting(() => follow(isEnabled()));
  const stored = await readStoredJson(KEY, isSetting);
  if (stored) follow(stored.isEnabled && isEnabled());
  else if (isEnabled()) follow(true);
}

function get(): BackgroundConnectionSetting {
  const setting = store.get(BackgroundConnectionSettingState);
  logDebug('BackgroundConnectionSettingFunc: get ', setting);
  return setting;
}

export const BackgroundConnectionSettingFunc = {
  init,
  get,
  set,
  /** Returns the function that ends the subscription. */
  subscribe: (callback: () => void) =>
    store.sub(BackgroundConnectionSettingState, () => callback()),
};
