import { done } from '../../../simulator/testing/operations';
import { phone } from '../../../simulator/testing/phone';
import { DeviceColor } from '../DeviceSettings/DeviceColor/DeviceColor';
import { type KnownDevice, KnownDevices } from './KnownDevices';

const device = (id: string, fields: Partial<KnownDevice> = {}) =>
  ({
    deviceId: id,
    connectionId: id,
    moodelType: 17,
    a2dpId: id,
    lastConnectedTimeMsec: 1,
    ...fields,
  }) as KnownDevice;
const stored = () => JSON.parse(phone.storage.get('KnownDevices') ?? '[]');

test('known devices keep their places, newest first', async () => {
  await done(KnownDevices.load());
  expect(KnownDevices.exists()).toBe(false);
  for (const id of ['A', 'B']) await done(KnownDevices.add(device(id)));
  await done(KnownDevices.add(device('A', { lastConnectedTimeMsec: 2 })));
  await done(KnownDevices.add(device('A2', { deviceId: 'A', a2dpId: 'A2-tacl' })));
  expect(stored().map(({ connectionId }: KnownDevice) => connectionId)).toEqual(['A2', 'B', 'A']);
  expect(KnownDevices.getByConnectionId('A')?.lastConnectedTimeMsec).toBe(2);
  expect(KnownDevices.getByA2dpId('A2-tsco')?.connectionId).toBe('A2');
  await done(KnownDevices.remove('A'));
  expect(stored()).toEqual([device('B')]);
});

test.each([
  ['no JSON', '{'],
  ['another kind of value', '{"deviceId":"A"}'],
  ['damaged entries', '[null,{"deviceId":"A"}]'],
])('%s in the storage counts as nothing known', async (_, text) => {
  phone.storage.set('KnownDevices', text);
  phone.storage.set('DeviceColor', text);
  await done(Promise.all([KnownDevices.load(), DeviceColor.load()]));
  expect(KnownDevices.exists()).toBe(false);
  expect([DeviceColor.getColorId('A', 3), DeviceColor.isFirstSetting('A')]).toEqual([3, true]);
});

test('colours are told to who listens, once they are stored', async () => {
  const heard: unknown[] = [];
  const unsubscribe = DeviceColor.subscribe((record) => heard.push(record.colorId));
  const colour = (colorId: number) => ({ deviceId: 'A', colorId, isFirstSetting: false });
  await done(DeviceColor.save(colour(2)));
  phone.facilities.faults.storage = true;
  await expect(done(DeviceColor.save(colour(4)))).rejects.toThrow('Storage failed');
  phone.facilities.faults.storage = false;
  unsubscribe();
  await done(DeviceColor.save(colour(5)));
  expect(heard).toEqual([2]);
  expect(JSON.parse(phone.storage.get('DeviceColor') ?? '')).toEqual([colour(5)]);
});
