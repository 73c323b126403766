import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { phone } from '../../Native/phone';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { NotificationSetting } from './NotificationSetting';

const CONNECTION_ID = 'jp.co.norvek.quellin:connection';
const DISCONNECTION_ID = 'jp.co.norvek.quellin:disconnection';
const FAILURE_ID = 'jp.co.norvek.quellin:connection_failure';

const SHOWN_FOR_MS = 20000;

let expiry: number | undefined;

/** Other notices of the app stay. */
async function clear(): Promise<void> {
  BackgroundTimer.clearTimeout(expiry);
  expiry = undefined;
  const { cancel } = phone().notifications;
  await Promise.all([CONNECTION_ID, DISCONNECTION_ID, FAILURE_ID].map(cancel));
}

/** There is one connection notice at a time. */
async function notify(id: string, body: string): Promise<void> {
  await clear();
  const channelId = NotificationSetting.CHANNEL_ID.DISCONNECTION;
  phone()
    .notifications.show({ id, body, ...(isAndroid() && { channelId, group: 'connection' }) })
    .catch(logDebugError);
}

async function notifyForAWhile(id: string, body: string): Promise<void> {
  await notify(id, body);
  if (!isAndroid()) return;
  expiry = BackgroundTimer.setTimeout(() => {
    phone().notifications.cancel(id).catch(logDebugError);
  }, SHOWN_FOR_MS);
}

/** What the user is told of the connection while no screen is in front. */
export const ConnectionNotification = {
  CONNECTION_ID,
  DISCONNECTION_ID,
  FAILURE_ID,

  notifyConnection: (deviceName: string): Promise<void> =>
    notifyForAWhile(CONNECTION_ID, withName(messages.CONNECTION_NOTIFY_1, deviceName)),

  notifyDisconnection: (deviceName: string): Promise<void> =>
    notifyForAWhile(DISCONNECTION_ID, withName(messages.CONNECTION_NOTIFY_3, deviceName)),

  /** Stays until the app is opened. */
  async notifyConnectionFailure(deviceName: string): Promise<void> {
    logDebug('notifyConnectionFailure');
    await notify(FAILURE_ID, withName(messages.CONNECTION_NOTIFY_4, deviceName));
  },

  clear,
};
