import type { Subscription } from '../Subscription';

export type AppState = 'active' | 'background' | 'inactive';

/** Android runs it without any screen, also in a process that it starts for that alone. */
export type HeadlessTask = (data?: { bdAddress?: string }) => Promise<void>;

export interface AppLifecycle {
  readonly state: AppState;
  addListener(listener: (state: AppState) => void): Subscription;
  /** Android: leaves the app, whose process lives on. */
  exit(): void;
  /** While the app loads. Does nothing on iOS. */
  registerHeadlessTask(name: string, task: HeadlessTask): void;
}

/** Presses of Android's back key, offered to the newest handler first until one answers true. */
export interface BackKey {
  addHandler(handler: () => boolean): Subscription;
}

export interface Appearance {
  readonly colorScheme: 'light' | 'dark';
  addListener(listener: (scheme: 'light' | 'dark') => void): Subscription;
}

export interface AppInfo {
  readonly version: string;
  readonly buildNumber: string;
  /** The key of the 360 Reality Audio service that the app was built with; empty without one. */
  readonly rudi360raKey: string;
}
