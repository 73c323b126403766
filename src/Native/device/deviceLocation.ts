/** Position and maps on a real phone. */
import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { Platform } from 'react-native';
import type { Geolocation } from '../facilities/Geolocation';
import type { Maps } from '../facilities/Maps';

export const deviceGeolocation: Geolocation = {
  getLastKnownPosition: async (maxAge) =>
    (await getLastKnownPositionAsync({ maxAge }))?.coords ?? null,
  async getCurrentPosition() {
    // Mostly asked for in the background, where nobody could answer a dialog.
    const options = { accuracy: Accuracy.High, mayShowUserSettingsDialog: false };
    return (await getCurrentPositionAsync(options)).coords;
  },
};

/** The same settings put the keys into the native projects: see app.config.js. */
const hasGoogleKey = !!(Platform.OS === 'ios'
  ? process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_IOS
  : process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID);

export const deviceMaps: Maps = {
  // Android's own map is Google's.
  hasProvider: (provider) => hasGoogleKey || (provider === 'default' && Platform.OS === 'ios'),
  load: () => import('./deviceMapKit'),
};
