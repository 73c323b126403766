import { Platform } from 'react-native';
import { deviceGeolocation } from './deviceLocation';

/** What the phone knows, and what it finds when asked: as the library, the former if nothing else. */
const mockFixes: { last: object | null; next: object | null } = { last: null, next: null };
jest.mock('expo-location/next', () => ({
  LocationProfile: {},
  Location: {
    getPosition: async ({ timeout }: { timeout?: number }) =>
      (timeout === 0 ? null : mockFixes.next) ?? mockFixes.last,
  },
}));

jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: async () => ({
    coords: { latitude: 37, longitude: 139, accuracy: 8 },
    timestamp: Date.now(),
  }),
}));

const fix = (latitude: number, ageMs: number) => ({
  coordinates: { latitude, longitude: 139 },
  horizontalAccuracy: 12,
  timestamp: Date.now() - ageMs,
});

test.each([
  { ageMs: 9000, expected: { latitude: 35, longitude: 139, accuracy: 12 } },
  { ageMs: 11_000, expected: null },
  // Nine minutes old, on a phone ten minutes slow.
  { ageMs: -60_000, expected: null },
])('the last position, $ageMs ms old', async ({ ageMs, expected }) => {
  mockFixes.last = fix(35, ageMs);
  expect(await deviceGeolocation.getLastKnownPosition(10_000)).toEqual(expected);
});

test('the place of an hour ago does not pass for the current one', async () => {
  Object.assign(mockFixes, { last: fix(35, 3_600_000), next: null });
  await expect(deviceGeolocation.getCurrentPosition()).rejects.toThrow('unavailable');
  mockFixes.next = fix(36, 0);
  expect(await deviceGeolocation.getCurrentPosition()).toMatchObject({ latitude: 36 });
});

test('an iPhone in the background is asked in the way that answers there', async () => {
  Object.assign(Platform, { OS: 'ios' });
  Object.assign(mockFixes, { last: fix(35, 3_600_000), next: null });
  expect(await deviceGeolocation.getCurrentPosition()).toMatchObject({ latitude: 37, accuracy: 8 });
});
