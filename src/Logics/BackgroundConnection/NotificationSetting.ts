import { messages } from '../../Localization/messages';
import type { NotificationChannel } from '../../Native/facilities/Notifications';
import { phone } from '../../Native/phone';
import { isAndroid } from '../../Utils/Platform';

const CHANNEL_ID = {
  MISPLACE: 'norvek-misplace',
  DISCONNECTION: 'norvek-connection',
  FOREGROUND_SERVICE: 'norvek-foregroundservice',
} as const;

/** Of the first releases. */
const OLD_CHANNEL_ID = 'quellin';

/** Android lists the channels by name, in the language that the app has at that time. */
const channels: Record<keyof typeof CHANNEL_ID, () => NotificationChannel> = {
  MISPLACE: () => ({
    id: CHANNEL_ID.MISPLACE,
    name: messages.MISPLACE_ALERT,
    importance: 'high',
    vibration: true,
    vibrationPattern: [100, 500],
    visibility: 'public',
  }),
  DISCONNECTION: () => ({
    id: CHANNEL_ID.DISCONNECTION,
    name: messages.NOTIFY_SETTING_CHANNEL_1,
    importance: 'high',
    vibration: false,
    lights: false,
    visibility: 'public',
  }),
  FOREGROUND_SERVICE: () => ({
    id: CHANNEL_ID.FOREGROUND_SERVICE,
    name: messages.NOTIFY_SETTING_CHANNEL_2,
    importance: 'low',
    vibration: false,
    badge: false,
    lights: false,
    visibility: 'secret',
  }),
};

async function create(channel: keyof typeof CHANNEL_ID): Promise<void> {
  if (isAndroid()) await phone().notifications.createChannel(channels[channel]());
}

/** The other channels come with the features that need them. */
async function rename(channel: keyof typeof CHANNEL_ID): Promise<void> {
  if (await phone().notifications.hasChannel(CHANNEL_ID[channel])) await create(channel);
}

export const NotificationSetting = {
  CHANNEL_ID,

  async createOrUpdateAllChannels(): Promise<void> {
    if (!isAndroid()) return;
    const { hasChannel, deleteChannel } = phone().notifications;
    if (await hasChannel(OLD_CHANNEL_ID)) await deleteChannel(OLD_CHANNEL_ID);
    await create('FOREGROUND_SERVICE');
    await rename('MISPLACE');
    await rename('DISCONNECTION');
  },

  createMisplaceAlertChannel: () => create('MISPLACE'),
  createDisconnectionChannel: () => create('DISCONNECTION'),
};
