/** DENIED 0, AUTHORIZED 1, PROVISIONAL 2; -1 while the user was not asked. */
export type NotificationStatus = -1 | 0 | 1 | 2;

export interface NotificationChannel {
  id: string;
  name: string;
  description?: string;
  importance: 'none' | 'min' | 'low' | 'default' | 'high';
  sound?: boolean;
  vibration?: boolean;
  /** Milliseconds: silence, vibration, and so on in turn. */
  vibrationPattern?: number[];
  lights?: boolean;
  badge?: boolean;
  /** What the lock screen shows of it. */
  visibility?: 'public' | 'secret';
}

/** A press on it opens the app. */
export interface LocalNotification {
  id: string;
  body: string;
  /** Android. */
  channelId?: string;
  /** Android stacks notices without a group as it sees fit. */
  group?: string;
  /** iOS; on Android the channel decides. */
  sound?: boolean;
}

export interface Notifications {
  getStatus(): Promise<NotificationStatus>;
  requestPermission(): Promise<NotificationStatus>;
  /** Android; creating a channel that exists renames it. Does nothing on iOS. */
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Always false on iOS. */
  hasChannel(id: string): Promise<boolean>;
  deleteChannel(id: string): Promise<void>;
  /** A notification with an id that is still shown replaces it. */
  show(notification: LocalNotification): Promise<void>;
  cancel(id: string): Promise<void>;
}
