import * as jotai from 'jotai';
import { phone, wait } from '../../../simulator/testing/phone';

const KEY = 'BackgroundConnectionSetting';

/** The setting as the app finds it at a start. */
async function start(stored: string | undefined, isLocatorOn: boolean) {
  if (stored === undefined) phone.storage.remove(KEY);
  else phone.storage.set(KEY, stored);
  const locator = { isOn: isLocatorOn, changed: () => {} };
  let Func!: typeof import('./BackgroundConnectionSettingFunc').BackgroundConnectionSettingFunc;
  // One store for all, as in the app.
  jest.doMock('jotai', () => jotai);
  jest.isolateModules(() => {
    (require('../../Native/phone') as typeof import('../../Native/phone')).installPhone(phone.port);
    jest.doMock('../ProductLocator/ProductLocatorFunc', () => ({
      ProductLocatorFunc: {
        isEnabled: () => locator.isOn,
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
      locator.isOn = on;
      locator.changed();
      await wait(10);
    },
  };
}

const ON = '{"isEnabled":true}';
const OFF = '{"isEnabled":false}';

test.each([
  ['nothing', undefined, true, true, ON],
  ['nothing', undefined, false, false, null],
  ['on', ON, false, false, OFF],
  ['off', OFF, true, false, OFF],
  ['a damaged text', '{', true, true, ON],
])('%s stored (%s), locator on: %s', async (_, stored, isLocatorOn, isEnabled, storedAfter) => {
  const { Func, setLocator } = await start(stored, isLocatorOn);
  expect([Func.get().isEnabled, phone.storage.get(KEY)]).toEqual([isEnabled, storedAfter]);
  await setLocator(!isLocatorOn);
  expect(Func.get().isEnabled).toBe(!isLocatorOn);
});
