import { detectDeviceByBleScan } from '../../Logics/ConnectionManager/Android/detectDeviceByBleScan';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { KnownDevices } from '../../Logics/ConnectionManager/KnownDevices';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import type { NkDevice } from '../../Models/NkDevice';
import { DeviceModelType } from '../../Models/ProductIds';
import { logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';

/** Not every firmware knows the question, but each device advertises its id. */
async function tellModel(device: NkDevice): Promise<DeviceModelInfo | undefined> {
  const productId = await device.transport.getProductId?.().catch(logDebugError);
  if (productId !== undefined) return DEVICE_MODEL_INFO_LIST.get(productId);
  return (await detectDeviceByBleScan([{ address: device.connectionId }]))?.modelInfo;
}

/**
 * Rejects a device that is not the model of its record. One of the same chip that once missed the
 * question for its id may be kept as an STV2. An iPhone knows its devices by what they advertise.
 */
export async function confirmModel(device: NkDevice): Promise<void> {
  if (device.modelType !== DeviceModelType.NKP_STV2 || !isAndroid()) return;
  const model = await tellModel(device);
  if (model?.productId === device.modelType) return;
  if (model) {
    for (const known of KnownDevices.getByDeviceId(device.deviceId)) {
      await KnownDevices.add({ ...known, moodelType: model.productId });
    }
    // It comes back as what it is.
    await ConnectionManagerFunc.disconnect();
  }
  throw new Error(`The device does not confirm its model: ${model?.modelName}`);
}
