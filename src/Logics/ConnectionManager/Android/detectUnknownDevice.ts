/** Finds out which device hangs on an audio link by connecting to it and asking. */
import type { DeviceModelInfo } from '../../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import { ConnectionMode } from '../../../Models/DeviceSettingTypes';
import { DeviceModelType, ProtocolType } from '../../../Models/ProductIds';
import type { BluetoothDeviceInfo } from '../../../Utils/BluetoothManagerAndroid';
import { logDebug } from '../../../Utils/log';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { DeviceNameFunc } from '../../DeviceSettings/DeviceName/DeviceNameFunc';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';
import { KnownDevices } from '../KnownDevices';
import {
  type IsWanted,
  identifyByProductId,
  modelOf,
  type Probe,
  runProbe,
  unknown,
} from '../probe';
import { isLeaDevice, leaConnectionType } from './detectKnownDevice';
import { includeAirohaUuid, includeGaiaUuid, includeSppUuid } from './serviceUuids';

/** The catalogue's order decides between models whose names begin alike. */
function gaiaV3Model(name: string): DeviceModelInfo {
  const model = DEVICE_MODEL_INFO_LIST.getAll().find(
    ({ protocolType, modelName }) =>
      protocolType === ProtocolType.GAIA_V3 &&
      name.toLowerCase().startsWith(modelName.toLowerCase()),
  );
  if (!model) throw new Error(`detectGaiaV3Device: ${name} is unknown`);
  if (name.startsWith('NKP-ORB8MK2')) {
    throw new Error('detectGaiaV3Device: detected device is not supported');
  }
  return model;
}

const airohaProbe: Probe = {
  name: 'detectAirohaDevice',
  protocol: ProtocolType.AIROHA,
  placeholder: DeviceModelType.NKP_LUN7,
  tryTimeoutMs: 4000,
  prepare: async ({ transport }) => transport.setConnectionMode?.(ConnectionMode.SPP),
  identify: identifyByProductId('detectAirohaDevice'),
};

const gaiaV3Probe: Probe = {
  name: 'detectGaiaV3Device',
  protocol: ProtocolType.GAIA_V3,
  placeholder: DeviceModelType.NKP_LUN6,
  tryTimeoutMs: 4000,
  identify: async () => {
    await DeviceNameFunc.query();
    const name = DeviceNameFunc.getRefDeviceName();
    logDebug(`detectGaiaV3Device: NK-GAIAV3 device is connected ${name}`);
    const model = gaiaV3Model(name);
    logDebug(`detectGaiaV3Device: ${model.modelName} is connected`);
    return model;
  },
};

const rtkProbe: Probe = {
  name: 'detectRtkDevice',
  protocol: ProtocolType.RTK,
  placeholder: DeviceModelType.NKP_STV2,
  tryTimeoutMs: 4000,
  identify: async ({ transport }) => {
    await transport.getStreamingCodec?.();
    logDebug('detectRtkDevice: NK-RTK device is connected');
    // A device that does not tell its id is no model in particular: the scan finds out.
    const message = 'detectRtkDevice: productId is unknown';
    return modelOf(await transport.getProductId?.().catch(unknown(message)), 'detectRtkDevice');
  },
};

/** Over LE Audio the link has an address of its own. */
const brEdrAddress = async ({ transport }: NkDevice): Promise<string> => {
  const message = 'detectUnknownLeaDevice: Failed to getBdAddress';
  const address = await transport.getBdAddress?.().catch(unknown(message));
  if (!address) throw new Error(message);
  return address;
};

const leaProbe = (link: BluetoothDeviceInfo): Probe => ({
  name: 'detectUnknownLeaDevice',
  protocol: ProtocolType.AIROHA,
  placeholder: DeviceModelType.NKP_LUN7,
  tryTimeoutMs: 3000,
  identify: identifyByProductId('detectUnknownLeaDevice'),
  connectionType: leaConnectionType(link),
  deviceIdOf: brEdrAddress,
});

function probeFor(link: BluetoothDeviceInfo): Probe | undefined {
  const { address, uuids } = link;
  const known = KnownDevices.getByA2dpId(address);
  const knownModel = known && DEVICE_MODEL_INFO_LIST.get(known.moodelType);
  if (!uuids || knownModel?.protocolType === ProtocolType.GAIA_V2) return undefined;
  if (includeAirohaUuid(uuids)) return airohaProbe;
  if (!includeSppUuid(uuids)) return undefined;
  return includeGaiaUuid(uuids) ? gaiaV3Probe : rtkProbe;
}

/** Tries one link after the other; a device found comes connected and held. */
export async function detectUnknownDevice(
  { leaDevices, a2dpDevices }: ConnectionManagerContext,
  isWanted: IsWanted = () => true,
): Promise<NkDevice | null> {
  for (const link of leaDevices.filter(isLeaDevice)) {
    if (!isWanted()) return null;
    const device = await runProbe(leaProbe(link), link.address, isWanted);
    if (device) return device;
    logDebug(`detectUnknownLeaDevice: Failed to detect ${link.name} ${link.address}`);
  }
  for (const link of a2dpDevices) {
    const probe = probeFor(link);
    if (!isWanted()) return null;
    const device = probe ? await runProbe(probe, link.address, isWanted) : null;
    if (device) return device;
  }
  return null;
}
