/** The port on a real phone: the phone's own native modules and the platform libraries. */

import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Application from 'expo-application';
import * as Haptics from 'expo-haptics';
import { getCalendars, getLocales } from 'expo-localization';
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import * as ExpoNotifications from 'expo-notifications';
import * as SplashScreen from 'expo-splash-screen';
import { AppRegistry, AppState, BackHandler, Linking, Platform } from 'react-native';
import { check, openSettings, type Permission, request } from 'react-native-permissions';
import type { AppState as AppStateName } from '../facilities/AppLifecycle';
import type {
  NotificationChannel,
  NotificationStatus,
  Notifications,
} from '../facilities/Notifications';
import type { Phone } from '../phone';
import { DeviceOverlay } from './DeviceOverlay';
import { deviceAlerts } from './deviceAlerts';
import { deviceAppearance } from './deviceAppearance';
import { deviceFiles, pickDocument } from './deviceFiles';
import { deviceGeolocation, deviceMaps } from './deviceLocation';
import { deviceCamera, devicePictures, shareFile } from './devicePictures';
import { androidTimers, iosTimers } from './deviceTimers';
import { deviceWindow } from './deviceWindow';
import { fetchWhole } from './fetchWhole';
import { deviceModules } from './modules/deviceModules';
import { deviceRecorder } from './recorder';
import { toast } from './toast';

const isIOS = Platform.OS === 'ios';

const { AndroidImportance, IosAuthorizationStatus } = ExpoNotifications;
const IMPORTANCE: Record<NotificationChannel['importance'], ExpoNotifications.AndroidImportance> = {
  none: AndroidImportance.NONE,
  min: AndroidImportance.MIN,
  low: AndroidImportance.LOW,
  default: AndroidImportance.DEFAULT,
  high: AndroidImportance.HIGH,
};

const { AndroidNotificationVisibility } = ExpoNotifications;
const VISIBILITY = {
  public: AndroidNotificationVisibility.PUBLIC,
  secret: AndroidNotificationVisibility.SECRET,
};

function statusOf(response: ExpoNotifications.NotificationPermissionsStatus): NotificationStatus {
  if (response.ios?.status === IosAuthorizationStatus.PROVISIONAL) return 2;
  if (response.granted) return 1;
  return response.status === 'undetermined' ? -1 : 0;
}

const notifications: Notifications = {
  getStatus: async () => statusOf(await ExpoNotifications.getPermissionsAsync()),
  requestPermission: async () => statusOf(await ExpoNotifications.requestPermissionsAsync()),
  createChannel: async ({ id, name, description, importance, sound, vibration, ...options }) => {
    if (isIOS) return;
    const { vibrationPattern, lights, badge, visibility } = options;
    await ExpoNotifications.setNotificationChannelAsync(id, {
      name,
      description: description ?? null,
      importance: IMPORTANCE[importance],
      // Without a word about it, the channel has the phone's own sound.
      ...(!sound && { sound: null }),
      enableVibrate: vibration ?? false,
      ...(vibrationPattern && { vibrationPattern }),
      enableLights: lights ?? true,
      showBadge: badge ?? true,
      ...(visibility && { lockscreenVisibility: VISIBILITY[visibility] }),
    });
  },
  hasChannel: async (id) =>
    !isIOS && (await ExpoNotifications.getNotificationChannelAsync(id)) !== null,
  deleteChannel: async (id) => {
    if (!isIOS) await ExpoNotifications.deleteNotificationChannelAsync(id);
  },
  show: async ({ id, body, channelId, group, sound }) => {
    await ExpoNotifications.scheduleNotificationAsync({
      identifier: id,
      content: {
        body,
        sound: sound ?? false,
        // Android mutes a notice without sound and pattern, whatever its channel says, and only lists it.
        ...(!isIOS && { vibrate: [] }),
        ...(group && { threadIdentifier: group }),
      },
      trigger: !isIOS && channelId ? { channelId } : null,
    });
  },
  cancel: (id) => ExpoNotifications.dismissNotificationAsync(id),
};

