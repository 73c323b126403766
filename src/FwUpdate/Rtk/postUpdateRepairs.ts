/** Settings that an update changes on two models, put back after it. */
import { getDeviceAppSetting } from '../../Logics/ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { writeGfpsRow } from '../../Logics/ConnectionManager/SettingsSync/fastPairRepair';
import { GfpsModelIdFunc } from '../../Logics/DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { SidetoneFunc } from '../../Logics/DeviceSettings/Sidetone/SidetoneFunc';
import { SystemControlFunc } from '../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { gfpsKeyData } from '../../Models/gfpsKeyData';
import { DeviceModelType } from '../../Models/ProductIds';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { reconnect, unawaited } from '../run/commonSteps';

export const RESTART_MS = 5000;
export const AUDIO_LINK_MS = 10000;

const FIRST_STV2_WITH_SIDETONE = 0x1004;

type Repair = (device: NkDevice, prevVersion: number) => Promise<void>;

const doPostProcessForStv2: Repair = async (_device, prevVersion) => {
  if (prevVersion < FIRST_STV2_WITH_SIDETONE) await SidetoneFunc.mutate(1, 1);
};

/** The new firmware may come with the Fast Pair identity of another colour. */
const doPostProcessForCub2: Repair = async (device) => {
  const savedId = getDeviceAppSetting('cub2GfpsModelId');
  if (savedId === undefined) throw new Error('CUB2 repair: no model id was kept');
  if (savedId === GfpsModelIdFunc.getRefGfpsModelId()) return logDebug('CUB2 repair: not needed');
  const row = gfpsKeyData
    .find((entry) => entry.device === device.modelType)
    ?.data.find(({ modelId }) => modelId === savedId);
  if (!row) throw new Error(`CUB2 repair: no identity for ${savedId}`);

  await writeGfpsRow(device, row);
  logDebug(`CUB2 repair: wrote ${savedId}`);
  unawaited(SystemControlFunc.rebootDevice());
  await sleep_promise(RESTART_MS);
  await reconnect(device).catch(logDebugError);
  await ConnectionManagerFunc.waitForA2dpConnection(AUDIO_LINK_MS);
};

const repairs: Partial<Record<DeviceModelType, Repair>> = {
  [DeviceModelType.NKP_STV2]: doPostProcessForStv2,
  [DeviceModelType.NKP_CUB2]: doPostProcessForCub2,
};

/** Never fails: a repair does not turn a completed update into a failed one. */
export const dofwUpdatePostPropcess: Repair = async (device, prevVersion) =>
  repairs[device.modelType]?.(device, prevVersion).catch(logDebugError);
