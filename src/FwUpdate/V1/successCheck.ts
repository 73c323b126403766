/** Remembers an update that has begun, so that one whose end the app missed is confirmed later. */

import { messages } from '../../Localization/messages';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import { alertOf, tell } from '../../Logics/Alerts/askToChoose';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { FirmwareVersionFunc } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { logDebugError } from '../../Utils/log';
import { getDataWithKey, removeDataFromKey, setDataWithKey } from '../../Utils/storage';

const KEY = 'UpdateSuccessCheck';

// A failing storage must not end a run whose transfer is under way.

export const storeSuccessCheck = ({ deviceId }: NkDevice, version: string) =>
  setDataWithKey(`${version},${deviceId}`, KEY).catch(logDebugError);

export const removeSuccessCheck = () => removeDataFromKey(KEY).catch(logDebugError);

export async function showSuccess(): Promise<void> {
  // An update may end while Android has taken the screens, and is confirmed once there are new ones.
  if (!AppScreen.modalDialogView) return;
  const { title, message } = alertOf(messages.ME_028);
  tell(title, message);
  await removeSuccessCheck();
}

/** By the last update, whose end the app may have missed. */
export async function isUpdated({ deviceId }: NkDevice): Promise<boolean> {
  const [version = '', id] = (await getDataWithKey(KEY))?.split(',') ?? [];
  return id === deviceId && FirmwareVersionFunc.getRefPrimary() === Number.parseInt(version, 16);
}
