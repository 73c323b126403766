/** What each status sets going on Android. */

import { AudioConnectionType } from '../../../Models/AudioConnectionType';
import { ConnectionLimitError } from '../../../Models/errors';
import type { NkDevice } from '../../../Models/NkDevice';
import { BluetoothManagerAndroid } from '../../../Utils/BluetoothManagerAndroid';
import { isBdAddress } from '../../../Utils/Converters';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { isDisabledDevice } from '../../DeviceUtils/DeviceUtils';
import {
  ConnectionErrorType,
  type ConnectionManagerContext,
  isAudioConnected,
} from '../ConnectionManagerContext';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import { setAnalyticsEvents } from '../connectionAnalytics';
import { KnownDevices } from '../KnownDevices';
import { navigateByStatus } from '../navigateByStatus';
import { syncDeviceSettings } from '../SettingsSync/syncDeviceSettings';
import type { StatusHandler, StatusHandlers, StatusRun } from '../statusHandlers';
import { connectWithRetry, disconnectAndRelease, releaseOwn } from '../transportConnection';
import { isNoAudioConnection } from './audioLinks';
import { onDetectingModelType } from './onDetectingModelType';

const PAIRING_MS = 5000;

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

const showScreen: StatusHandler = async (context) => navigateByStatus(context);

/** A failure is worth showing only while there is a device that it could be about. */
const showScreenOfFailure: StatusHandler = async (context, _previous, run) => {
  if (isNoAudioConnection(context)) run.moveTo(NO_A2DP_CONNECTION);
  else navigateByStatus(context);
};

const onBtOff: StatusHandler = async (context) => {
  navigateByStatus(context);
  disconnectAndRelease().catch(logDebugError);
  context.a2dpDevices = [];
  context.connectingDevice = null;
};

const onDisconnected: StatusHandler = async (context, _previous, run) => {
  if (context.isBtOff) {
    run.moveTo(ConnectionStatus.BT_OFF);
    return;
  }
  navigateByStatus(context);
  run.moveTo(DETECTING_MODEL_TYPE);
};

const logDisabled = ({ modelInfo }: NkDevice) =>
  logDebugError(`${modelInfo.modelName} is disabled in DeviceModelInfo.`);

// Connecting

const onConnecting: StatusHandler = async (context, _previous, run) => {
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
async function linkedDevice(
  context: ConnectionManagerContext,
  run: StatusRun,
): Promise<NkDevice | null> {
  const device = getConnectedDevice();
  if (device && isAudioConnected(context, device)) return device;
  run.moveTo(DISCONNECTED);
  if (device) await releaseOwn(device);
  return null;
}

const onSynchronizing: StatusHandler = async (context, _previous, run) => {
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
    await syncDeviceSettings(PAIRING_MS);
  } catch (error) {
    logDebugError(error);
    if (run.isCurrent()) await onSynchronizationError(context, device, run, error);
    return;
  }
  logDebug('ConnectionManager: onSynchronizing: SUCCESS');
  run.moveTo(SYNCHRONIZED);
};

/** The first failure after a detection is answered by connecting once more. */
async function onSynchronizationError(
  context: ConnectionManagerContext,
  targetDevice: NkDevice,
  run: StatusRun,
  error: unknown,
): Promise<void> {
  const isTaken = error instanceof ConnectionLimitError;
  const errorType = isTaken
    ? ConnectionErrorType.ConnectionLimitError
    : ConnectionErrorType.SynchronizationError;
  context.connectionErrorInfo = { errorType, targetDevice };
  await releaseOwn(targetDevice);
  if (!run.isCurrent()) return;
  context.connectingDevice = targetDevice;
  if (isTaken || context.syncRetryCount > 0) {
    context.syncRetryCount = 0;
    run.moveTo(CONNECTION_FAILURE);
    return;
  }
  context.syncRetryCount += 1;
  logDebug('syncRetryCount', context.syncRetryCount);
  run.moveTo(CONNECTING);
}

// Synchronised

/** The other bud of the pair has a link of its own on LE Audio, by which the app must know it too. */
async function partnerAddress({ connectionId }: NkDevice): Promise<string | null> {
  try {
    const address = await BluetoothManagerAndroid.getLeaSameCigAddress(connectionId);
    return isBdAddress(address) ? address : null;
  } catch {
    return null;
  }
}

export async function updateKnownDevice(device: NkDevice): Promise<void> {
  await KnownDevices.addNkDevice(device, device.connectionId);
  if (!device.modelInfo.isTw || device.connectionType === AudioConnectionType.CLASSIC) return;
  const partner = await partnerAddress(device);
  if (partner) await KnownDevices.addNkDevice({ ...device, connectionId: partner }, partner);
}

const onSynchronized: StatusHandler = async (context, previous, run) => {
  const device = await linkedDevice(context, run);
  if (!device || previous !== SYNCHRONIZING) return;
  setAnalyticsEvents(device).catch(logDebugError);
  // The user gets to the device also when the phone cannot store it.
  await updateKnownDevice(device).catch(logDebugError);
  if (run.isCurrent()) navigateByStatus(context);
};

const nothing: StatusHandler = async () => {};

export const connectionStatusCallbacks: StatusHandlers = {
  BT_OFF: onBtOff,
  NOT_PERMITTED: showScreen,
  GPS_OFF: showScreenOfFailure,
  NO_A2DP_CONNECTION: showScreen,
  DETECTING_MODEL_TYPE: onDetectingModelType,
  DETECTION_FAILURE: showScreenOfFailure,
  DETECTION_SUSPENDED: nothing,
  CONNECTING: onConnecting,
  SYNCHRONIZING: onSynchronizing,
  SYNCHRONIZED: onSynchronized,
  CONNECTION_FAILURE: showScreenOfFailure,
  DISCONNECTED: onDisconnected,
  PAUSED: nothing,
};
