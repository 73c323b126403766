import { AudioConnectionType } from '../../Models/AudioConnectionType';
import { ConnectionMode } from '../../Models/DeviceSettingTypes';
import type { CommandTransport } from '../../Transports/CommandTransport';
import { askFollowed } from '../../Utils/askFollowed';
import { BackgroundTimer, sleep_promise } from '../../Utils/BackgroundTimer';
import { DeviceDisconnectedEvent } from '../../Utils/Constants';
import { eventBus } from '../../Utils/events';
import { latestRun } from '../../Utils/latestRun';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { getConnectedDevice, isHeld, setConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { developerSwitches } from './developerSwitches';
import { KnownDevices } from './KnownDevices';

export interface ConnectOptions {
  /** No new try begins after this time; a running one is never cut short. */
  windowMs?: number;
  tries?: number;
  tryTimeoutMs?: number;
  /** Asked before every try. */
  keepTrying?: () => boolean;
}

const PAUSE_BETWEEN_TRIES_MS = 500;
const PAUSE_BEFORE_DISPOSE_MS = 100;

const onLinkLost = (onEvent: () => void) => {
  eventBus.on(DeviceDisconnectedEvent, onEvent);
  return { remove: () => eventBus.off(DeviceDisconnectedEvent, onEvent) };
};

export const isConnected = ({ transport, connectionId }: NkDevice): Promise<boolean> =>
  askFollowed(() => transport.isConnected(connectionId), onLinkLost);

export const disconnect = ({ transport }: NkDevice): void => transport.disconnect();
/** @kept For a device that is disconnected already; the app does both in one, below. */
export const release = ({ transport }: NkDevice): void => transport.dispose();

// Two transports of one protocol share the one native link. Whoever connects next ends what the last
// one left open; a late answer or a late disposal of the old transport would cut the new link.

const tries = latestRun();
let openTransport: CommandTransport | undefined;

/** Gives the test whether no other try has begun since. */
function beginTry(transport: CommandTransport): () => boolean {
  if (openTransport && openTransport !== transport) {
    openTransport.disconnect();
    openTransport.dispose();
  }
  openTransport = transport;
  return tries.begin();
}

const isOvertaken = (transport: CommandTransport) =>
  openTransport !== undefined && openTransport !== transport;

async function endLink(transport: CommandTransport): Promise<void> {
  if (isOvertaken(transport)) return;
  transport.disconnect();
  const isLatest = tries.watch();
  await sleep_promise(PAUSE_BEFORE_DISPOSE_MS);
  if (!isLatest()) return;
  transport.dispose();
  openTransport = undefined;
}

// Connecting

async function connectWithTimeout(device: NkDevice, timeoutMs = 10000): Promise<void> {
  const { transport, deviceId, connectionId, modelType } = device;
  logDebug(
    `connectWithTimeout: model=${modelType} connectionId=${connectionId} timeout=${timeoutMs}`,
  );
  const { CONNECTION_DELAY, CONNECTION_FAILURE_TEST } = developerSwitches;
  if (CONNECTION_DELAY > 0) {
    logDebug('connectWithTimeout: CONNECTION_DELAY', CONNECTION_DELAY);
    await sleep_promise(CONNECTION_DELAY);
  }
  if (CONNECTION_FAILURE_TEST) throw new Error('connectWithTimeout: CONNECTION_FAILURE_TEST');

  const isLatest = beginTry(transport);
  const cleanUp = () => {
    if (!isLatest()) return;
    transport.disconnect();
    transport.dispose();
  };
  await new Promise<void>((resolve, reject) => {
    let didTimeout = false;
    const timer = BackgroundTimer.setTimeout(() => {
      didTimeout = true;
      reject(new Error('connection timeout'));
    }, timeoutMs);
    const onAnswer = (connected: boolean) => {
      BackgroundTimer.clearTimeout(timer);
      if (didTimeout) {
        logDebug('connectWithTimeout: didTimeout');
        cleanUp();
      } else if (connected && isLatest()) {
        setConnectedDevice(device);
        resolve();
      } else {
        logDebug('connectWithTimeout: disconnect');
        cleanUp();
        reject(new Error('connectWithTimeout: Failed to connect to device'));
      }
    };
    const isKnown = KnownDevices.isKnownDeviceId(deviceId);
    transport.connect(connectionId, onAnswer, modelType, isKnown);
  });
}

/** Connects the device's transport and makes the device the connected one. */
export async function connectWithRetry(
  device: NkDevice,
  {
    windowMs = 20000,
    tries = 5,
    tryTimeoutMs = 10000,
    keepTrying = () => true,
  }: ConnectOptions = {},
): Promise<void> {
  const { transport, modelType, connectionId, connectionType } = device;
  logDebug(`connectWithRetry: model=${modelType} connectionId=${connectionId}`);
  let isWindowClosed = false;
  const timer = BackgroundTimer.setTimeout(() => {
    isWindowClosed = true;
  }, windowMs);
  try {
    if (isAndroid()) {
      const isLeOnly = connectionType === AudioConnectionType.LEAUDIO_LEONLY_MODE;
      await transport.setConnectionMode?.(isLeOnly ? ConnectionMode.BLE : ConnectionMode.SPP);
    }
    for (let failed = 0; failed < tries && !isWindowClosed && keepTrying(); failed += 1) {
      try {
        await connectWithTimeout(device, tryTimeoutMs);
        return;
      } catch (error) {
        logDebugError(error);
      }
      if (!isOvertaken(transport)) transport.disconnect();
      await sleep_promise(PAUSE_BETWEEN_TRIES_MS);
      logDebug(`connectWithRetry: retry ${failed + 1}`);
    }
  } finally {
    BackgroundTimer.clearTimeout(timer);
  }
  // A try that timed out may have left the transport listening.
  if (openTransport === transport) transport.dispose();
  throw new Error('connectWithRetry: Failed to connect to device');
}

// Releasing

/** Gives up the connected device, or another one; either way no device is connected afterwards. */
export async function disconnectAndRelease(
  device: NkDevice | null = getConnectedDevice(),
): Promise<void> {
  if (!device) return;
  setConnectedDevice(null);
  await endLink(device.transport);
}

/** For who may come late: another device, connected since then, stays. */
export async function releaseOwn(device: NkDevice): Promise<void> {
  if (isHeld(device)) setConnectedDevice(null);
  await endLink(device.transport);
}
