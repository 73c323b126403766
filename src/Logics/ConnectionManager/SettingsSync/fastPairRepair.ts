import { type GfpsRow, gfpsKeyData } from '../../../Models/gfpsKeyData';
import { DeviceModelType } from '../../../Models/ProductIds';
import { hex2Bytes } from '../../../Utils/Converters';
import { logDebug, logDebugError, logDebugYellowBox } from '../../../Utils/log';
import { getDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { primaryFirmware } from '../../DeviceUtils/DeviceUtils';

const { NKP_CUB2 } = DeviceModelType;
const FIRST_AFFECTED_VERSION = 0x1022;
const BLACK = 'BK';

/** A write that fails leaves out those after it. */
export async function writeGfpsRow({ transport }: NkDevice, row: GfpsRow): Promise<void> {
  await transport.setGfpsModelId?.(hex2Bytes(row.modelId));
  await transport.setGfpsPublicKey?.([...row.publicKey]);
  await transport.setGfpsPrivateKey?.([...row.privateKey]);
}

/**
 * An update may turn a CUB2 of any colour into a black one for Fast Pair. The identity that was kept
 * before the update goes back to the device then.
 */
export async function postProcess(device: NkDevice): Promise<void> {
  logDebug('DeviceSettingsSync: postProcess');
  if (device.modelType !== NKP_CUB2 || primaryFirmware() < FIRST_AFFECTED_VERSION) return;
  const rows = gfpsKeyData.find((entry) => entry.device === NKP_CUB2)?.data;
  const savedId = getDeviceAppSetting('cub2GfpsModelId');
  if (!rows || !savedId) return;
  const saved = rows.find(({ modelId }) => modelId === savedId);
  if (!saved) {
    // It would fail every later synchronisation of this device.
    logDebugError('writeGfpsDataIfNeed: savedGfpData == null');
    return;
  }
  const currentId = GfpsModelIdFunc.getRefGfpsModelId();
  const isBlack = rows.some((row) => row.colorName === BLACK && row.modelId === currentId);
  if (!isBlack || currentId === savedId) return;
  logDebug(`CUB2 writeGfpsDataIfNeed: current=${currentId} target=${savedId}`);
  try {
    await writeGfpsRow(device, saved);
  } catch (error) {
    logDebugYellowBox('writeGfpsDataIfNeed', error);
  }
}
