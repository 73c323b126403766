/**
 * Finds out which device hangs on an audio link by connecting to it and asking. A probe does not know
 * the model yet and begins with one of the same protocol in its place.
 */
import { AudioConnectionType } from '../../../Models/AudioConnectionType';
import type { DeviceModelInfo } from '../../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import { ConnectionMode } from '../../../Models/DeviceSettingTypes';
import type { NkDevice } from '../../../Models/NkDevice';
import { DeviceModelType, ProtocolType } from '../../../Models/ProductIds';
import { createCommandTransport } from '../../../Transports/createCommandTransport';
import type { BluetoothDeviceInfo } from '../../../Utils/BluetoothManagerAndroid';
import { logDebug, logDebugError } from '../../../Utils/log';
import { setConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { DeviceNameFunc } from '../../DeviceSettings/DeviceName/DeviceNameFunc';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';
import { KnownDevices } from '../KnownDevices';
import { connectWithRetry, releaseOwn } from '../transportConnection';
import { type IsWanted, isLeaDevice, leaConnectionType } from './detectKnownDevice';
import { includeAirohaUuid, includeGaiaUuid, includeSppUuid } from './serviceUuids';

interface Probe {
  /** Names the steps in the log. */
  name: string;
  protocol: ProtocolType;
  placeholder: DeviceModelType;
  tryTimeoutMs: number;
  /** Asks the connected device for its model. */
  identify: (device: NkDevice, link: BluetoothDeviceInfo) => Promise<DeviceModelInfo>;
  /** Before the first try. */
  prepare?: (device: NkDevice) => Promise<void>;
}

function modelOf(productId: number | undefined, name: string): DeviceModelInfo {
  const model = productId === undefined ? undefined : DEVICE_MODEL_INFO_LIST.get(productId);
  if (!model) throw new Error(`${name}: productId is unknown`);
  logDebug(`${name}: ${model.modelName} is connected`);
  return model;
}

const unknown = (message: string) => (error: unknown) => {
  logDebugError(error);
  throw new Error(message);
};

const productIdOf = ({ transport }: NkDevice, name: string) =>
  transport.getProductId?.().catch(unknown(`${name}: productId is unknown`));

/** The catalogue's order decides between models whose names begin alike. */
const modelByName = (name: string, protocol: ProtocolType): DeviceModelInfo | undefined =>
  DEVICE_MODEL_INFO_LIST.getProductIdList()
    .map((id) => DEVICE_MODEL_INFO_LIST.get(id))
    .find(
      (model) =>
        model?.protocolType === protocol &&
        name.toLowerCase().startsWith(model.modelName.toLowerCase()),
    );

function gaiaV3Model(name: string): DeviceModelInfo {
  const model = modelByName(name, ProtocolType.GAIA_V3);
  if (!model) throw new Error(`detectGaiaV3Device: ${name} is unknown`);
  if (name.startsWith('NKP-ORB8MK2')) {
    throw new Error('detectGaiaV3Device: detected device is not supported');
  }
  return model;
}

/**
 * The oldest model does not answer the question for its product id. A newer one may miss it too, once,
 * and would be known as the wrong model for good: the name that it was sold with tells it apart.
 */
const withoutProductId =
  ({ name }: BluetoothDeviceInfo) =>
  (): DeviceModelType =>
    modelByName(name ?? '', ProtocolType.RTK)?.productId ?? DeviceModelType.NKP_STV2;

const airohaProbe: Probe = {
  name: 'detectAirohaDevice',
  protocol: ProtocolType.AIROHA,
  placeholder: DeviceModelType.NKP_LUN7,
  tryTimeoutMs: 4000,
  prepare: async ({ transport }) => transport.setConnectionMode?.(ConnectionMode.SPP),
  identify: async (device) =>
    modelOf(await productIdOf(device, 'detectAirohaDevice'), 'detectAirohaDevice'),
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
  identify: async ({ transport }, link) => {
    await transport.getStreamingCodec?.();
    logDebug('detectRtkDevice: NK-RTK device is connected');
    const productId = await transport.getProductId?.().catch(withoutProductId(link));
    return modelOf(productId, 'detectRtkDevice');
  },
};

const leaProbe: Probe = {
  name: 'detectUnknownLeaDevice',
  protocol: ProtocolType.AIROHA,
  placeholder: DeviceModelType.NKP_LUN7,
  tryTimeoutMs: 3000,
  identify: async (device) =>
    modelOf(await productIdOf(device, 'detectUnknownLeaDevice'), 'detectUnknownLeaDevice'),
};

function placeholderOf(
  { protocol, placeholder }: Probe,
  { address }: BluetoothDeviceInfo,
  connectionType: AudioConnectionType,
): NkDevice {
  const modelInfo = DEVICE_MODEL_INFO_LIST.get(placeholder);
  if (!modelInfo) throw new Error(`No model ${placeholder}`);
  return {
    deviceId: address,
    connectionId: address,
    modelType: placeholder,
    modelInfo,
    connectionType,
    transport: createCommandTransport(protocol),
  };
}

/** The identified device, connected and held; null when the probe failed or nobody wants it any more. */
async function run(
  probe: Probe,
  link: BluetoothDeviceInfo,
  isWanted: IsWanted,
  connectionType: AudioConnectionType = AudioConnectionType.CLASSIC,
  deviceIdOf: (device: NkDevice) => Promise<string> = async ({ deviceId }) => deviceId,
): Promise<NkDevice | null> {
  const { name, tryTimeoutMs } = probe;
  const device = placeholderOf(probe, link, connectionType);
  logDebug(`${name}: START`);
  try {
    await probe.prepare?.(device);
    await connectWithRetry(device, {
      windowMs: 5000,
      tries: 3,
      tryTimeoutMs,
      keepTrying: isWanted,
    });
    const modelInfo = await probe.identify(device, link);
    const deviceId = await deviceIdOf(device);
    if (!isWanted()) throw new Error(`${name}: the status has changed`);
    const identified = { ...device, deviceId, modelType: modelInfo.productId, modelInfo };
    setConnectedDevice(identified);
    return identified;
  } catch (error) {
    logDebugError(error);
    await releaseOwn(device);
    return null;
  } finally {
    logDebug(`${name}: END`);
  }
}

/** Over LE Audio the link has an address of its own. */
const brEdrAddress = async ({ transport }: NkDevice): Promise<string> => {
  const message = 'detectUnknownLeaDevice: Failed to getBdAddress';
  const address = await transport.getBdAddress?.().catch(unknown(message));
  if (!address) throw new Error(message);
  return address;
};

function probeFor({ address, uuids }: BluetoothDeviceInfo): Probe | undefined {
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
    const device = await run(leaProbe, link, isWanted, leaConnectionType(link), brEdrAddress);
    if (device) return device;
  }
  for (const link of a2dpDevices) {
    const probe = probeFor(link);
    if (!isWanted()) return null;
    const device = probe ? await run(probe, link, isWanted) : null;
    if (device) return device;
  }
  return null;
}
