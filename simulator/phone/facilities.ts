/** The facilities of the phone's system: storage, alerts, permissions, notifications and the like. */

import type { AlertButton, AlertOptions } from '../../src/Native/facilities/Alerts';
import type { AnalyticsValue } from '../../src/Native/facilities/Analytics';
import type { AppState, HeadlessTask } from '../../src/Native/facilities/AppLifecycle';
import type { LocaleInfo } from '../../src/Native/facilities/Locale';
import type {
  LocalNotification,
  NotificationChannel,
  NotificationStatus,
} from '../../src/Native/facilities/Notifications';
import type { PermissionStatus } from '../../src/Native/facilities/Permissions';
import type { Phone } from '../../src/Native/phone';
import { appTimers } from './appTimers';
import { createDocuments } from './documents';
import { noFaults } from './faults';
import { createFileSystem, type Disk } from './fileSystem';
import { createInternet } from './internet';
import { listeners } from './listeners';
import { createGeolocation } from './location';
import type { PhoneCore } from './PhoneCore';
import { RUDI_360RA_KEY } from './PhoneState';
import { createPictures } from './pictures';
import { createPlayer } from './player';
import { createRecorder } from './recorder';

export interface ShownAlert {
  id: number;
  title: string;
  message: string;
  buttons: AlertButton[];
  cancelable: boolean;
  /** Presses the button with this text, or the first one; without buttons it just closes. */
  press(text?: string): void;
  /** A touch outside or the back key, where the alert allows it. */
  dismiss(): void;
}

/** A permission dialog of the system that waits for an answer. */
export interface SystemDialog {
  id: number;
  permission: string;
  answer(allowed: boolean): void;
}

type PortFacilities = Omit<Phone, 'os' | 'osVersion' | 'module' | 'addListener'>;

const NOTIFICATIONS = 'notifications';

function localeInfo(tag: string): LocaleInfo {
  const { language, script, region } = new Intl.Locale(tag);
  return {
    languageCode: language,
    ...(script && { scriptCode: script }),
    countryCode: region ?? '',
    languageTag: tag,
    isRTL: ['ar', 'fa', 'he', 'ur'].includes(language),
  };
}

