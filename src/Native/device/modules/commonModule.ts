import * as Device from 'expo-device';
import { File } from 'expo-file-system';
import { getCalendars } from 'expo-localization';
import { hasServicesEnabledAsync } from 'expo-location';
import * as StoreReview from 'expo-store-review';
import { AppState, Linking, Platform } from 'react-native';
import { logDebugError } from '../../../Utils/log';
import type { CommonModule, CommonModuleEvents } from '../../modules/CommonModule';
import { isTrackPlaying } from '../audioSession';
import { setOverlayShown } from '../LoadingOverlay';
import type { Emit } from './Emit';

const has = (feature: string) => () =>
  Device.hasPlatformFeatureAsync(`android.hardware.${feature}`);

export function commonModule(emit: Emit<CommonModuleEvents>): CommonModule {
  if (Platform.OS === 'android') {
    // No library tells of the location switch. The app has the focus again once the user has left
    // the settings page or the quick settings.
    AppState.addEventListener('focus', () => emit('locationStatusChanged', undefined));
  }
  return {
    ...(Device.modelId && { IOS_MODEL_CODE: Device.modelId }),
    showLoading: () => setOverlayShown(true),
    dismissLoading: () => setOverlayShown(false),
    getFileSize: async (path) => {
      const file = new File(path.startsWith('/') ? `file://${path}` : path);
      return file.exists ? { size: file.size } : null;
    },
    getCurrentTimeZone: async () => getCalendars()[0]?.timeZone ?? 'UTC',
    // No library tells what other apps play.
    getMusicState: async () => isTrackPlaying(),
    hasGpsFeature: has('location.gps'),
    hasCameraFeature: has('camera.any'),
    hasMicFeature: has('microphone'),
    isGPSEnabled: hasServicesEnabledAsync,
    openGPSSettings: () => {
      Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS').catch(logDebugError);
    },
    openSettingApp: () => {
      Linking.openSettings().catch(logDebugError);
    },
    encodeUrl: async (text) => encodeURIComponent(text),
    callInAppReview: async () => {
      if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview();
    },
    // Known only while the app is on it.
    isScreenOn: async () => AppState.currentState === 'active',
    isFlavorChina: async () => process.env.EXPO_PUBLIC_CHINA_BUILD === '1',
  };
}
