import { nativeModule } from '../../../Native/phone';
import { BluetoothManagerAndroid } from '../../../Utils/BluetoothManagerAndroid';
import { logDebug, logDebugError } from '../../../Utils/log';
import { hasGpsFeature } from '../../../Utils/Platform';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';

/** A list that cannot be read counts as empty: the links' events fill it again. */
async function listOf<T>(read: Promise<T[]>): Promise<T[]> {
  try {
    return await read;
  } catch (error) {
    logDebugError(error);
    return [];
  }
}

export async function getLeaDevices(context: ConnectionManagerContext): Promise<void> {
  context.leaDevices = await listOf(BluetoothManagerAndroid.getLeaConnectedDevices());
  logDebug(`checkLeaDevices: ${JSON.stringify(context.leaDevices)}`);
}

/** Without its services, nobody could tell what a device speaks. */
export async function getA2dpDevices(context: ConnectionManagerContext): Promise<void> {
  const devices = await listOf(BluetoothManagerAndroid.getA2dpConnectedDevices());
  logDebug(`checkA2dpDevices: ${JSON.stringify(devices)}`);
  context.a2dpDevices = devices.filter(({ uuids }) => uuids);
}

/** A phone without the receiver has no such setting that could be off. */
export const getIsGpsEnabled = async (): Promise<boolean> =>
  !(await hasGpsFeature()) || nativeModule('CommonModule').isGPSEnabled();
