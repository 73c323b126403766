import { DEVICE_MODEL_INFO_LIST } from '../../src/Models/DeviceModelInfoList';
import { modelCode } from '../devices/newRecord';

/** Every model of the catalogue, as the simulated phone names it. */
export const MODEL_CODES = DEVICE_MODEL_INFO_LIST.getProductIdList().map((id) =>
  modelCode(DEVICE_MODEL_INFO_LIST.get(id)?.modelName ?? ''),
);
