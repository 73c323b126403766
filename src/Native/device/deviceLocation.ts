/** Position and maps on a real phone. */
import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import { Location, LocationProfile, type Position } from 'expo-location/next';
import { Platform } from 'react-native';
import type { Coordinates, Geolocation } from '../facilities/Geolocation';
import type { Maps } from '../facilities/Maps';

interface Fix {
  timestamp: number;
  coordinates: Coordinates;
}

const fixOf = (position: Position | null): Fix | null =>
  position && {
    timestamp: position.timestamp,
    coordinates: { ...position.coordinates, accuracy: position.horizontalAccuracy },
  };

const lastKnown = async () => fixOf(await Location.getPosition({ timeout: 0 }));

/**
 * Each system's half of the library. The older one needs Google's services on Android, which phones in China
 * do not have. The newer one may find nothing on an iPhone while the app is in the background, where most
 * places are saved.
 */
async function newFix(): Promise<Fix | null> {
  if (Platform.OS === 'android') {
    return fixOf(await Location.getPosition({ profile: LocationProfile.OTHER_NAVIGATION }));
  }
  const { coords, timestamp } = await getCurrentPositionAsync({ accuracy: Accuracy.Highest });
  return { timestamp, coordinates: coords };
}

export const deviceGeolocation: Geolocation = {
  async getLastKnownPosition(maxAgeMs) {
    const last = await lastKnown();
    // A position from the future has no known age: the phone's clock is slow.
    const isPresent = last && Math.abs(Date.now() - last.timestamp) <= maxAgeMs;
    return isPresent ? last.coordinates : null;
  },
  async getCurrentPosition() {
    const last = await lastKnown();
    const fix = await newFix();
    // Without a new fix the library gives the last one, from however long ago and far away.
    if (!fix || fix.timestamp === last?.timestamp) throw new Error('Position unavailable');
    return fix.coordinates;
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
