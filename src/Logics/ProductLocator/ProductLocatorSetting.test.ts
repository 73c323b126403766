import * as jotai from 'jotai';
import { phone, wait } from '../../../simulator/testing/phone';
import { ProductLocatorFunc } from './ProductLocatorFunc';

const { init, enable, disable, isEnabled } = ProductLocatorFunc;

const LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
const ALWAYS = 'android.permission.ACCESS_BACKGROUND_LOCATION';

async function settle(action: () => unknown) {
  action();
  await wait(10);
  return isEnabled();
}

/** The user changes the permission in the system settings and comes back. */
const returnWith = (status: 'granted' | 'blocked') =>
  settle(async () => {
    phone.background();
    phone.set({ permissions: { [LOCATION]: status, [ALWAYS]: status } });
    phone.foreground();
  });

test('a damaged record counts as off, and a choice waits for its permission', async () => {
  phone.storage.set('ProductLocatorSettings', '{"isEnab');
  expect(await settle(init)).toBe(false);

  expect(await settle(enable)).toBe(false);
  expect(await returnWith('granted')).toBe(true);
  expect(await returnWith('blocked')).toBe(false);
  expect(phone.storage.get('ProductLocatorSettings')).toBe('{"isEnabled":true}');
  expect(await returnWith('granted')).toBe(true);
});

test('a choice that cannot be read at the start takes effect when the app comes back', async () => {
  phone.storage.set('ProductLocatorSettings', '{"isEnabled":true}');
  phone.facilities.faults.storage = true;
  // One store for all, as in the app.
  jest.doMock('jotai', () => jotai);
  let locator!: typeof ProductLocatorFunc;
  jest.isolateModules(() => {
    (require('../../Native/phone') as typeof import('../../Native/phone')).installPhone(phone.port);
    locator = require('./ProductLocatorFunc').ProductLocatorFunc;
  });
  await settle(locator.init);
  phone.facilities.faults.storage = false;
  // Unknown is not off: the background connection would stay away for good.
  expect([locator.isEnabled(), locator.isWaiting()]).toEqual([false, true]);
  await returnWith('granted');
  expect(locator.isEnabled()).toBe(true);
});

test('switching off holds while the permission is being looked at', async () => {
  await returnWith('granted');
  await settle(enable);
  phone.background();
  phone.foreground();
  expect(await settle(disable)).toBe(false);
  expect(await returnWith('granted')).toBe(false);
});
