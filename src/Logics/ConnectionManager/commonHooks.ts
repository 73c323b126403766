/** What the connection managers of both platforms do alike. */

import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { MultipointFunc } from '../DeviceSettings/Multipoint/MultipointFunc';
import { type ConnectionManagerContext, isAudioConnected } from './ConnectionManagerContext';
import { ConnectionStatusFunc, isPaused } from './ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';
import { isSyncIncomplete } from './SettingsSync/syncDeviceSettings';
import { disconnectAndRelease, isConnected } from './transportConnection';

const RESUME_DELAY_MS = 1000;

export function pauseConnectionManager(): void {
  const status = ConnectionStatusFunc.getRefStatus();
  if (status !== ConnectionStatus.SYNCHRONIZED) {
    logDebug(`pauseConnectionManagerAnroid: invalid state ${status}`);
    return;
  }
  logDebug('pauseConnectionManager');
  ConnectionStatusFunc.setStatus(ConnectionStatus.PAUSED);
}

/** The status changes first, so that nobody sees a connected status without a device. */
export async function loseDevice(device: NkDevice | null = getConnectedDevice()): Promise<void> {
  ConnectionStatusFunc.setStatus(ConnectionStatus.DISCONNECTED);
  await disconnectAndRelease(device);
}

/** The app would stay paused for good. */
function asGone(error: unknown): boolean {
  logDebugError(error);
  return true;
}

export async function resumeConnectionManager(context: ConnectionManagerContext): Promise<void> {
  await sleep_promise(RESUME_DELAY_MS);
  if (!isPaused()) {
    const status = ConnectionStatusFunc.getRefStatus();
    logDebug(`resumeConnectionManager: invalid state ${status}`);
    return;
  }
  logDebug('resumeConnectionManager');
  // After a reconnection that failed half-way, the screens would show settings that nobody has read.
  const isGone = isSyncIncomplete() || (await getIsDisconnected(context).catch(asGone));
  if (!isPaused()) return;
  // Bluetooth may have gone off meanwhile, which nobody follows during a pause.
  if (isGone || context.isBtOff) await loseDevice();
  else ConnectionStatusFunc.setStatus(ConnectionStatus.SYNCHRONIZED);
}

export async function getIsDisconnected(context: ConnectionManagerContext): Promise<boolean> {
  const device = getConnectedDevice();
  if (!device || context.isBtOff || !(await isConnected(device))) return true;
  if (isAndroid() && !isAudioConnected(context, device)) return true;
  return !(await MultipointFunc.isBrEdrConnected());
}

/** The command link dropped. A synchronisation notices by itself, and tries once more. */
export async function onAppDisconnected(context: ConnectionManagerContext): Promise<void> {
  const status = ConnectionStatusFunc.getRefStatus();
  if (isPaused() || context.isBtOff || status === ConnectionStatus.SYNCHRONIZING) return;
  if (!getConnectedDevice()) return;
  if (status === ConnectionStatus.DETECTING_MODEL_TYPE) {
    // Another maker's headphones may drop whoever asks them, and the search would never end.
    if (context.didLoseProbe) return;
    context.didLoseProbe = true;
  }
  await loseDevice();
}

/** The app looks for no device by itself any more. */
export const RESTING: readonly ConnectionStatus[] = [
  ConnectionStatus.CONNECTION_FAILURE,
  ConnectionStatus.DETECTION_FAILURE,
  ConnectionStatus.GPS_OFF,
];

/**
 * After a failure, any further link is a new chance: the device may have come back while another one
 * kept the phone from being without links.
 */
export function onNewLink(context: ConnectionManagerContext): void {
  context.linkCount += 1;
  if (RESTING.includes(ConnectionStatusFunc.getRefStatus())) {
    ConnectionStatusFunc.setStatus(ConnectionStatus.DETECTING_MODEL_TYPE);
  }
}

/** True when Bluetooth has come on and devices may have come with it. */
export function followBluetooth(context: ConnectionManagerContext, isOn: boolean): boolean {
  if (context.isBtOff === !isOn) return false;
  context.isBtOff = !isOn;
  logDebug(`BluetoothStatusChanged isOn=${isOn}`);
  if (!isOn) context.leaDevices = [];
  const { BT_OFF, NOT_PERMITTED, NO_A2DP_CONNECTION } = ConnectionStatus;
  if (ConnectionStatusFunc.getRefStatus() === NOT_PERMITTED) return false;
  if (isOn) ConnectionStatusFunc.setStatusWithSrc(BT_OFF, NO_A2DP_CONNECTION);
  else if (!isPaused()) ConnectionStatusFunc.setStatus(BT_OFF);
  return isOn;
}
