/** What the statuses set going on both platforms alike. */
import { ConnectionLimitError, EdrBleNotMatchedError } from '../../Models/errors';
import { logDebug, logDebugError } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { isDisabledDevice } from '../DeviceUtils/DeviceUtils';
import {
  ConnectionErrorType,
  type ConnectionManagerContext,
  isAudioConnected,
  isNoAudioConnection,
} from './ConnectionManagerContext';
import { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';
import { setAnalyticsEvents } from './connectionAnalytics';
import { navigateByStatus } from './navigateByStatus';
import { syncDeviceSettings } from './SettingsSync/syncDeviceSettings';
import type { StatusHandler, StatusRun } from './statusHandlers';
import { connectWithRetry, disconnectAndRelease, releaseOwn } from './transportConnection';

const {
  CONNECTING,
  CONNECTION_FAILURE,
  DETECTING_MODEL_TYPE,
  DETECTION_FAILURE,
  DISCONNECTED,
  NO_A2DP_CONNECTION,
  SYNCHRONIZED,
  SYNCHRONIZING,
} = ConnectionStatus;

export const nothing: StatusHandler = async () => {};

export const showScreen: StatusHandler = async (context) => navigateByStatus(context);

/** A failure is worth showing only while there is a device that it could be about. */
export const showScreenOfFailure: StatusHandler = async (context, _previous, run) => {
  if (isNoAudioConnection(context)) run.moveTo(NO_A2DP_CONNECTION);
  else navigateByStatus(context);
};

export const onBtOff: StatusHandler = async (context) => {
  navigateByStatus(context);
  disconnectAndRelease().catch(logDebugError);
  context.a2dpDevices = [];
  context.a2dpInfo = [];
  context.connectingDevice = null;
};

const logDisabled = ({ modelInfo }: NkDevice) =>
  logDebugError(`${modelInfo.modelName} is disabled in DeviceModelInfo.`);

// Connecting

export const onConnecting: StatusHandler = async (context, _previous, run) => {
  logDebug('ConnectionManager: onConnecting');
  const device = context.connectingDevice;
  if (!device || !isAudioConnected(context, device)) {
    run.moveTo(DETECTING_MODEL_TYPE);
    return;
  }
  if (isDisabledDevice(device)) {
    logDisabled(device);
    context.connectingDevice = null;
    run.moveTo(DETECTION_FAILURE);
    return;
  }
  navigateByStatus(context);
  context.connectionErrorInfo = null;
  // The link may drop and come back; its loss clears the connecting device.
  const keepsLink = () => context.connectingDevice === device && isAudioConnected(context, device);
  try {
    await connectWithRetry(device, { keepTrying: () => run.isCurrent() && keepsLink() });
  } catch (error) {
    logDebugError(error);
    if (!run.isCurrent()) return;
    // Not the device's fault, and the phone plays to one: nothing that the user should have to repair.
    if (!keepsLink() && !isNoAudioConnection(context)) {
      run.moveTo(DETECTING_MODEL_TYPE);
      return;
    }
    const errorType = ConnectionErrorType.ConnectionError;
    context.connectionErrorInfo = { errorType, targetDevice: device };
    run.moveTo(CONNECTION_FAILURE);
    return;
  }
  logDebug('ConnectionManager: onConnecting SUCCESS');
  if (run.moveTo(SYNCHRONIZING)) context.connectingDevice = null;
  else await releaseOwn(device);
};

// Synchronising

/** The connected device, unless its audio link has gone: then it is given up. */
export async function linkedDevice(
  context: ConnectionManagerContext,
  run: StatusRun,
): Promise<NkDevice | null> {
  const device = getConnectedDevice();
  if (device && isAudioConnected(context, device)) return device;
  run.moveTo(DISCONNECTED);
  if (device) await releaseOwn(device);
  return null;
}

/** For devices that need more than a connection before they answer. */
interface SyncSteps {
  preSync?: (device: NkDevice) => Promise<void>;
  /** After a failure, before the next try. */
  postSync?: (failed: NkDevice) => Promise<void>;
}

export const synchronizingHandler =
  (pairingMs: number, { preSync, postSync }: SyncSteps = {}): StatusHandler =>
  async (context, _previous, run) => {
    logDebug('ConnectionManager: onSynchronizing');
    const device = await linkedDevice(context, run);
    if (!device) return;
    if (isDisabledDevice(device)) {
      logDisabled(device);
      await releaseOwn(device);
      run.moveTo(DETECTION_FAILURE);
      return;
    }
    navigateByStatus(context);
    context.connectionErrorInfo = null;
    try {
      await preSync?.(device);
      if (run.isCurrent()) await syncDeviceSettings(pairingMs);
    } catch (error) {
      logDebugError(error);
      if (run.isCurrent()) await postSync?.(device).catch(logDebugError);
      if (run.isCurrent()) await onSynchronizationError(context, device, run, error);
      return;
    }
    logDebug('ConnectionManager: onSynchronizing: SUCCESS');
    run.moveTo(SYNCHRONIZED);
  };

function errorTypeOf(error: unknown): ConnectionErrorType {
  if (error instanceof ConnectionLimitError) return ConnectionErrorType.ConnectionLimitError;
  if (error instanceof EdrBleNotMatchedError) return ConnectionErrorType.EdrBleNotMatchedError;
  return ConnectionErrorType.SynchronizationError;
}

/** The first failure after a detection is answered by connecting once more. */
async function onSynchronizationError(
  context: ConnectionManagerContext,
  targetDevice: NkDevice,
  run: StatusRun,
  error: unknown,
): Promise<void> {
  const errorType = errorTypeOf(error);
  context.connectionErrorInfo = { errorType, targetDevice };
  await releaseOwn(targetDevice);
  if (!run.isCurrent()) return;
  // The user has turned to another one meanwhile, and does not miss this one.
  if (!isAudioConnected(context, targetDevice) && !isNoAudioConnection(context)) {
    run.moveTo(DETECTING_MODEL_TYPE);
    return;
  }
  context.connectingDevice = targetDevice;
  if (errorType !== ConnectionErrorType.SynchronizationError || context.syncRetryCount > 0) {
    context.syncRetryCount = 0;
    run.moveTo(CONNECTION_FAILURE);
    return;
  }
  context.syncRetryCount += 1;
  logDebug('syncRetryCount', context.syncRetryCount);
  run.moveTo(CONNECTING);
}

// Synchronised

/** The user gets to the device also when the phone cannot store it. */
export async function rememberAndShow(
  context: ConnectionManagerContext,
  device: NkDevice,
  run: StatusRun,
  remember: (device: NkDevice) => Promise<void>,
): Promise<void> {
  setAnalyticsEvents(device).catch(logDebugError);
  await remember(device).catch(logDebugError);
  if (run.isCurrent()) navigateByStatus(context);
}
