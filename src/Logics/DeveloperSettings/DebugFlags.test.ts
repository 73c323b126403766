import { phone, wait } from '../../../simulator/testing/phone';
import * as flags from './DebugFlags';

const load = () => Promise.all([flags.init(), wait(10)]);

test('only the stored text "on" switches a flag on', async () => {
  const { debugFlagTitles: titles } = flags;
  phone.storage.set(titles.enableLimitedFeatures, 'on');
  phone.storage.set(titles.connectionDelayMode, 'ON');
  phone.storage.set(titles.useAppDevUpdate, 'on');
  phone.storage.set(titles.useTestUpdate, 'on');
  phone.storage.set('isActiveDebugSetting', '');
  expect([flags.isEnabledLimitedFeatures(), flags.checkActiveDebugSettings()]).toEqual([
    false,
    false,
  ]);

  await load();
  expect([flags.isEnabledLimitedFeatures(), flags.checkActiveDebugSettings()]).toEqual([
    true,
    true,
  ]);
  expect(flags.isEnabledConnectionDelayMode()).toBe(false);
  expect(flags.getFwUpdateDataSuffix()).toBe('-test-appdev');
});

test('a storage that fails leaves every flag off', async () => {
  phone.facilities.faults.storage = true;
  await load();
  expect(flags.isEnabledLimitedFeatures()).toBe(false);
  phone.facilities.faults.storage = false;
});
