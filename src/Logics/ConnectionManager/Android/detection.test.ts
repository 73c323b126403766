import { phone, wait } from '../../../../simulator/testing/phone';
import type { FoundDevice } from '../../../Native/modules/NkDeviceLeScanner';
import { type BluetoothDeviceInfo, DeviceType } from '../../../Utils/BluetoothManagerAndroid';
import { createConnectionManagerContext } from '../ConnectionManagerContext';
import { type KnownDevice, KnownDevices } from '../KnownDevices';
import { detectDeviceByBleScan, findConnectedBleDevice } from './detectDeviceByBleScan';
import { detectKnownDevice } from './detectKnownDevice';
import { hasAppUuids, includeAirohaUuid, includeGaiaUuid } from './serviceUuids';

const link = (address: string): BluetoothDeviceInfo => ({
  address,
  name: address,
  uuids: [],
  type: DeviceType.CLASSIC,
});

const known = (a2dpId: string, moodelType: number) =>
  ({
    deviceId: a2dpId,
    connectionId: a2dpId,
    a2dpId,
    moodelType,
    lastConnectedTimeMsec: 0,
  }) as KnownDevice;

async function store(...devices: KnownDevice[]): Promise<void> {
  phone.storage.set('KnownDevices', JSON.stringify(devices));
  const loaded = KnownDevices.load();
  await wait(1);
  await loaded;
}

test.each([
  ['00001101-0000-1000-8000-00805f9b34fb', [true, false, false]],
  ['00001101-0000-1000-8000-00805F9B34FB', [false, false, false]],
  ['00001107-d102-11e1-9b23-00025b00a5a5', [true, true, false]],
  ['a5a5005b-0200-239b-e111-02d107110000', [true, true, false]],
  ['00000000-2950-4142-ad46-07a9889584d9', [true, false, true]],
  ['d9849588-a907-46ad-4241-502900000000', [true, false, true]],
])('the services behind %s', (uuid, expected) => {
  expect([hasAppUuids, includeGaiaUuid, includeAirohaUuid].map((test) => test([uuid]))).toEqual(
    expected,
  );
});

test('takes the first known device that may be connected', async () => {
  // DAR6 is found by the scan alone, 99 has left the catalogue, NEK1 is the one of its kind.
  await store(known('D', 14), known('X', 99), known('N', 18), known('L', 17));
  const found = async (...addresses: string[]) => {
    const context = { ...createConnectionManagerContext(), a2dpDevices: addresses.map(link) };
    return (await detectKnownDevice(context))?.modelInfo.modelName;
  };
  expect(await found('D', 'X')).toBeUndefined();
  expect(await found('D', 'X', 'N', 'L')).toBe('NKP-NEK1');
  expect(await found('L', 'N')).toBe('NKP-LUN6');
});

const advertised = (fields: Partial<FoundDevice>): FoundDevice => ({
  productId: 14,
  name: 'LE_Mine',
  isCompleteNameAndroid: true,
  brEdrAddr: null,
  connectionId: 'le',
  rssiIos: -50,
  ...fields,
});

test.each([
  ['its classic address', [advertised({ brEdrAddr: 'A' })], { deviceId: 'A', connectionId: 'A' }],
  ['its own address', [advertised({ connectionId: 'A' })], { deviceId: 'A', connectionId: 'A' }],
  ['an id of the pair', [advertised({ connectionId: 'A', earbudsId: '77' })], { deviceId: '1477' }],
  [
    'the left bud',
    [advertised({ brEdrAddr: 'A', productId: 0x8011 })],
    { modelType: 17, primaryChannelAdv: 'L' },
  ],
  ['nobody linked', [advertised({})], undefined],
  // The first match decides, whatever comes after it.
  [
    'an unknown model',
    [advertised({ brEdrAddr: 'A', productId: 999 }), advertised({ brEdrAddr: 'A' })],
    undefined,
  ],
])('a scan that finds %s', (_, found, expected) => {
  const device = findConnectedBleDevice(found, [link('A')]);
  if (expected) expect(device).toMatchObject(expected);
  else expect(device).toBeNull();
});

test('a scan waits for the right bud of buds that never swap their roles', async () => {
  const device = phone.device('DAR1');
  device.change({ buds: { primary: 'L' } });
  phone.link('DAR1');
  let found: unknown;
  const scan = detectDeviceByBleScan([device.bluetoothInfo()]).then((result) => {
    found = result?.primaryChannelAdv;
  });
  await wait(5000);
  expect(found).toBeUndefined();
  device.change({ buds: { primary: 'R' } });
  await wait(2000);
  await scan;
  expect(found).toBe('R');
});
