import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { detectDeviceByBleScan } from '../../Logics/ConnectionManager/Android/detectDeviceByBleScan';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { KnownDevices } from '../../Logics/ConnectionManager/KnownDevices';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { DeviceModelType, ProtocolType } from '../../Models/ProductIds';
import { logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';

const SCAN_MS = 5000;

/** By its id. Not every firmware knows the question, but each device advertises the answer. */
async function tellModel(device: NkDevice): Promise<DeviceModelInfo | undefined> {
  const productId = await device.transport.getProductId?.().catch(logDebugError);
  if (productId !== undefined) return DEVICE_MODEL_INFO_LIST.get(productId);
  return (await detectDeviceByBleScan([{ address: device.connectionId }], SCAN_MS))?.modelInfo;
}

/**
 * Rejects a device that is not the model of its record. Android may have taken one for an STV2 that once
 * missed the question for its id, and knows those of GAIA v3 by their names, which anybody can change.
 */
export async function confirmModel(device: NkDevice): Promise<void> {
  const { modelType, modelInfo, deviceId } = device;
  const mustTell = modelType === DeviceModelType.NKP_STV2;
  if (!isAndroid() || !(mustTell || modelInfo.protocolType === ProtocolType.GAIA_V3)) return;
  const model = await tellModel(device);
  if (model?.productId === modelType || !(model || mustTell)) return;
  if (model) {
    for (const known of KnownDevices.getByDeviceId(deviceId)) {
      await KnownDevices.add({ ...known, moodelType: model.productId });
    }
    // It comes back as what it is.
    await ConnectionManagerFunc.disconnect();
  }
  throw new Error(`${modelInfo.modelName} tells to be ${model?.modelName}`);
}
