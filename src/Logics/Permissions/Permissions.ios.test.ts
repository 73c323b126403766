import '../../../simulator/testing/iosPhone';
import { done } from '../../../simulator/testing/operations';
import { phone } from '../../../simulator/testing/phone';
import {
  isAuthorizedBluetoothPermission,
  isAuthorizedLocationAlways,
  requestBluetoothPermission,
  requestLocationPermissionForLocator,
  requestMediaLibraryPermission,
} from './Permissions';

const answer = (request: () => Promise<boolean>) => done(request(), 500);

test('Bluetooth: iOS asks by itself, and the answer is seen later', async () => {
  expect(await answer(requestBluetoothPermission)).toBe(false);
  expect(await answer(isAuthorizedBluetoothPermission)).toBe(true);
  expect(await answer(requestBluetoothPermission)).toBe(true);
});

test('the locator goes on with the location "when in use"', async () => {
  expect(await answer(requestLocationPermissionForLocator)).toBe(true);
  expect(await answer(isAuthorizedLocationAlways)).toBe(false);

  phone.facilities.decide('ios.permission.LOCATION_WHEN_IN_USE', 'blocked');
  expect(await answer(requestLocationPermissionForLocator)).toBe(false);
  expect(phone.facilities.shown.alerts[0]?.title).toContain('always allow');
});

test('a part of the media library is not enough', async () => {
  phone.facilities.decide('ios.permission.MEDIA_LIBRARY', 'limited');
  expect(await answer(requestMediaLibraryPermission)).toBe(false);
});
