/** Remembers an update that has begun, so that one whose end the app missed is confirmed later. */
import { messages } from '../../Localization/messages';
import { FirmwareVersionFunc } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import type { NkDevice } from '../../Models/NkDevice';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { getDataWithKey, removeDataFromKey, setDataWithKey } from '../../Utils/storage';

const KEY = 'UpdateSuccessCheck';

// A failing storage must not end a run whose transfer is under way.

export const storeSuccessCheck = ({ deviceId }: NkDevice, version: string) =>
  setDataWithKey(`${version},${deviceId}`, KEY).catch(logDebugError);

export const removeSuccessCheck = () => removeDataFromKey(KEY).catch(logDebugError);

export async function showSuccess(): Promise<void> {
  const [title, message] = isIOS() ? [messages.ME_028, ''] : ['', messages.ME_028];
  phone().alerts.alert(title, message, [{ text: messages.BU_23 }], { cancelable: false });
  await removeSuccessCheck();
}

export async function showUpdateSuccessIfNeed({ deviceId }: NkDevice): Promise<void> {
  const [version = '', id] = (await getDataWithKey(KEY))?.split(',') ?? [];
  const isThere = FirmwareVersionFunc.getRefPrimary() === Number.parseInt(version, 16);
  if (id === deviceId && isThere) await showSuccess();
}
