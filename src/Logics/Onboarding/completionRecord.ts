/** What the user of a device has been shown, and has set. */
import { logDebugError } from '../../Utils/log';
import { getDeviceAppList, saveDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';

const KEY = 'onboardingCompletion';

export interface OnboardingCompletionItem {
  settingName: string;
  isShown: boolean;
  doneUserSetting: boolean;
}

export const readRecord = (): OnboardingCompletionItem[] | undefined => getDeviceAppList(KEY);

export function writeRecord(items: OnboardingCompletionItem[]): void {
  saveDeviceAppSetting(KEY, items).catch(logDebugError);
}

/** Without a name, every item. */
export function mark(flag: 'isShown' | 'doneUserSetting', settingName?: string): void {
  const items = readRecord();
  if (!items?.length) return;
  const isMeant = (item: OnboardingCompletionItem) =>
    settingName === undefined || item.settingName === settingName;
  writeRecord(items.map((item) => (isMeant(item) ? { ...item, [flag]: true } : item)));
}
