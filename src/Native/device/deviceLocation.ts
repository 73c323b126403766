/** Position and maps on a real phone. */
// The library's older interface needs Google's services, which phones in China do not have.
import { Location, LocationProfile, type Position } from 'expo-location/next';
import { Platform } from 'react-native';
import type { Coordinates, Geolocation } from '../facilities/Geolocation';
import type { Maps } from '../facilities/Maps';

const lastKnown = () => Location.getPosition({ timeout: 0 });

const coordinatesOf = ({ coordinates, horizontalAccuracy }: Position): Coordinates => ({
  ...coordinates,
  accuracy: horizontalAccuracy,
});

export const deviceGeolocation: Geolocation = {
  async getLastKnownPosition(maxAgeMs) {
    const last = await lastKnown();
    return last && Date.now() - last.timestamp <= maxAgeMs ? coordinatesOf(last) : null;
  },
  async getCurrentPosition() {
    const last = await lastKnown();
    const fix = await Location.getPosition({ profile: LocationProfile.OTHER_NAVIGATION });
    // Without a new fix the library gives the last one, from however long ago and far away.
    if (!fix || fix.timestamp === last?.timestamp) throw new Error('Position unavailable');
    return coordinatesOf(fix);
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
