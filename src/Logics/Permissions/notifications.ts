import type { NotificationStatus } from '../../Native/facilities/Notifications';
import { nativeModule, phone } from '../../Native/phone';
import { isIOS } from '../../Utils/Platform';
import { AndroidPermission } from './names';

const NOT_DETERMINED: NotificationStatus = -1;
const AUTHORIZED: NotificationStatus = 1;

export const requestNotificationsPermission = async (): Promise<boolean> =>
  (await phone().notifications.requestPermission()) >= AUTHORIZED;

export const isAuthorizedNotifications = async (): Promise<boolean> =>
  (await phone().notifications.getStatus()) >= AUTHORIZED;

/**
 * Android explains itself after a first refusal; then the app keeps from asking of its own accord.
 * @kept At present the app asks only at a tap.
 */
export async function shouldRequestNotificationPermission(): Promise<boolean> {
  if (isIOS()) return (await phone().notifications.getStatus()) === NOT_DETERMINED;
  const permissions = nativeModule('PermissionsModule');
  return !(await permissions.shouldShowAndroidPermissionDialog(AndroidPermission.notifications));
}
