import { connectAnew } from '../../../../simulator/testing/connection';
import { holdDevice } from '../../../../simulator/testing/heldDevice';
import { failureOf } from '../../../../simulator/testing/operations';
import { wait } from '../../../../simulator/testing/phone';
import { LUN1_MODEL_INFO } from '../../../Models/records/LUN1';
import { BluetoothManagerAndroid } from '../../../Utils/BluetoothManagerAndroid';
import { getDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import { resetCell } from '../deviceCells';
import { DeviceNameFunc } from './DeviceNameFunc';
import { DeviceNameState } from './DeviceNameState';

test('a name that a slow device takes after the app has given it up shows all the same', async () => {
  const device = await connectAnew('LUN7');
  device.fault({ delayMs: 7000 });
  expect(await failureOf(DeviceNameFunc.mutate('Kitchen'), 8000)).toBeDefined();
  expect(DeviceNameFunc.getRefDeviceName()).toBe('NKP-LUN7');
  device.fault({ delayMs: undefined });
  await wait(20_000);
  expect([device.state.name, DeviceNameFunc.getRefDeviceName()]).toEqual(['Kitchen', 'Kitchen']);
});

test.each([
  { hasGone: true, name: 'NKP-LUN1', kept: undefined },
  { hasGone: false, name: 'Kitchen', kept: 'Kitchen' },
])('a late name counts only for the device that was asked; gone: $hasGone', async (row) => {
  const ask = jest.spyOn(BluetoothManagerAndroid, 'getCompleteNameFromGatt');
  ask.mockImplementation((_address, done) => void setTimeout(done, 9000, 'LE_R_Kitchen'));
  holdDevice(LUN1_MODEL_INFO);
  DeviceNameFunc.init();
  await Promise.all([DeviceNameFunc.queryFromGatt(), wait(8500)]);

  if (row.hasGone) holdDevice(LUN1_MODEL_INFO);
  await wait(1000);
  expect(DeviceNameFunc.getRefDeviceName()).toBe(row.name);
  expect(getDeviceAppSetting('lastDeviceName')).toBe(row.kept);
});

test('a name that is advertised in part is completed to the latest one', async () => {
  const ask = jest.spyOn(BluetoothManagerAndroid, 'getCompleteNameFromGatt');
  ask.mockImplementationOnce((_address, done) => done('Earbuds of my old aunt'));
  ask.mockImplementation((_address, done) => done(null));
  holdDevice(LUN1_MODEL_INFO, { setDeviceName: async () => {} });
  await DeviceNameFunc.queryFromGatt();
  await DeviceNameFunc.mutate('Earbuds of my old uncle');

  resetCell(DeviceNameState, 'Earbuds of my old');
  await DeviceNameFunc.queryFromGatt();
  expect(DeviceNameFunc.getRefDeviceName()).toBe('Earbuds of my old uncle');
});
