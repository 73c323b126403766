import * as jotai from 'jotai';
import { phone, wait } from '../../../simulator/testing/phone';

const KEY = 'BackgroundConnectionSetting';

/** The setting as the app finds it at a start. */
async function start(stored: string | undefined, isLocatorOn: boolean, isWaiting: boolean) {
  if (stored === undefined) phone.storage.remove(KEY);
  else phone.storage.set(KEY, stored);
  const locator = { isOn: isLocatorOn, isWaiting, changed: () => {} };
  let Func!: typeof import('./BackgroundConnectionSettingFunc').BackgroundConnectionSettingFunc;
  // One store for all, as in the app.
  jest.doMock('jotai', () => jotai);
  jest.isolateModules(() => {
    (require('../../Native/phone') as typeof import('../../Native/phone')).installPhone(phone.port);
    jest.doMock('../ProductLocator/ProductLocatorFunc', () => ({
      ProductLocatorFunc: {
        isEnabled: () => locator.isOn,
        isWaiting: () => locator.isWaiting,
        subscribeSetting: (callback: () => void) => {
          locator.changed = callback;
          return () => {};
        },
      },
    }));
    Func = require('./BackgroundConnectionSettingFunc').BackgroundConnectionSettingFunc;
  });
  const done = Func.init();
  await wait(10);
  await done;
  return {
    Func,
    setLocator: async (on: boolean) => {
      Object.assign(locator, { isOn: on, isWaiting: false });
      locator.changed();
      await wait(10);
    },
  };
}

const ON = '{"isEnabled":true}';
const OFF = '{"isEnabled":false}';

test.each([
  { stored: undefined, locator: 'on', isEnabled: true, storedAfter: ON },
  { stored: undefined, locator: 'off', isEnabled: false, storedAfter: null },
  { stored: ON, locator: 'off', isEnabled: false, storedAfter: OFF },
  { stored: ON, locator: 'without its permission', isEnabled: false, storedAfter: ON },
  { stored: OFF, locator: 'on', isEnabled: false, storedAfter: OFF },
  { stored: '{', locator: 'on', isEnabled: true, storedAfter: ON },
])('$stored stored, locator $locator', async ({ stored, locator, isEnabled, storedAfter }) => {
  const isOn = locator === 'on';
  const { Func, setLocator } = await start(stored, isOn, locator === 'without its permission');
  expect([Func.get().isEnabled, phone.storage.get(KEY)]).toEqual([isEnabled, storedAfter]);
  await setLocator(!isOn);
  expect(Func.get().isEnabled).toBe(!isOn);
});
