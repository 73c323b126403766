/** What each status sets going on an iPhone. */

import { DeviceModelType, ProtocolType } from '../../../Models/ProductIds';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { MultipointFunc } from '../../DeviceSettings/Multipoint/MultipointFunc';
import { MultipointUtils } from '../../DeviceSettings/Multipoint/MultipointUtils';
import { routeOf } from '../ConnectionManagerContext';
import { isPaused } from '../ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import { loseDevice } from '../commonHooks';
import {
  nothing,
  onBtOff,
  onConnecting,
  rememberAndShow,
  showScreen,
  showScreenOfFailure,
  synchronizingHandler,
} from '../connectionHandlers';
import { KnownDevices } from '../KnownDevices';
import { navigateByStatus } from '../navigateByStatus';
import type { StatusHandler, StatusHandlers } from '../statusHandlers';
import { hasRoute, startA2dpStatusListener, stopA2dpStatusListener } from './audioRoutes';
import { stopDetectionByBleScan } from './detectionByBleScan';
import { onDetectingModelType } from './onDetectingModelType';

/** The user may have to answer the system's pairing dialog first. */
const PAIRING_MS = 15000;
const FIRST_CONNECTION_OF_STV1_MS = 10000;

const { BT_OFF, DETECTING_MODEL_TYPE, NO_A2DP_CONNECTION, SYNCHRONIZING } = ConnectionStatus;

/** Before the new status's handler starts, the search of the old one has ended. */
export async function preProcess(previous: ConnectionStatus): Promise<void> {
  if (previous === DETECTING_MODEL_TYPE) stopDetectionByBleScan();
}

const onNoA2dpConnection: StatusHandler = async (context) => {
  startA2dpStatusListener(context);
  navigateByStatus(context);
};

const onDetectionFailure: StatusHandler = async (context, previous, run) => {
  await hasRoute(context);
  if (run.isCurrent()) await showScreenOfFailure(context, previous, run);
};

const onDisconnected: StatusHandler = async (context, _previous, run) => {
  if (context.isBtOff) {
    run.moveTo(BT_OFF);
    return;
  }
  navigateByStatus(context);
  run.moveTo((await hasRoute(context)) ? DETECTING_MODEL_TYPE : NO_A2DP_CONNECTION);
};

// Synchronising

const isStv1 = ({ modelType }: NkDevice) => modelType === DeviceModelType.NKP_STV1;

/** STV1 answers only a while after it was paired. */
async function preSync(device: NkDevice): Promise<void> {
  if (isStv1(device) && !KnownDevices.getByConnectionId(device.connectionId)) {
    await sleep_promise(FIRST_CONNECTION_OF_STV1_MS);
  }
}

/** So that the next connection gives it that while again. */
async function postSync(failed: NkDevice): Promise<void> {
  if (isStv1(failed)) await KnownDevices.remove(failed.deviceId);
}

// Synchronised

/** The BLE link may outlive the audio link; some devices tell when they have lost the phone. */
function followOwnSource(device: NkDevice): void {
  if (!MultipointUtils.isSupportManagement(device)) return;
  MultipointFunc.setOnA2dpDisconnected(MultipointFunc.getRefAppBdAddress(), () => {
    const held = getConnectedDevice();
    if (isPaused() || !held || held.modelInfo.protocolType === ProtocolType.GAIA_V3) return;
    loseDevice(held).catch(logDebugError);
  });
}

const onSynchronized: StatusHandler = async (context, previous, run) => {
  const device = getConnectedDevice();
  if (!device) {
    run.moveTo(ConnectionStatus.DISCONNECTED);
    return;
  }
  if (previous !== SYNCHRONIZING) return;
  stopA2dpStatusListener();
  followOwnSource(device);
  await rememberAndShow(context, device, run, () =>
    KnownDevices.addNkDevice(device, routeOf(context, device)?.uid ?? ''),
  );
};

export const connectionStatusCallbacks: StatusHandlers = {
  BT_OFF: onBtOff,
  NOT_PERMITTED: showScreen,
  GPS_OFF: nothing,
  NO_A2DP_CONNECTION: onNoA2dpConnection,
  DETECTING_MODEL_TYPE: onDetectingModelType,
  DETECTION_FAILURE: onDetectionFailure,
  DETECTION_SUSPENDED: showScreen,
  CONNECTING: onConnecting,
  SYNCHRONIZING: synchronizingHandler(PAIRING_MS, { preSync, postSync }),
  SYNCHRONIZED: onSynchronized,
  CONNECTION_FAILURE: showScreenOfFailure,
  DISCONNECTED: onDisconnected,
  PAUSED: nothing,
};
