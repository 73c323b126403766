import { DEVICE_MODEL_INFO_LIST } from '../../../../src/Models/DeviceModelInfoList';
import type { DeviceRecord, Patch } from '../../../devices/DeviceRecord';
import { modelByCode, modelCode, newRecord } from '../../../devices/newRecord';
import type { SimulatedDevice } from '../../../devices/SimulatedDevice';
import { HEALTHY } from '../../connection';
import { phone } from '../../phone';

/** The models that this phone can update. */
export const UPDATABLE_MODELS = DEVICE_MODEL_INFO_LIST.getAll()
  .filter(({ supportFeatures }) => supportFeatures.fwUpdate)
  .map(({ modelName }) => modelCode(modelName));

/** The phone has no update files, and remembers no update. */
export function forgetUpdates(): void {
  const { files, internet, shown } = phone.facilities;
  for (const uri of files.uris()) files.delete(uri);
  for (const key of phone.storage.keys()) {
    if (/^(DEVICE_APP_SETTINGS|UpdateSuccessCheck)/.test(key)) phone.storage.remove(key);
  }
  internet.faults.clear();
  Object.assign(shown, { alerts: [], opened: [] });
}

/** A device as it left the box, for which the service has the next version. */
export function outdated(code: string, patch: Patch<DeviceRecord> = {}): SimulatedDevice {
  const device = phone.device(code);
  device.fault(HEALTHY);
  device.change(newRecord(modelByCode(code)));
  device.change(patch);
  const newer = { [code]: device.state.firmware.primary + 1 };
  phone.set({ latestFirmware: { ...phone.state.latestFirmware, ...newer } });
  return device;
}
