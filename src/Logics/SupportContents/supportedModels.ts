import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { timezone } from '../../Utils/Constants';
import {
  getDeviceModelTypeListForUtility,
  salesRegionByTimezone,
} from '../DeviceUtils/DeviceUtils';

/** What is sold where the user lives, and what they own. */
export const supportedModels = (): DeviceModelInfo[] =>
  getDeviceModelTypeListForUtility()
    .flatMap((id) => DEVICE_MODEL_INFO_LIST.get(id) ?? [])
    .filter((model) => salesRegionByTimezone(model, timezone));
