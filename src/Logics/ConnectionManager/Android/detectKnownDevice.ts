import { AudioConnectionType } from '../../../Models/AudioConnectionType';
import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import { DeviceModelType, ProtocolType } from '../../../Models/ProductIds';
import { type BluetoothDeviceInfo, DeviceType } from '../../../Utils/BluetoothManagerAndroid';
import { logDebug, logDebugError } from '../../../Utils/log';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';
import { knownDeviceToNkDevice } from '../deviceRecords';
import { type KnownDevice, KnownDevices } from '../KnownDevices';
import type { IsWanted } from '../probe';
import { connectWithRetry, releaseOwn } from '../transportConnection';

/** A model may have left the catalogue since the device was stored. */
function canConnectToKnownDevice(known: KnownDevice | undefined): known is KnownDevice {
  const model = known && DEVICE_MODEL_INFO_LIST.get(known.moodelType);
  if (!model) return false;
  // The other GAIA v2 models are found by the scan, which also tells the bud's side.
  return (
    model.protocolType !== ProtocolType.GAIA_V2 || model.productId === DeviceModelType.NKP_NEK1
  );
}

export const isLeaDevice = ({ type }: BluetoothDeviceInfo): boolean =>
  type === DeviceType.LE || type === DeviceType.DUAL;

export const leaConnectionType = ({ type }: BluetoothDeviceInfo): AudioConnectionType =>
  type === DeviceType.LE
    ? AudioConnectionType.LEAUDIO_LEONLY_MODE
    : AudioConnectionType.LEAUDIO_DUAL_MODE;

async function detectLeaKnownDevice(
  links: readonly BluetoothDeviceInfo[],
  isWanted: IsWanted,
): Promise<NkDevice | null> {
  logDebug('detectLeaKnownDevice: START');
  for (const link of links.filter(isLeaDevice)) {
    const known = KnownDevices.getByConnectionId(link.address);
    if (!isWanted() || !canConnectToKnownDevice(known)) continue;
    const device = knownDeviceToNkDevice(known, leaConnectionType(link));
    const { deviceId, connectionId, modelInfo } = device;
    logDebug(
      `detectLeaKnownDevice: Known device is found. ${modelInfo.modelName} deviceId=${deviceId} connectionId=${connectionId}`,
    );
    try {
      await connectWithRetry(device, {
        windowMs: 12000,
        tries: 4,
        tryTimeoutMs: 3000,
        keepTrying: isWanted,
      });
      logDebug('detectLeaKnownDevice: END');
      return device;
    } catch (error) {
      logDebug(`detectLeaKnownDevice: Failed to connect to connectionId=${connectionId}`);
      logDebugError(error);
      await releaseOwn(device);
    }
  }
  logDebug('detectLeaKnownDevice: END');
  return null;
}

function detectA2dpKnownDevice(links: readonly BluetoothDeviceInfo[]): NkDevice | null {
  const known = links
    .map(({ address }) => KnownDevices.getByA2dpId(address))
    .find(canConnectToKnownDevice);
  return known ? knownDeviceToNkDevice(known) : null;
}

/** A device that was synchronised before; one on LE Audio comes connected, the others don't. */
export const detectKnownDevice = async (
  { leaDevices, a2dpDevices }: ConnectionManagerContext,
  isWanted: IsWanted = () => true,
): Promise<NkDevice | null> =>
  (await detectLeaKnownDevice(leaDevices, isWanted)) ?? detectA2dpKnownDevice(a2dpDevices);
