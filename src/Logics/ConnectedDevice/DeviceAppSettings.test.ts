import { phone, wait } from '../../../simulator/testing/phone';
import {
  getDeviceAppSetting,
  loadDeviceAppSettings,
  saveDeviceAppSetting,
} from './DeviceAppSettings';

const stored = (id: string) => phone.storage.get(`DEVICE_APP_SETTINGS_${id}`);
const store = (id: string, text: string) => phone.storage.set(`DEVICE_APP_SETTINGS_${id}`, text);
const done = (...operations: Promise<unknown>[]) => Promise.all([...operations, wait(10)]);

test('every device keeps its own settings', async () => {
  store('A', '{"lastNcPreset":2}');
  await done(loadDeviceAppSettings('A'));
  expect(getDeviceAppSetting('lastNcPreset')).toBe(2);

  await done(loadDeviceAppSettings('B'));
  expect(getDeviceAppSetting('lastNcPreset')).toBeUndefined();
  await done(saveDeviceAppSetting('lastHtLevel', 1), saveDeviceAppSetting('misplaceAlert', true));
  expect(stored('A')).toBe('{"lastNcPreset":2}');
  expect(stored('B')).toBe('{"lastHtLevel":1,"misplaceAlert":true}');
});

test.each(['{"lastNcPreset":', '[1]', 'null', '"text"'])(
  'the damaged record %s counts as absent and is replaced by the next save',
  async (damaged) => {
    store('A', '{"lastNcPreset":2}');
    store('C', damaged);
    await done(loadDeviceAppSettings('A'));
    await done(loadDeviceAppSettings('C'));
    await done(saveDeviceAppSetting('lastHtLevel', 3));
    expect(stored('C')).toBe('{"lastHtLevel":3}');
  },
);

test('a value of another type counts as absent, and the others stay', async () => {
  store('E', '{"lastHtLevel":"3","lastNcPreset":2,"bypassedEq":{"bank":5}}');
  await done(loadDeviceAppSettings('E'));
  await done(saveDeviceAppSetting('recentTimerId', '1'));
  expect(stored('E')).toBe('{"lastNcPreset":2,"bypassedEq":{"bank":5},"recentTimerId":"1"}');
});

test('of two loads that overlap, the one requested last wins', async () => {
  store('A', '{"lastNcPreset":2}');
  store('B', '{"lastNcPreset":5}');
  const { getItem } = phone.port.storage;
  const slow = jest
    .spyOn(phone.port.storage, 'getItem')
    .mockImplementationOnce((key) => phone.work(() => phone.storage.get(key), 500))
    .mockImplementation(getItem);

  const loads = [loadDeviceAppSettings('A'), loadDeviceAppSettings('B')];
  await wait(600);
  await Promise.all(loads);
  slow.mockRestore();

  expect(getDeviceAppSetting('lastNcPreset')).toBe(5);
  await done(saveDeviceAppSetting('lastHtLevel', 1));
  expect(stored('A')).toBe('{"lastNcPreset":2}');
});

test('a value that could not be stored stays in force and goes with the next save', async () => {
  await done(loadDeviceAppSettings('D'));
  phone.facilities.faults.storage = true;
  const failed = saveDeviceAppSetting('lastNcPreset', 4).catch((error: Error) => error.message);
  await wait(10);
  expect(await failed).toBe('Storage failed');
  phone.facilities.faults.storage = false;

  await done(saveDeviceAppSetting('lastHtLevel', 1));
  expect(stored('D')).toBe('{"lastNcPreset":4,"lastHtLevel":1}');
});
