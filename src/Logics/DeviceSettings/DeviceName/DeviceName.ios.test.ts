import { setAsTold } from '../deviceCells';
import '../../../../simulator/testing/iosPhone';
import { holdDevice } from '../../../../simulator/testing/heldDevice';
import { phone, wait } from '../../../../simulator/testing/phone';
import { LUN1_MODEL_INFO } from '../../../Models/records/LUN1';
import { NEK1_MODEL_INFO } from '../../../Models/records/NEK1';
import { QEN2_MODEL_INFO } from '../../../Models/records/QEN2';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { BudsInfoState } from '../BudsInfo/BudsInfoState';
import { DeviceNameFunc } from './DeviceNameFunc';
import { IosLastChangedName } from './IosLastChangedName';

test.each([
  { model: NEK1_MODEL_INFO, sent: 'Gym' },
  { model: LUN1_MODEL_INFO, sent: 'Gym    ' },
  { model: QEN2_MODEL_INFO, sent: 'Gym      ' },
])('$model.modelName gets "$sent", and the phone keeps the old name', async ({ model, sent }) => {
  const setDeviceName = jest.fn(async () => {});
  holdDevice(model, { setDeviceName });
  setAsTold(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
  DeviceNameFunc.init();
  await DeviceNameFunc.mutate('Gym');
  expect(setDeviceName.mock.calls).toEqual([[sent]]);
  expect(DeviceNameFunc.getRefDeviceName()).toBe('Gym');
  expect(IosLastChangedName.get(getConnectedDevice()?.deviceId ?? '')).toBe(model.modelName);
});

test.each([
  { model: LUN1_MODEL_INFO, name: 'Kitchen' },
  { model: NEK1_MODEL_INFO, name: 'NKP-NEK1' },
])("the phone's word on the name counts only for a device that tells none", async (row) => {
  holdDevice(row.model);
  DeviceNameFunc.init();
  phone.emit('GaiaV2Module', 'deviceNameChanged', { device_name: 'LE_R_Kitchen' });
  await wait(10);
  expect(DeviceNameFunc.getRefDeviceName()).toBe(row.name);
});

test.each([
  ['[{"deviceId":"a","lastChangedName":"Old"},null]', 'Old'],
  ['[{"deviceId":"a","last', null],
  ['{"deviceId":"a","lastChangedName":"Old"}', null],
])('the stored names %s give %p', async (stored, name) => {
  phone.storage.set('IosLastChangedNames', stored);
  await Promise.all([IosLastChangedName.load(), wait(10)]);
  expect(IosLastChangedName.get('a')).toBe(name);
});
