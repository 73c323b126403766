/** Makes device records out of what the app or a scan knows; each gets a transport of its own. */
import { AudioConnectionType } from '../../Models/AudioConnectionType';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { splitAdvertisedId } from '../../Models/ProductIds';
import type { FoundDevice } from '../../Native/modules/NkDeviceLeScanner';
import { createCommandTransport } from '../../Transports/createCommandTransport';
import { logDebug } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import type { KnownDevice } from './KnownDevices';

/** Fails for a model that has left the catalogue since the device was stored. */
export function knownDeviceToNkDevice(
  { deviceId, connectionId, moodelType }: KnownDevice,
  connectionType: AudioConnectionType = AudioConnectionType.CLASSIC,
): NkDevice {
  const modelInfo = DEVICE_MODEL_INFO_LIST.get(moodelType);
  if (!modelInfo) throw new Error(`knownDeviceToNkDevice: unknown model ${moodelType}`);
  return {
    deviceId,
    connectionId,
    modelType: moodelType,
    modelInfo,
    connectionType,
    transport: createCommandTransport(modelInfo.protocolType),
  };
}

/** Null for a model that is not in the catalogue. */
export function discoveredDeviceToNkDevice(found: FoundDevice): NkDevice | null {
  const { productId, channel: primaryChannelAdv } = splitAdvertisedId(found.productId);
  const modelInfo = DEVICE_MODEL_INFO_LIST.get(productId);
  if (!modelInfo) return null;
  const { name, brEdrAddr, earbudsId, isCompleteNameAndroid } = found;
  const deviceId =
    brEdrAddr || (earbudsId ? `${modelInfo.productId}${earbudsId}` : found.connectionId);
  const connectionId = (isAndroid() && brEdrAddr) || found.connectionId;
  logDebug(
    `discoveredDeviceToNkDevice: name=${name} deviceId=${deviceId} connectionId=${connectionId} ` +
      `isCompleteName=${isCompleteNameAndroid} primaryChannel=${primaryChannelAdv}`,
  );
  return {
    deviceId,
    connectionId,
    modelType: modelInfo.productId,
    modelInfo,
    connectionType: AudioConnectionType.CLASSIC,
    transport: createCommandTransport(modelInfo.protocolType),
    primaryChannelAdv,
    ...(name !== null && { leLocalName: name }),
    isCompleteLeAdvName: isCompleteNameAndroid,
    leRssiIos: found.rssiIos,
  };
}

/** The left bud of a model whose buds never swap roles: the right one is the one to connect. */
export const isOldEarbudsLch = ({ primaryChannelAdv, modelInfo }: NkDevice): boolean =>
  primaryChannelAdv === 'L' && !modelInfo.isRoleSwap;
