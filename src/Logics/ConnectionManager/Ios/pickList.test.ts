import '../../../../simulator/testing/iosPhone';
import { phone, wait } from '../../../../simulator/testing/phone';
import type { FoundDevice } from '../../../Native/modules/NkDeviceLeScanner';
import { IosLastChangedName } from '../../DeviceSettings/DeviceName/IosLastChangedName';
import {
  filterDiscoveredDevice,
  findConnectedBleDevice,
  supportsAutoBleConnection,
} from './pickList';

const [DAR6, LUN6, LUN7, SPK4, CUB2] = ['DAR6', 'LUN6', 'LUN7', 'SPK4', 'CUB2'].map(
  (code) => phone.device(code).state.productId,
) as [number, number, number, number, number];

const ADDRESS = '5C:4E:56:00:0E:01';
const route = (name: string) => ({ uid: `${ADDRESS}-tacl`, name });

const found = (fields: Partial<FoundDevice>): FoundDevice => ({
  productId: DAR6,
  name: 'Mine',
  isCompleteNameAndroid: true,
  brEdrAddr: ADDRESS,
  connectionId: 'id',
  rssiIos: -75,
  ...fields,
});

beforeAll(async () => {
  const saved = IosLastChangedName.save({ deviceId: 'renamed', lastChangedName: 'Old Name' });
  await wait(1);
  await saved;
});

test.each([
  ['the name of the route', {}, 'Mine', true],
  ['the least signal', { rssiIos: -76 }, 'Mine', false],
  ['another name', {}, 'Yours', false],
  ['another name with the address of the route', { brEdrAddr: ADDRESS }, 'Yours', true],
  ['no name', { name: null }, 'Mine', false],
  ['a prefix of the advertisement', { name: 'BLE_Mine' }, 'Mine', true],
  ['the side of a lone bud', { name: 'L_Mine' }, 'Mine', false],
  ['names that differ late', { name: 'Fourteen signs, A' }, 'Fourteen signs, B', true],
  ['a route that has the name of the model', {}, 'NKP-DAR6', true],
  ['a route that has its last name', { brEdrAddr: 'renamed' }, 'Old Name', true],
  ['a speaker, whatever its name', { productId: SPK4 }, 'Yours', true],
  ['one that is reached by classic GATT', { productId: LUN7 }, 'Mine', false],
  ['one that is taken without asking', { productId: LUN6 }, 'Mine', false],
  ['an unknown model', { productId: 999 }, 'Mine', false],
])('offers or leaves out: %s', (_, fields, routeName, isOffered) => {
  const offered = filterDiscoveredDevice(
    [found({ brEdrAddr: 'another', ...fields })],
    [route(routeName)],
  );
  expect(offered).toHaveLength(isOffered ? 1 : 0);
});

test('offers the nearest first', () => {
  const signals = [-70, -50, -60].map((rssiIos) => found({ rssiIos }));
  const offered = filterDiscoveredDevice(signals, [route('Mine')]);
  expect(offered.map(({ leRssiIos }) => leRssiIos)).toEqual([-50, -60, -70]);
});

test.each([
  [{ productId: LUN6 }, 'NKP-LUN6'],
  [{ productId: LUN6, brEdrAddr: '5C:4E:56:00:0E:02' }, undefined],
  [{ productId: LUN6 | 0x8000 }, undefined],
  [{ productId: DAR6 }, undefined],
])('takes %o by itself: %s', (fields, model) => {
  const device = findConnectedBleDevice([found(fields)], [route('Other')]);
  expect(device?.modelInfo.modelName).toBe(model);
});

test('takes only some models while the app is in the background', () => {
  phone.background();
  expect([LUN6, CUB2].map(supportsAutoBleConnection)).toEqual([false, true]);
  phone.foreground();
  expect([LUN6, CUB2].map(supportsAutoBleConnection)).toEqual([true, true]);
});