/** Analytics and remote configuration need the project file of their service, which is not part of the app. */
const noAnalytics: Phone['analytics'] = {
  setCollectionEnabled: async () => {},
  setUserProperties: async () => {},
  logEvent: async () => {},
};

function defaultsOnly(): Phone['remoteConfig'] {
  const values = new Map<string, string | number | boolean>();
  return {
    setDefaults: async (defaults) => {
      for (const [key, value] of Object.entries(defaults)) values.set(key, value);
    },
    fetchAndActivate: async () => {},
    getNumber: (key) => Number(values.get(key) ?? 0),
  };
}

/** Covers the app from the system's launch until the app's own splash has taken its place. */
function bootSplash(): Phone['bootSplash'] {
  let visible = true;
  SplashScreen.preventAutoHideAsync().catch(() => {
    visible = false;
  });
  return {
    isVisible: () => visible,
    hide: async (fade) => {
      visible = false;
      // Android goes by the duration alone.
      SplashScreen.setOptions({ fade, ...(!fade && { duration: 0 }) });
      await SplashScreen.hideAsync();
    },
  };
}

/** Without a handler, the library drops every notice that comes while the app is in front. */
function showNoticesInFront(): void {
  ExpoNotifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      // Android would show no banner either; what sounds there is the channel's matter.
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
}

export function devicePhone(): Phone {
  showNoticesInFront();
  return {
    os: isIOS ? 'ios' : 'android',
    osVersion: Number.parseFloat(String(Platform.Version)),
    timers: isIOS ? iosTimers() : androidTimers,
    storage: {
      getItem: (key) => AsyncStorage.getItem(key),
      setItem: (key, value) => AsyncStorage.setItem(key, value),
      removeItem: (key) => AsyncStorage.removeItem(key),
      getAllKeys: () => AsyncStorage.getAllKeys(),
      clear: () => AsyncStorage.clear(),
    },
    files: deviceFiles,
    recorder: deviceRecorder,
    network: {
      fetch: fetchWhole,
      isConnected: async () => (await getNetworkStateAsync()).isConnected ?? false,
      addListener: (listener) =>
        addNetworkStateListener(({ isConnected }) => listener(isConnected ?? false)),
    },
    locale: {
      getLocales: () =>
        getLocales().map((locale) => ({
          languageCode: locale.languageCode ?? 'en',
          ...(locale.languageScriptCode && { scriptCode: locale.languageScriptCode }),
          countryCode: locale.regionCode ?? '',
          languageTag: locale.languageTag,
          isRTL: locale.textDirection === 'rtl',
        })),
      timeZone: getCalendars()[0]?.timeZone ?? 'UTC',
    },
    window: deviceWindow,
    alerts: deviceAlerts(),
    backKey: {
      addHandler: (handler) => BackHandler.addEventListener('hardwareBackPress', handler),
    },
    bootSplash: bootSplash(),
    app: {
      get state() {
        return AppState.currentState as AppStateName;
      },
      addListener: (listener) =>
        AppState.addEventListener('change', (state) => listener(state as AppStateName)),
      exit: () => BackHandler.exitApp(),
      registerHeadlessTask: (name, task) => {
        if (!isIOS) AppRegistry.registerHeadlessTask(name, () => task);
      },
    },
    appInfo: {
      version: Application.nativeApplicationVersion ?? '',
      buildNumber: Application.nativeBuildVersion ?? '',
      rudi360raKey: process.env.EXPO_PUBLIC_360RA_KEY ?? '',
    },
    appearance: deviceAppearance,
    permissions: {
      check: (permission) => check(permission as Permission),
      request: (permission) => request(permission as Permission),
      openSettings: () => openSettings(),
    },
    notifications,
    geolocation: deviceGeolocation,
    maps: deviceMaps,
    camera: deviceCamera,
    pictures: devicePictures,
    share: shareFile,
    pickDocument,
    toast,
    analytics: noAnalytics,
    remoteConfig: defaultsOnly(),
    openUrl: async (url) => {
      await Linking.openURL(url);
    },
    canOpenUrl: (url) => Linking.canOpenURL(url),
    selectionFeedback: () => void Haptics.selectionAsync().catch(() => {}),
    ...deviceModules(),
    Overlay: DeviceOverlay,
  };
}
