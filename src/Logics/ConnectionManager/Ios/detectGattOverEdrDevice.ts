import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import { DeviceModelType, ProtocolType } from '../../../Models/ProductIds';
import { logDebug } from '../../../Utils/log';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { knownDeviceToNkDevice } from '../deviceRecords';
import { KnownDevices } from '../KnownDevices';
import { type IsWanted, identifyByProductId, type Probe, runProbe } from '../probe';
import { GattOverEdr } from './GattOverEdr';

const probe: Probe = {
  name: 'detectUnknownGattOverEdrDevice',
  protocol: ProtocolType.AIROHA,
  placeholder: DeviceModelType.NKP_LUN7,
  tryTimeoutMs: 4000,
  identify: identifyByProductId('detectUnknownGattOverEdrDevice'),
  // The link's id is the phone's own; the address names the device in all that is stored about it.
  deviceIdOf: async ({ transport, deviceId }) => (await transport.getBdAddress?.()) || deviceId,
};

function detectKnownGattOverEdrDevice(ids: readonly string[]): NkDevice | null {
  const known = ids
    .flatMap((id) => KnownDevices.getByConnectionId(id) ?? [])
    .find(({ moodelType }) => DEVICE_MODEL_INFO_LIST.get(moodelType));
  if (!known) return null;
  const device = knownDeviceToNkDevice(known);
  logDebug(
    `detectKnownGattOverEdrDevice: ${device.modelInfo.modelName}(${device.connectionId}) is connected`,
  );
  return device;
}

/** A known device comes unconnected, a new one connected and held. */
export async function detectGattOverEdrDevice(isWanted: IsWanted): Promise<NkDevice | null> {
  const ids = await GattOverEdr.getConnectedUuid();
  const known = detectKnownGattOverEdrDevice(ids);
  if (known) return known;
  for (const id of ids) {
    const device = isWanted() ? await runProbe(probe, id, isWanted) : null;
    if (device) return device;
  }
  return null;
}
