/** iOS tells of no change of its audio routes: the app asks again and again. */
import type { AudioRoute } from '../../../Native/modules/BluetoothManagerModule';
import { phone } from '../../../Native/phone';
import { BluetoothManagerIos } from '../../../Utils/BluetoothManagerIos';
import { logDebug, logDebugError } from '../../../Utils/log';
import { isBackgroundState } from '../../AppManager/appState';
import { addressOf, type ConnectionManagerContext } from '../ConnectionManagerContext';
import { ConnectionStatusFunc } from '../ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import { onNewLink } from '../commonHooks';
import { disconnectAndRelease } from '../transportConnection';

const POLLING_MS = 3000;

const {
  CONNECTING,
  CONNECTION_FAILURE,
  DETECTING_MODEL_TYPE,
  DETECTION_FAILURE,
  DETECTION_SUSPENDED,
  DISCONNECTED,
  NO_A2DP_CONNECTION,
  SYNCHRONIZING,
} = ConnectionStatus;

const NEED_ROUTE: readonly ConnectionStatus[] = [
  DETECTING_MODEL_TYPE,
  DETECTION_FAILURE,
  CONNECTION_FAILURE,
  DETECTION_SUSPENDED,
];

function take(context: ConnectionManagerContext, routes: AudioRoute[]): void {
  const known = context.a2dpInfo.map(addressOf);
  context.a2dpInfo = routes;
  if (routes.some((route) => !known.includes(addressOf(route)))) onNewLink(context);
}

/** A list that cannot be read counts as empty: the polling reads it again. */
async function getA2dpDevices(context: ConnectionManagerContext): Promise<void> {
  const routes = await BluetoothManagerIos.getA2dpConnectedDevices().catch((error: unknown) => {
    logDebugError(error);
    return [];
  });
  logDebug(`getA2dpDevices: ${JSON.stringify(routes)}`);
  // An answer from before Bluetooth went off would hide the same routes when they come back.
  take(context, context.isBtOff ? [] : routes);
}

export async function hasRoute(context: ConnectionManagerContext): Promise<boolean> {
  await getA2dpDevices(context);
  return context.a2dpInfo.length > 0;
}

function onRoutesGone(): void {
  const status = ConnectionStatusFunc.getRefStatus();
  if (NEED_ROUTE.includes(status)) ConnectionStatusFunc.setStatus(NO_A2DP_CONNECTION);
  if (status === CONNECTING) ConnectionStatusFunc.setStatus(CONNECTION_FAILURE);
  if (status === SYNCHRONIZING) {
    disconnectAndRelease().catch(logDebugError);
    ConnectionStatusFunc.setStatus(DISCONNECTED);
  }
}

function onA2dpStatusChanged(context: ConnectionManagerContext, routes: AudioRoute[]): void {
  logDebug('onA2dpStatusChanged:', routes);
  if (context.isBtOff) return;
  take(context, routes);
  if (routes.length === 0) onRoutesGone();
  else ConnectionStatusFunc.setStatusWithSrc(NO_A2DP_CONNECTION, DETECTING_MODEL_TYPE);
}

// Polling

/** Read by a search that had ended by then. In the background, a route may rest without one. */
const isOverlooked = (routes: readonly AudioRoute[]) =>
  routes.length > 0 &&
  ConnectionStatusFunc.getRefStatus() === NO_A2DP_CONNECTION &&
  !isBackgroundState();

let polling: number | undefined;

export function stopA2dpStatusListener(): void {
  if (polling === undefined) return;
  logDebug('stopA2dpStatusListener');
  phone().timers.clearInterval(polling);
  polling = undefined;
}

export function startA2dpStatusListener(context: ConnectionManagerContext): void {
  stopA2dpStatusListener();
  logDebug('startA2dpStatusListener');
  const thisPolling = phone().timers.setInterval(() => {
    look().catch(logDebugError);
  }, POLLING_MS);
  polling = thisPolling;
  const look = async () => {
    const routes = await BluetoothManagerIos.getA2dpConnectedDevices();
    const isNew = JSON.stringify(routes) !== JSON.stringify(context.a2dpInfo);
    if (polling === thisPolling && (isNew || isOverlooked(routes))) {
      onA2dpStatusChanged(context, routes);
    }
  };
}