export function createFacilities(phone: PhoneCore, disk?: Disk) {
  const { clock, state } = phone;
  let lastId = 0;
  const newId = () => {
    lastId += 1;
    return lastId;
  };

  // What the system shows over the app, and what it recorded

  const shown = {
    alerts: [] as ShownAlert[],
    dialogs: [] as SystemDialog[],
    /** A permission dialog is open, whoever answers it. */
    asking: false,
    /** The app's screens exist, in front or not. */
    appOpen: true,
    loading: false,
    /** The system's picture of the starting app, which the app itself takes away. */
    bootSplash: true,
    statusBar: 'dark' as 'light' | 'dark',
    /** The phone does not lock itself. */
    keptAwake: false,
    notifications: new Map<string, LocalNotification>(),
    channels: new Map<string, NotificationChannel>(),
    analytics: {
      enabled: false,
      events: [] as Array<{ name: string; parameters: Record<string, AnalyticsValue> }>,
      properties: {} as Record<string, string | null>,
    },
    /** Addresses handed to other apps, and pages of the system settings. */
    opened: [] as string[],
    /** What lies over the app which opened it: a page of the system settings, or a link. */
    inFront: undefined as string | undefined,
    reviewRequests: 0,
    toasts: [] as string[],
    /** Android: the text of the service that keeps the app alive, while it runs. */
    foregroundService: undefined as string | undefined,
    /** iOS: shown when the system ends the app. */
    willTerminateMessage: undefined as string | undefined,
  };
  const faults = noFaults();
  const fileSystem = createFileSystem(phone, () => faults.files, disk);
  const recorder = createRecorder(phone, () => faults.recorder);
  const internet = createInternet(phone, fileSystem.store);
  const { pictures, port: picturesPort } = createPictures(phone, internet.exchange);
  const { documents, pickDocument } = createDocuments(phone);

  /** What the app keeps the radio busy with, beside its command link. */
  const radio = {
    isScanning: false,
    /** Android: the address whose signal is scanned for. */
    signalScan: undefined as string | undefined,
    /** iOS: by peripheral id, links for the signal and connections that wait for their device. */
    signalLinks: new Set<string>(),
    pending: new Set<string>(),
  };
  const headlessTasks = new Map<string, HeadlessTask>();

  const show = (change: () => void) => {
    change();
    phone.changed();
  };

  // App state

  const appStates = listeners<AppState>();
  let appState: AppState = 'active';
  /** How long an iPhone lets an app in the background run. */
  const AWAKE_MS = 10_000;
  let awakeUntil = 0;
  /** In the background, an Android app's script timers stand still, and an iPhone's whole app. */
  const { timers, goOn } = appTimers(
    clock,
    () => appState === 'background' && (state.os === 'android' || clock.now() > awakeUntil),
  );
  /** What comes over Bluetooth wakes an iPhone's app, and finds timers that have long been due. */
  const wake = () => {
    if (state.os !== 'ios' || appState !== 'background') return;
    const slept = clock.now() > awakeUntil;
    awakeUntil = clock.now() + AWAKE_MS;
    if (slept) goOn();
  };
  const setAppState = (next: AppState) => {
    // An iPhone first takes the touches, then the screen.
    if (state.os === 'ios' && appState === 'active' && next === 'background')
      setAppState('inactive');
    const isNew = next !== appState;
    appState = next;
    awakeUntil = clock.now() + AWAKE_MS;
    shown.inFront = undefined;
    if (isNew) appStates.call(next);
    phone.changed();
    if (isNew && next === 'active') clock.setTimeout(goOn, 0);
  };

  /** Android takes the screens of an app that was left; its process lives on. */
  const leave = () => {
    if (state.os === 'android') {
      shown.appOpen = false;
      shown.bootSplash = true;
    }
    setAppState('background');
  };

  /** The app goes to the background while the system's settings or another app are in front. */
  const bringToFront = (page: string) => {
    show(() => shown.opened.push(page));
    clock.setTimeout(() => {
      setAppState('background');
      show(() => {
        shown.inFront = page;
      });
    }, 0);
  };

  const open = (page: string) =>
    page.startsWith('settings') ? bringToFront(page) : show(() => shown.opened.push(page));

  // Permissions

  const isAndroid = state.os === 'android';
  const decide = (permission: string, status: PermissionStatus) => {
    phone.set({ permissions: { ...state.permissions, [permission]: status } });
  };
  const permissionStatus = (permission: string): PermissionStatus =>
    state.permissions[permission] ?? 'denied';

  /** While a dialog of the system is open, Android has the app in the background, an iPhone behind it. */
  function ask(permission: string): Promise<PermissionStatus> {
    const refusals = permissionStatus(permission);
    if (refusals === 'granted' || refusals === 'blocked' || refusals === 'unavailable') {
      return phone.answer(() => refusals);
    }
    // Android takes one question at a time, and reports another as refused for good.
    if (isAndroid && isAsking) return phone.answer(() => 'blocked');
    isAsking = true;
    return new Promise((resolve) => {
      const answer = (allowed: boolean) => {
        shown.dialogs = shown.dialogs.filter(({ id }) => id !== dialog.id);
        // Android asks a second time after a first refusal, iOS never.
        const refused = isAndroid && !refusedOnce.has(permission) ? 'denied' : 'blocked';
        if (!allowed) refusedOnce.add(permission);
        isAsking = false;
        shown.asking = false;
        decide(permission, allowed ? 'granted' : refused);
        // The back key may have closed the app just before the question came.
        if (shown.appOpen) setAppState('active');
        resolve(permissionStatus(permission));
      };
      const dialog: SystemDialog = { id: newId(), permission, answer };
      clock.setTimeout(() => {
        shown.asking = true;
        setAppState(isAndroid ? 'background' : 'inactive');
        const { permissionAnswer } = state;
        if (permissionAnswer === 'ask') show(() => shown.dialogs.push(dialog));
        else clock.setTimeout(() => answer(permissionAnswer === 'allow'), 50);
      }, 0);
    });
  }
  const refusedOnce = new Set<string>();
  let isAsking = false;

  const notificationStatus = (): NotificationStatus => {
    const status = state.permissions[NOTIFICATIONS];
    if (status === 'granted') return 1;
    return status === undefined ? -1 : 0;
  };

  // Simple subjects

  const appearances = listeners();
  const windows = listeners();
  let size = { width: 390, height: 780 };
  const backHandlers: Array<() => boolean> = [];

  const remoteValues: Record<string, string | number | boolean> = {};

  const stored = <T>(operation: () => T) =>
    phone.answer(() => {
      if (faults.storage) throw new Error('Storage failed');
      return operation();
    });

  const port: PortFacilities = {
    timers,
    storage: {
      getItem: (key) => stored(() => phone.storage.get(key)),
      setItem: (key, value) =>
        stored(() => {
          if (faults.fullStorage) throw new Error('No space left');
          phone.storage.set(key, value);
        }),
      removeItem: (key) => stored(() => phone.storage.remove(key)),
      getAllKeys: () => stored(() => phone.storage.keys()),
      clear: () =>
        stored(() => {
          for (const key of phone.storage.keys()) phone.storage.remove(key);
        }),
    },
    files: { ...fileSystem.port, download: internet.download, upload: internet.upload },
    network: internet.network,
    recorder: recorder.port,
    locale: {
      getLocales: () => state.languages.map(localeInfo),
      timeZone: state.timeZone,
    },
    window: {
      size: () => size,
      bars: () => ({ status: 0, softMenu: 0, smartBar: 0 }),
      addListener: windows.add,
      setStatusBar: (style) =>
        show(() => {
          shown.statusBar = style;
        }),
      keepAwake: (on) => {
        shown.keptAwake = on;
      },
    },
    alerts: {
      alert: (title, message, buttons = [{ text: 'OK' }], options: AlertOptions = {}) => {
        if (!shown.appOpen) throw new Error('No screen to show an alert on');
        const id = newId();
        const close = () =>
          show(() => {
            shown.alerts = shown.alerts.filter((alert) => alert.id !== id);
          });
        const alert: ShownAlert = {
          id,
          title,
          message,
          buttons,
          cancelable: options.cancelable ?? false,
          press: (text) => {
            const button = text === undefined ? buttons[0] : buttons.find((b) => b.text === text);
            if (!button) throw new Error(`The alert "${title}${message}" has no button "${text}"`);
            close();
            button.onPress?.();
          },
          dismiss: () => {
            if (!alert.cancelable) return;
            close();
            options.onDismiss?.();
          },
        };
        show(() => shown.alerts.push(alert));
      },
    },
    backKey: {
      addHandler: (handler) => {
        backHandlers.push(handler);
        return {
          remove: () => {
            const index = backHandlers.lastIndexOf(handler);
            if (index >= 0) backHandlers.splice(index, 1);
          },
        };
      },
    },
    bootSplash: {
      isVisible: () => shown.bootSplash,
      hide: () =>
        phone.answer(() =>
          show(() => {
            shown.bootSplash = false;
          }),
        ),
    },
    app: {
      get state() {
        return appState;
      },
      addListener: appStates.add,
      exit: () => clock.setTimeout(leave, 0),
      registerHeadlessTask: (name, task) => void headlessTasks.set(name, task),
    },
    appInfo: {
      version: '1.0.0',
      rudi360raKey: RUDI_360RA_KEY,
      get buildNumber() {
        return state.buildNumber;
      },
    },
    appearance: {
      get colorScheme() {
        return state.dark ? 'dark' : 'light';
      },
      addListener: (listener) => appearances.add(() => listener(state.dark ? 'dark' : 'light')),
    },
    permissions: {
      check: (permission) =>
        phone.answer(() => {
          // Android tells a lasting refusal only in answer to a request.
          const status = permissionStatus(permission);
          return isAndroid && status === 'blocked' ? 'denied' : status;
        }),
      request: ask,
      openSettings: () => phone.answer(() => open('settings: Norvek')),
    },
    notifications: {
      getStatus: () => phone.answer(notificationStatus),
      requestPermission: () => ask(NOTIFICATIONS).then(notificationStatus),
      createChannel: (channel) => phone.answer(() => void shown.channels.set(channel.id, channel)),
      hasChannel: (id) => phone.answer(() => shown.channels.has(id)),
      deleteChannel: (id) => phone.answer(() => void shown.channels.delete(id)),
      show: (notification) =>
        phone.answer(() => {
          if (faults.notifications) throw new Error('Notifications failed');
          if (notificationStatus() === 1) {
            show(() => shown.notifications.set(notification.id, notification));
          }
        }),
      cancel: (id) => phone.answer(() => show(() => shown.notifications.delete(id))),
    },
    geolocation: createGeolocation(phone),
    ...picturesPort,
    maps: {
      hasProvider: (provider) => provider !== 'google' || state.googleMapsKey,
      load: async () => (await import('../town/TownMap')).mapKitOf(phone),
    },
    analytics: {
      setCollectionEnabled: (enabled) =>
        phone.answer(() => {
          shown.analytics.enabled = enabled;
        }),
      setUserProperties: (properties) =>
        phone.answer(() => void Object.assign(shown.analytics.properties, properties)),
      logEvent: (name, parameters) =>
        phone.answer(() => {
          if (shown.analytics.enabled) shown.analytics.events.push({ name, parameters });
        }),
    },
    remoteConfig: {
      setDefaults: (defaults) => phone.answer(() => void Object.assign(remoteValues, defaults)),
      fetchAndActivate: () =>
        phone.answer(() => {
          if (faults.remoteConfig || !state.network) throw new Error('Fetch failed');
        }),
      getNumber: (key) => (Object.hasOwn(remoteValues, key) ? Number(remoteValues[key]) : 0),
    },
    openUrl: (url) =>
      phone.answer(() => {
        if (!URL.canParse(url)) throw new Error(`No app opens "${url}"`);
        open(url);
      }),
    canOpenUrl: (url) => phone.answer(() => URL.canParse(url)),
    pickDocument,
    toast: (text) => {
      if (isAndroid) show(() => shown.toasts.push(text));
    },
    selectionFeedback: () => {},
  };

  const api = {
    port,
    shown,
    files: fileSystem.files,
    internet,
    recorder: recorder.state,
    player: createPlayer(phone),
    pictures,
    documents,
    faults,
    remoteValues,
    radio,
    headlessTasks,
    open,
    bringToFront,
    ask,
    permissionStatus,
    decide,
    setAppState,
    wake,
    listenerCount: () =>
      [appStates, appearances, windows, internet.changes].reduce(
        (sum, { count }) => sum + count(),
        backHandlers.length,
      ),
    appearanceChanged: () => appearances.call(),
    setWindowSize: (next: { width: number; height: number }) => {
      size = next;
      windows.call();
    },
    setLoading: (loading: boolean) =>
      show(() => {
        shown.loading = loading;
      }),
    pressNotification: (id: string) => {
      shown.notifications.delete(id);
      phone.foreground();
    },
    /** The phone after the app's end: no screen of it is open, and only notices are left. */
    showKilled: (notices: readonly LocalNotification[]) => {
      shown.appOpen = false;
      appState = 'background';
      for (const notice of notices) shown.notifications.set(notice.id, notice);
    },
    pressBack: () => {
      if (appState === 'background') {
        // What lies in front is not the app.
        if (shown.inFront) setAppState('active');
        else shown.dialogs.at(-1)?.answer(false);
        return;
      }
      const sheet = pictures.sheet ?? documents.picker;
      if (sheet) {
        sheet.close();
        return;
      }
      const top = shown.alerts.at(-1);
      if (top) {
        top.dismiss();
        return;
      }
      const answered = [...backHandlers].reverse().some((handler) => handler());
      if (!answered) leave();
    },
  };
  return api;
}

export type Facilities = ReturnType<typeof createFacilities>;
