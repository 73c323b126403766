import type { Subscription } from '../phone';

export type AppState = 'active' | 'background' | 'inactive';

export interface AppLifecycle {
  readonly state: AppState;
  addListener(listener: (state: AppState) => void): Subscription;
  /** Android: leaves the app, whose process lives on. */
  exit(): void;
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
}
