/**
 * The port: everything that the app asks of the phone it runs on. On a phone the entry installs the
 * phone's own modules, in a browser and in Node the simulated phone; nothing else knows the difference.
 */

import type { ComponentType } from 'react';
import type { Alerts } from './facilities/Alerts';
import type { AnalyticsClient, RemoteConfig } from './facilities/Analytics';
import type { Appearance, AppInfo, AppLifecycle, BackKey } from './facilities/AppLifecycle';
import type { BootSplash } from './facilities/BootSplash';
import type { Camera } from './facilities/Camera';
import type { Files, PickedDocument } from './facilities/Files';
import type { Geolocation } from './facilities/Geolocation';
import type { Locale } from './facilities/Locale';
import type { Maps } from './facilities/Maps';
import type { Network } from './facilities/Network';
import type { Notifications } from './facilities/Notifications';
import type { Permissions } from './facilities/Permissions';
import type { Pictures, SharedFile } from './facilities/Pictures';
import type { Recorder } from './facilities/Recorder';
import type { TextStorage } from './facilities/TextStorage';
import type { Timers } from './facilities/Timers';
import type { PhoneWindow } from './facilities/Window';
import type { NativeEventsOf, NativeModules } from './modules';
import type { Subscription } from './Subscription';

export interface Phone {
  readonly os: 'android' | 'ios';
  /** Android: the API level. iOS: the system version, such as 17.4. */
  readonly osVersion: number;
  readonly timers: Timers;
  readonly storage: TextStorage;
  readonly files: Files;
  readonly network: Network;
  readonly recorder: Recorder;
  readonly locale: Locale;
  readonly window: PhoneWindow;
  readonly alerts: Alerts;
  readonly backKey: BackKey;
  readonly bootSplash: BootSplash;
  readonly app: AppLifecycle;
  readonly appInfo: AppInfo;
  readonly appearance: Appearance;
  readonly permissions: Permissions;
  readonly notifications: Notifications;
  readonly geolocation: Geolocation;
  readonly maps: Maps;
  readonly camera: Camera;
  readonly pictures: Pictures;
  readonly analytics: AnalyticsClient;
  readonly remoteConfig: RemoteConfig;
  /** Opens an address in the app that the system chooses for it; rejects when none takes it. */
  openUrl(url: string): Promise<void>;
  canOpenUrl(url: string): Promise<boolean>;
  /** Opens the share sheet for a file and waits until it closes; a cancelled share is no failure. */
  share(file: SharedFile): Promise<void>;
  /** Lets the user choose a file of any type. Null when they cancel; rejects when it cannot be copied. */
  pickDocument(): Promise<PickedDocument | null>;
  /** Android: a short word at the bottom of the screen. iOS has no such thing. */
  toast(text: string): void;
  /** iOS: the tick of a changed selection. Android has `HapticFeedbackModule`. */
  selectionFeedback(): void;
  /** What the port itself lays over the app, such as the loading overlay. */
  readonly Overlay?: ComponentType;
  /** A module that this platform does not have is absent. */
  module<N extends keyof NativeModules>(name: N): NativeModules[N] | undefined;
  /** Events of one native module. A listener never runs inside the call that causes its event. */
  addListener<N extends keyof NativeEventsOf, E extends keyof NativeEventsOf[N] & string>(
    module: N,
    event: E,
    listener: (payload: NativeEventsOf[N][E]) => void,
  ): Subscription;
}

let installed: Phone | undefined;

/** Called once by the entry, before any other module of the app loads. */
export function installPhone(phone: Phone): void {
  installed = phone;
}

export function phone(): Phone {
  if (!installed) throw new Error('No phone installed: the entry must import its phone first');
  return installed;
}

/** A native module that must be there on this platform. */
export function nativeModule<N extends keyof NativeModules>(name: N): NativeModules[N] {
  const module = phone().module(name);
  if (!module) throw new Error(`${name} is missing on this phone`);
  return module;
}

export const nativeEvents = <N extends keyof NativeEventsOf>(module: N) => ({
  addListener: <E extends keyof NativeEventsOf[N] & string>(
    event: E,
    listener: (payload: NativeEventsOf[N][E]) => void,
  ) => phone().addListener(module, event, listener),
});
