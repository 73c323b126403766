import { holdDevice } from '../../../../simulator/testing/heldDevice';
import { wait } from '../../../../simulator/testing/phone';
import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import { UnsupportedColorIdError } from '../../../Models/errors';
import { DeviceModelType } from '../../../Models/ProductIds';
import { ColorIdFunc } from './ColorIdFunc';
import { DeviceColorUtils } from './DeviceColorUtils';

const hold = (model: DeviceModelType, colorId: number) =>
  holdDevice(DEVICE_MODEL_INFO_LIST.get(model) ?? null, { getColorId: async () => colorId });

test('a device keeps the colour that it reports, unless its model does not come in it', async () => {
  hold(DeviceModelType.NKP_NEK2, 9);
  await ColorIdFunc.query();
  await wait(100);
  expect(DeviceColorUtils.getConnectedDeviceColorId()).toBe(9);

  hold(DeviceModelType.NKP_LUN7, 200);
  await expect(ColorIdFunc.query()).rejects.toThrow(UnsupportedColorIdError);
  expect(DeviceColorUtils.getConnectedDeviceColorId()).toBe(9);
});
