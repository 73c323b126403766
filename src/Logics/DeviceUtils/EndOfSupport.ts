import { isSupportEnded, lastDayOfSupport } from '../../Models/endOfSupport';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';

export interface EosDateInfo {
  /** Year, month and day, joined by hyphens. */
  endOfSupportDate: string;
  isExceeded: boolean;
  needAnnounce: boolean;
}

/** Null for a model without an announced end. */
export function getEosDateInfo(modelName: string | undefined): EosDateInfo | null {
  const endOfSupportDate = modelName && lastDayOfSupport(modelName);
  if (!endOfSupportDate) return null;
  const isExceeded = isSupportEnded(modelName);
  const dismissed = getDeviceAppSetting('checkedEosd');
  return {
    endOfSupportDate,
    isExceeded,
    needAnnounce: !(isExceeded ? dismissed?.postAnnounce : dismissed?.preAnnounce),
  };
}

/** The user wants no further announcement; the one after the end still comes if this was before. */
export const saveDialogCheckValue = (isExceeded: boolean): Promise<void> =>
  saveDeviceAppSetting('checkedEosd', isExceeded ? { postAnnounce: true } : { preAnnounce: true });
