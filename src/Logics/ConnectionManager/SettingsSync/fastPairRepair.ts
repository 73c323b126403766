import { gfpsKeyData } from '../../../Models/gfpsKeyData';
import type { NkDevice } from '../../../Models/NkDevice';
import { DeviceModelType } from '../../../Models/ProductIds';
import { logDebug, logDebugError, logDebugYellowBox } from '../../../Utils/log';
import { getDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { primaryFirmware } from '../../DeviceUtils/DeviceUtils';

const { NKP_CUB2 } = DeviceModelType;
const FIRST_AFFECTED_VERSION = 0x1022;
const BLACK = 'BK';

const hexBytes = (text: string) =>
  (text.match(/../g) ?? []).map((pair) => Number.parseInt(pair, 16));

/**
 * An update may turn a CUB2 of any colour into a black one for Fast Pair. The identity that was kept
 * before the update goes back to the device then.
 */
export async function postProcess({ modelType, transport }: NkDevice): Promise<void> {
  logDebug('DeviceSettingsSync: postProcess');
  if (modelType !== NKP_CUB2 || primaryFirmware() < FIRST_AFFECTED_VERSION) return;
  const rows = gfpsKeyData.find(({ device }) => device === NKP_CUB2)?.data;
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
    await transport.setGfpsModelId?.(hexBytes(savedId));
    await transport.setGfpsPublicKey?.([...saved.publicKey]);
    await transport.setGfpsPrivateKey?.([...saved.privateKey]);
  } catch (error) {
    logDebugYellowBox('writeGfpsDataIfNeed', error);
  }
}
