import { holdDevice } from '../../../simulator/testing/heldDevice';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { getConnectedDevice, setConnectedDevice } from './ConnectedDevice';

test('holds a copy and tells the transport its model, where it wants to know', () => {
  const setModelType = jest.fn();
  holdDevice(LUN6_MODEL_INFO, { setModelType });
  expect(setModelType).toHaveBeenCalledWith(LUN6_MODEL_INFO.productId);

  const found = { ...getConnectedDevice() } as NonNullable<ReturnType<typeof getConnectedDevice>>;
  setConnectedDevice(found);
  found.deviceId = 'changed later';
  expect(getConnectedDevice()?.deviceId).toBe('00:11:22:33:44:55');

  holdDevice(LUN6_MODEL_INFO); // a transport without the operation
  holdDevice(null);
  expect(getConnectedDevice()).toBeNull();
});
