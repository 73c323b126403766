import { messages } from '../../Localization/messages';
import { API_BLUETOOTH_PERMISSIONS } from '../../Logics/Permissions/names';
import { phone } from '../../Native/phone';
import { isIOS } from '../../Utils/Platform';

/** Shows the texts of an older Android on any phone, for pictures of the screens. */
export const OLD_ANDROID = 'BluetoothPermissionOldAndroid';

/** Android lets the app use Bluetooth by way of its permission for the location. */
export const needsLocation = (testParam?: string): boolean =>
  !isIOS() && (phone().osVersion < API_BLUETOOTH_PERMISSIONS || testParam === OLD_ANDROID);

export function bluetoothPermissionMessage(testParam?: string): string {
  if (isIOS()) return messages.ME_239;
  return needsLocation(testParam) ? messages.ME_018_02 : messages.BLUETOOTH_PERMISSION_ALERT;
}
