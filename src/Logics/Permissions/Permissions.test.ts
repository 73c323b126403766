import { getDefaultStore } from 'jotai';
import { done } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import type { PermissionStatus } from '../../Native/facilities/Permissions';
import { ProductLocatorSettingState } from '../ProductLocator/ProductLocatorSettingState';
import {
  isAuthorizedBluetoothPermission,
  isAuthorizedLocationAlways,
  requestBluetoothPermission,
  requestCameraPermission,
  requestLocationPermissionForBluetooth,
  requestLocationPermissionForLocator,
  showGuideToSetLocationIfNeed,
} from './Permissions';

const BLUETOOTH = 'android.permission.BLUETOOTH_CONNECT';
const LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
const BACKGROUND = 'android.permission.ACCESS_BACKGROUND_LOCATION';
const CAMERA = 'android.permission.CAMERA';
const PAGE = 'settings: Permissions of Norvek';

const { shown } = phone.facilities;

const answer = (request: () => Promise<boolean>) => done(request(), 500);

function given(api: number, user: 'allow' | 'deny', permissions: Record<string, PermissionStatus>) {
  Object.assign(phone.port, { osVersion: api });
  phone.set({ permissionAnswer: user, permissions });
  shown.alerts = [];
  shown.opened.length = 0;
}

test.each([
  ['granted before', 34, 'deny', { [BLUETOOTH]: 'granted' }, true, []],
  ['allowed', 34, 'allow', {}, true, []],
  ['refused for good', 34, 'deny', { [BLUETOOTH]: 'blocked' }, false, [PAGE]],
  ['missing', 34, 'allow', { [BLUETOOTH]: 'unavailable' }, false, []],
  ['the location up to Android 11', 30, 'allow', { [BLUETOOTH]: 'blocked' }, true, []],
] as const)('Bluetooth: %s', async (_, api, user, permissions, granted, opened) => {
  given(api, user, permissions);
  expect(await answer(requestBluetoothPermission)).toBe(granted);
  expect(await answer(isAuthorizedBluetoothPermission)).toBe(granted);
  expect(shown.opened).toEqual(opened);
});

test('Bluetooth: two quick taps ask one question, and no settings come over it', async () => {
  given(34, 'allow', {});
  const first = requestBluetoothPermission();
  await wait(30);
  expect(await done(Promise.all([first, requestBluetoothPermission()]), 500)).toEqual([true, true]);
  expect(shown.opened).toEqual([]);
});

test('camera: a refusal for good leads to the settings, once for two taps', async () => {
  given(34, 'deny', { [CAMERA]: 'blocked' });
  for (const _tap of [1, 2]) expect(await answer(requestCameraPermission)).toBe(false);
  expect(shown.alerts.map(({ title, message }) => title + message)).toEqual([
    expect.stringContaining('camera'),
  ]);
  shown.alerts[0]?.press('Settings');
  expect(shown.opened).toEqual([PAGE]);
});

test('the locator needs the location in the background as well', async () => {
  given(30, 'allow', {});
  expect(await answer(requestLocationPermissionForLocator)).toBe(false);
  expect(await answer(isAuthorizedLocationAlways)).toBe(false);
  shown.alerts[0]?.press('Settings');
  await wait(500);
  expect(phone.state.permissions[BACKGROUND]).toBe('granted');
  expect(await answer(requestLocationPermissionForLocator)).toBe(true);

  given(29, 'allow', { [LOCATION]: 'granted' });
  expect(await answer(isAuthorizedLocationAlways)).toBe(true);
});

test.each([
  ['on, without the background', true, {}, 1],
  ['on, and allowed in the background', true, { [BACKGROUND]: 'granted' }, 0],
  ['off', false, {}, 0],
] as const)('guide for a locator that is %s', async (_, isEnabled, permissions, alerts) => {
  given(30, 'allow', { [LOCATION]: 'granted', ...permissions });
  getDefaultStore().set(ProductLocatorSettingState, { isEnabled });
  const shownIfNeeded = showGuideToSetLocationIfNeed();
  await wait(500);
  await shownIfNeeded;
  expect(shown.alerts).toHaveLength(alerts);
});

test('a location that the system no longer asks about leads to the settings from the second time on', async () => {
  given(30, 'deny', { [LOCATION]: 'blocked' });
  expect(await answer(requestLocationPermissionForBluetooth)).toBe(false);
  expect(phone.storage.get('LocationPermissionDidNeverShow')).toBe('true');
  expect(shown.opened).toEqual([]);
  expect(await answer(requestLocationPermissionForBluetooth)).toBe(false);
  expect(shown.opened).toEqual([PAGE]);
});
