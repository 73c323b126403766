import type { Subscription } from '../Subscription';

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

export interface LocalNotification {
  id: string;
  title?: string;
  body: string;
  channelId?: string;
  sound?: boolean;
  ongoing?: boolean;
  data?: Record<string, string>;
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
  onPress(listener: (notification: LocalNotification) => void): Subscription;
}
