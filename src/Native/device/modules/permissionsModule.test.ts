import { Platform } from 'react-native';
import { permissionsModule } from './permissionsModule';

const COARSE = 'android.permission.ACCESS_COARSE_LOCATION';
const FINE = 'android.permission.ACCESS_FINE_LOCATION';
const BACKGROUND = 'android.permission.ACCESS_BACKGROUND_LOCATION';

/** What the user gives when asked, and what this phone has given. */
const mockUser = { version: 0, gives: [] as string[], granted: new Set<string>(), refusals: 0 };
jest.mock('react-native-permissions', () => ({
  check: async (permission: string) => (mockUser.granted.has(permission) ? 'granted' : 'denied'),
  requestMultiple: async (permissions: string[]) => {
    // From Android 11 on, the system does not even ask for both at once.
    const isRefused =
      mockUser.version >= 30 && permissions.some((name) => name.includes('BACKGROUND'));
    const given = isRefused && permissions.length > 1 ? [] : mockUser.gives;
    for (const permission of permissions) {
      if (given.includes(permission)) mockUser.granted.add(permission);
    }
    if (given.length === 0) mockUser.refusals += 1;
    const refused = mockUser.refusals > 1 ? 'blocked' : 'denied';
    return Object.fromEntries(
      permissions.map((permission) => [
        permission,
        mockUser.granted.has(permission) ? 'granted' : refused,
      ]),
    );
  },
}));

function start(version: number, gives: string[]) {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  Object.assign(mockUser, { version, gives, granted: new Set(), refusals: 0 });
  const module = permissionsModule();
  if (!module) throw new Error('Not on Android');
  return module;
}

test.each([
  // All the time, as Android 10 offers it in the same question.
  { version: 29, gives: [COARSE, FINE, BACKGROUND], isAlways: true },
  { version: 29, gives: [COARSE, FINE], isAlways: false },
  { version: 30, gives: [COARSE, FINE, BACKGROUND], isAlways: false },
  // An approximate place is enough.
  { version: 34, gives: [COARSE], isAlways: false },
])('the location on Android with API $version: $gives', async ({ version, gives, isAlways }) => {
  const module = start(version, gives);
  expect(await module.requestForegroundLocationPermission()).toBe(true);
  expect(await module.checkPermission(BACKGROUND)).toBe(isAlways);
});

test('the system asks once more after the first refusal, and not after the second', async () => {
  const module = start(34, []);
  const outcomes = [];
  for (let time = 0; time < 2; time += 1) {
    outcomes.push(await module.requestForegroundLocationPermission());
    outcomes.push(await module.shouldShowAndroidPermissionDialog(COARSE));
  }
  expect(outcomes).toEqual([false, true, false, false]);
});
