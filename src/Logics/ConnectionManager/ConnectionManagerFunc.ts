import { createCommandTransport } from '../../Transports/createCommandTransport';
import { listenFor } from '../../Utils/BackgroundTimer';
import { DeviceDisconnectedEvent } from '../../Utils/Constants';
import { eventBus } from '../../Utils/events';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid, isIOS } from '../../Utils/Platform';
import { AppStatusFunc } from '../AppManager/AppStatusFunc';
import { AppStatus } from '../AppManager/AppStatusState';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import {
  type ConnectionErrorInfo,
  type ConnectionManagerContext,
  createConnectionManagerContext,
  routeOf,
} from './ConnectionManagerContext';
import { ConnectionStatusFunc } from './ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';
import { disconnectAndRelease, isConnected } from './transportConnection';

export interface ReconnectOptions {
  /** Milliseconds in which new tries may begin. */
  connectTimeout?: number;
  skipSync?: boolean;
  noNeedIfConnected?: boolean;
}

/**
 * What does the work behind the facade. The entry hands it in: it reads all device features, and some
 * of these use the facade in their turn.
 */
export interface ConnectionManager {
  start(context: ConnectionManagerContext): Promise<void>;
  pause(): void;
  resume(): void;
  reconnect(options?: ReconnectOptions): Promise<void>;
  isDisconnected(context: ConnectionManagerContext): Promise<boolean>;
  waitForA2dpConnection(timeoutMs: number): Promise<void>;
  /** Shows the screen of the current status. */
  navigate(context: ConnectionManagerContext): void;
  /** iOS: the user picked a found device, or wants to look again. */
  selectFoundDevice?(deviceId: string): void;
  rescanDevices?(): void;
}

const context = createConnectionManagerContext();
let provided: ConnectionManager | undefined;

/** The manager, once it was started; the name tells the log which call came too early. */
function started(operation: string): ConnectionManager {
  if (!provided || !context.didStarted) {
    throw new Error(`ConnectionManager.${operation}: invalid state`);
  }
  return provided;
}

const logInvalidState = (operation: string) =>
  logDebug(`ConnectionManager.${operation}: invalid state`);

const {
  CONNECTING,
  CONNECTION_FAILURE,
  DETECTING_MODEL_TYPE,
  DETECTION_FAILURE,
  DETECTION_SUSPENDED,
  DISCONNECTED,
  SYNCHRONIZED,
  SYNCHRONIZING,
} = ConnectionStatus;

const OFFER_RETRY: readonly ConnectionStatus[] = [
  DETECTION_FAILURE,
  CONNECTION_FAILURE,
  DETECTION_SUSPENDED,
];

const isStillLinked = (device: NkDevice) =>
  isIOS()
    ? routeOf(context, device) !== undefined
    : context.a2dpDevices.some(({ address }) => address === device.connectionId);

function disconnection(timeoutMs: number): Promise<void> {
  return listenFor<void>(
    (end) => {
      const onDisconnected = () => {
        logDebug('waitForDisconnect: DISCONNECTED');
        end();
      };
      eventBus.on(DeviceDisconnectedEvent, onDisconnected);
      return () => eventBus.off(DeviceDisconnectedEvent, onDisconnected);
    },
    timeoutMs,
    () => logDebugError('waitForDisconnect: TIMEOUT'),
  );
}

/** Calls back on the changes that pass the test. */
const onChange =
  (test: (current: ConnectionStatus, previous: ConnectionStatus) => boolean) =>
  (callback: () => void): (() => void) =>
    ConnectionStatusFunc.setOnStatusChanged((current, previous) => {
      if (test(current, previous)) callback();
    });

const { isConnected: isConnectedStatus } = ConnectionStatusFunc;

