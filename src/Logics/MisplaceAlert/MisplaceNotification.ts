import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { NotificationSetting } from '../BackgroundConnection/NotificationSetting';

const PRIMARY_ID = 'jp.co.norvek.quellin:misplace.primary';
const SECONDARY_ID = 'jp.co.norvek.quellin:misplace.secondary';

function notify(id: string, group: string, body: string): void {
  // On Android the channel decides how a notice sounds.
  const manner = isAndroid()
    ? { channelId: NotificationSetting.CHANNEL_ID.MISPLACE, group }
    : { sound: true };
  phone()
    .notifications.show({ id, body, ...manner })
    .catch(logDebugError);
}

const clear = (id: string) => void phone().notifications.cancel(id).catch(logDebugError);

export const MisplaceNotification = {
  notifyPrimary: (name: string) =>
    notify(PRIMARY_ID, 'misplace.primary', withName(messages.MISPLACE_NOTIFY_1, name)),
  notifySecondary: (name: string) =>
    notify(SECONDARY_ID, 'misplace.secondary', withName(messages.MISPLACE_NOTIFY_2, name)),
  clearPrimary: () => clear(PRIMARY_ID),
  clearSecondary: () => clear(SECONDARY_ID),
};
