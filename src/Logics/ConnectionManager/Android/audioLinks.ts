import { nativeEvents, nativeModule } from '../../../Native/phone';
import { askFollowed } from '../../../Utils/askFollowed';
import { BluetoothManagerAndroid } from '../../../Utils/BluetoothManagerAndroid';
import { logDebug, logDebugError } from '../../../Utils/log';
import { hasGpsFeature } from '../../../Utils/Platform';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';

/** A list that cannot be read stays as the links' events have left it. */
async function listOf<T>(read: Promise<T[]>, known: () => T[]): Promise<T[]> {
  try {
    return await read;
  } catch (error) {
    logDebugError(error);
    return known();
  }
}

export async function getLeaDevices(context: ConnectionManagerContext): Promise<void> {
  context.leaDevices = await listOf(
    BluetoothManagerAndroid.getLeaConnectedDevices(),
    () => context.leaDevices,
  );
  logDebug(`checkLeaDevices: ${JSON.stringify(context.leaDevices)}`);
}

/** Without its services, nobody could tell what a device speaks. */
export async function getA2dpDevices(context: ConnectionManagerContext): Promise<void> {
  const devices = await listOf(
    BluetoothManagerAndroid.getA2dpConnectedDevices(),
    () => context.a2dpDevices,
  );
  logDebug(`checkA2dpDevices: ${JSON.stringify(devices)}`);
  context.a2dpDevices = devices.filter(({ uuids }) => uuids);
}

/** A phone without the receiver has no such setting that could be off. */
export const getIsGpsEnabled = async (): Promise<boolean> =>
  !(await hasGpsFeature()) ||
  askFollowed(
    () => nativeModule('CommonModule').isGPSEnabled(),
    (onEvent) => nativeEvents('CommonModule').addListener('locationStatusChanged', onEvent),
  );
