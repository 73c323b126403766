/** Alerts that lead to the system settings, where alone a permission refused for good can be given. */

import { messages } from '../../Localization/messages';
import { nativeModule } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { isAndroid, isIOS, openIosAppSetting } from '../../Utils/Platform';
import { askOnce } from '../Alerts/Alerts';
import { alertOf } from '../Alerts/askToChoose';

export function openAndroidAppSetting(): void {
  if (!isAndroid()) throw new Error('this function is only for android');
  nativeModule('PermissionsModule').openAppPermissionsSetting();
}

function openAppSetting(): void {
  if (isIOS()) openIosAppSetting().catch(logDebugError);
  else openAndroidAppSetting();
}

/** Once at a time, however often it is asked for. Nobody waits for the choice: screens check the permission again when the app comes back. */
export function showPermissionAlert(text: string, onSettings: () => void): void {
  const { title, message } = alertOf(text);
  askOnce(text, title, message, [
    { text: messages.BU_12, onPress: onSettings },
    { text: messages.BU_23, style: 'default' },
  ]);
}

export const showGuideToSetLocation = () => showPermissionAlert(messages.ME_022, openAppSetting);
export const showGuideToSetCamera = () =>
  showPermissionAlert(messages.CAMERA_PERMISSION_ALERT, openAppSetting);
export const showGuideToSetMicrophone = () =>
  showPermissionAlert(messages.REC_PERMISSION_ALERT, openAppSetting);