/** Everything that the rest of the app asks of the connection. Subscriptions may come before `start`. */
export const ConnectionManagerFunc = {
  provide(manager: ConnectionManager): void {
    provided = manager;
  },

  async start(): Promise<void> {
    if (!provided) throw new Error('ConnectionManager.start: no manager provided');
    await provided.start(context);
  },

  /** Before work that makes the device drop its link; only a synchronised device can be paused. */
  pause: (): void => started('pause').pause(),
  /** Looks a second later whether the device is still there. */
  resume: (): void => started('resume').resume(),

  retryToDetect(): void {
    started('retryToDetect');
    if (!OFFER_RETRY.includes(ConnectionStatusFunc.getRefStatus())) {
      logInvalidState('retryToDetect');
      return;
    }
    ConnectionStatusFunc.setStatus(DETECTING_MODEL_TYPE);
  },

  retryToConnect(): void {
    started('retryToConnect');
    if (ConnectionStatusFunc.getRefStatus() !== CONNECTION_FAILURE) {
      logInvalidState('retryToConnect');
      return;
    }
    const { connectingDevice } = context;
    if (!connectingDevice || !isStillLinked(connectingDevice)) {
      ConnectionStatusFunc.setStatus(DETECTING_MODEL_TYPE);
      return;
    }
    // The former transport may refuse: an iPhone must not ask to pair again before the user wants it.
    const transport = createCommandTransport(connectingDevice.modelInfo.protocolType);
    context.connectingDevice = { ...connectingDevice, transport };
    ConnectionStatusFunc.setStatus(CONNECTING);
  },

  suspendDetection(): void {
    started('suspendDetection');
    if (isAndroid()) {
      throw new Error('ConnectionManager.suspendDetection: Android is not supported');
    }
    if (ConnectionStatusFunc.getRefStatus() !== DETECTING_MODEL_TYPE) {
      logInvalidState('suspendDetection');
      return;
    }
    ConnectionStatusFunc.setStatus(DETECTION_SUSPENDED);
  },

  async disconnect(): Promise<void> {
    started('disconnect');
    ConnectionStatusFunc.setStatusWithSrc(SYNCHRONIZED, DISCONNECTED);
    await disconnectAndRelease();
  },

  /** After a restart of the device. Leaves the status as it is. */
  async reconnect(options?: ReconnectOptions): Promise<void> {
    const manager = started('reconnect');
    if (context.isBtOff) throw new Error('ConnectionManager.reconnect: Bt is OFF');
    await manager.reconnect(options);
  },

  /** iOS: connects a device of the pick list. */
  selectConnectingDevice(deviceId: string): void {
    if (isIOS()) started('selectFoundDevice').selectFoundDevice?.(deviceId);
  },
  rescanDevices(): void {
    if (isIOS()) started('rescanDevices').rescanDevices?.();
  },

  /** Completes in any case, at the latest after the time-out. */
  async waitForDisconnection(timeoutMs: number): Promise<void> {
    started('waitForDisconnection');
    logDebug('waitForDisconnect');
    const device = getConnectedDevice();
    const isThere = device && (await isConnected(device).catch(logDebugError));
    if (isThere) await disconnection(timeoutMs);
    else logDebug('waitForDisconnect: ALREADY DISCONNECTED');
  },

  /** Android: fails when the device's audio link does not come in time. */
  async waitForA2dpConnection(timeoutMs: number): Promise<void> {
    await started('waitForA2dpConnection').waitForA2dpConnection(timeoutMs);
  },

  isDisconnected: async (): Promise<boolean> => started('isDisconnected').isDisconnected(context),

  /** Grows with each new audio link, and so tells whether the device is still on the same one. */
  getRefLinkCount: () => context.linkCount,

  // Subscriptions; each returns the function that ends it

  setOnConnecting: (callback: (device: NkDevice | null) => void): (() => void) =>
    onChange((current) => current === CONNECTING)(() => callback(context.connectingDevice)),

  setOnCancelledConnection: onChange(
    (current, previous) =>
      (previous === CONNECTING && current !== SYNCHRONIZING) ||
      (previous === SYNCHRONIZING && current !== SYNCHRONIZED),
  ),

  setOnConnected: onChange(
    (current, previous) => isConnectedStatus(current) && !isConnectedStatus(previous),
  ),

  setOnDisconnected: onChange(
    (current, previous) => !isConnectedStatus(current) && isConnectedStatus(previous),
  ),

  /** Of the last connection that failed. */
  getConnectionErrorInfo: (): ConnectionErrorInfo | null =>
    context.connectionErrorInfo && { ...context.connectionErrorInfo },
};

// The screens stand still while the app starts or is set up, and catch up with the status then.
AppStatusFunc.setOnAppStatusChanged((appStatus) => {
  if (appStatus === AppStatus.ACTIVE) provided?.navigate(context);
});
