import { logDebug } from '../../Utils/log';
import type { NkDevice } from './NkDevice';

let connectedDevice: NkDevice | null = null;
let lastDevice: NkDevice | null = null;

/** The device that the app is talking to; every reader gets the same record. */
export const getConnectedDevice = (): NkDevice | null => connectedDevice;

/** The same, or when it has gone, the last one: who tells of a loss still needs it. */
export const getLastDevice = (): NkDevice | null => lastDevice;

/**
 * Holds a copy, so that detection can go on filling its own record. Detection calls it a second time
 * once it knows the model: a transport that speaks model-specific commands learns the model here.
 */
export function setConnectedDevice(device: NkDevice | null | undefined): void {
  connectedDevice = device ? { ...device } : null;
  lastDevice = connectedDevice ?? lastDevice;
  connectedDevice?.transport.setModelType?.(connectedDevice.modelType);
  logDebug('DeviceConnection: setConnectedDevice', connectedDevice);
}

/** For a late answer: tells whether the app still talks over the link of this moment. */
export function linkCheck(): () => boolean {
  const link = connectedDevice?.transport;
  return () => connectedDevice?.transport === link;
}

export const isHeld = ({ transport }: NkDevice): boolean =>
  getConnectedDevice()?.transport === transport;
