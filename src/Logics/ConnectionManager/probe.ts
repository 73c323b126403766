/**
 * Finds out which device hangs on a link by connecting to it and asking. A probe does not know the model
 * yet and begins with one of the same protocol in its place.
 */
import { AudioConnectionType } from '../../Models/AudioConnectionType';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import type { DeviceModelType, ProtocolType } from '../../Models/ProductIds';
import { createCommandTransport } from '../../Transports/createCommandTransport';
import { logDebug, logDebugError } from '../../Utils/log';
import { setConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { connectWithRetry, releaseOwn } from './transportConnection';

/** Asked after each wait: a detection that nobody waits for any more must not go on connecting. */
export type IsWanted = () => boolean;

export interface Probe {
  /** Names the steps in the log. */
  name: string;
  protocol: ProtocolType;
  placeholder: DeviceModelType;
  tryTimeoutMs: number;
  /** Asks the connected device for its model. */
  identify: (device: NkDevice) => Promise<DeviceModelInfo>;
  /** Before the first try. */
  prepare?: (device: NkDevice) => Promise<void>;
  connectionType?: AudioConnectionType;
  /** For links that are not named by the device's address. */
  deviceIdOf?: (device: NkDevice) => Promise<string>;
}

export function modelOf(productId: number | undefined, name: string): DeviceModelInfo {
  const model = productId === undefined ? undefined : DEVICE_MODEL_INFO_LIST.get(productId);
  if (!model) throw new Error(`${name}: productId is unknown`);
  logDebug(`${name}: ${model.modelName} is connected`);
  return model;
}

export const unknown = (message: string) => (error: unknown) => {
  logDebugError(error);
  throw new Error(message);
};

/** The question of most protocols. A device that has just been linked may miss it once. */
export const identifyByProductId =
  (name: string) =>
  async ({ transport }: NkDevice): Promise<DeviceModelInfo> => {
    const ask = () => transport.getProductId?.();
    const message = `${name}: productId is unknown`;
    return modelOf(await ask()?.catch(ask).catch(unknown(message)), name);
  };

function placeholderOf(probe: Probe, connectionId: string): NkDevice {
  const { protocol, placeholder, connectionType = AudioConnectionType.CLASSIC } = probe;
  const modelInfo = DEVICE_MODEL_INFO_LIST.get(placeholder);
  if (!modelInfo) throw new Error(`No model ${placeholder}`);
  return {
    deviceId: connectionId,
    connectionId,
    modelType: placeholder,
    modelInfo,
    connectionType,
    transport: createCommandTransport(protocol),
  };
}

/** The identified device, connected and held; null when the probe failed or nobody wants it any more. */
export async function runProbe(
  probe: Probe,
  connectionId: string,
  isWanted: IsWanted,
): Promise<NkDevice | null> {
  const { name, tryTimeoutMs } = probe;
  const device = placeholderOf(probe, connectionId);
  logDebug(`${name}: START`, connectionId);
  try {
    await probe.prepare?.(device);
    await connectWithRetry(device, {
      windowMs: 5000,
      tries: 3,
      tryTimeoutMs,
      keepTrying: isWanted,
    });
    const modelInfo = await probe.identify(device);
    const deviceId = (await probe.deviceIdOf?.(device)) ?? device.deviceId;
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
