import { phone } from '../../../Native/phone';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { BluetoothManagerIos } from '../../../Utils/BluetoothManagerIos';
import { DeviceDisconnectedEvent } from '../../../Utils/Constants';
import { eventBus } from '../../../Utils/events';
import { logDebug, logDebugError } from '../../../Utils/log';
import { BackgroundConnectionFuncIos } from '../../BackgroundConnection/BackgroundConnectionFuncIos';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { BleConnectionManagerIos } from '../../MisplaceAlert/BleConnectionManagerIos';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';
import type { ConnectionManager } from '../ConnectionManagerFunc';
import { ConnectionStatusFunc, isPaused } from '../ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import {
  followBluetooth,
  getIsDisconnected,
  loseDevice,
  onAppDisconnected,
  pauseConnectionManager,
  resumeConnectionManager,
} from '../commonHooks';
import { DiscoveredNkDeviceFunc } from '../DiscoveredNkDeviceState';
import { navigateByStatus } from '../navigateByStatus';
import { reconnectAndSync } from '../reconnectAndSync';
import { currentRun, setConnectionStatusEventCallbacks } from '../statusHandlers';
import { hasRoute, startA2dpStatusListener } from './audioRoutes';
import { connectionStatusCallbacks, preProcess } from './connectionStatusCallbacks';
import { isDetectingByBleScan, stopDetectionByBleScan } from './detectionByBleScan';
import { GattOverEdr } from './GattOverEdr';
import { detectAnew } from './onDetectingModelType';

/** Routes take a moment to open when the user comes from the system settings. */
const ROUTE_MAY_OPEN_MS = 500;

const { BT_OFF, CONNECTING, DETECTING_MODEL_TYPE, NOT_PERMITTED, NO_A2DP_CONNECTION } =
  ConnectionStatus;

let context: ConnectionManagerContext | undefined;

// Start

let prepared: Promise<void> | undefined;

/** Once, as soon as the app may use Bluetooth. The links for the background get ready here, too. */
async function prepareBluetooth(): Promise<void> {
  await BluetoothManagerIos.initBluetooth();
  GattOverEdr.start();
  BackgroundConnectionFuncIos.initBluetooth();
  BleConnectionManagerIos.initBluetooth();
}

/** Finds out where to begin. */
async function checkSettingAndChangeStatus(target: ConnectionManagerContext): Promise<void> {
  const run = currentRun();
  if ((await BluetoothManagerIos.authorization()) !== 'allowedAlways') {
    ConnectionStatusFunc.setStatus(NOT_PERMITTED);
    return;
  }
  prepared ??= prepareBluetooth().catch(logDebugError);
  await prepared;
  target.isBtOff = !(await BluetoothManagerIos.isOn());
  if (target.isBtOff) {
    run.moveTo(BT_OFF);
    return;
  }
  if (await hasRoute(target)) {
    run.moveTo(DETECTING_MODEL_TYPE);
    return;
  }
  // The status may be this one from the beginning, and its handler not run.
  startA2dpStatusListener(target);
  run.moveTo(NO_A2DP_CONNECTION);
}

// What the phone tells

async function onForeground(target: ConnectionManagerContext): Promise<void> {
  const status = ConnectionStatusFunc.getRefStatus();
  if (status === NOT_PERMITTED) {
    const authorization = await BluetoothManagerIos.authorization();
    logDebug(`ConnectionManager: onForeground auth=${authorization}`);
    if (authorization === 'allowedAlways') await checkSettingAndChangeStatus(target);
  }
  if (status === NO_A2DP_CONNECTION) {
    const run = currentRun();
    await sleep_promise(ROUTE_MAY_OPEN_MS);
    if (await hasRoute(target)) run.moveTo(DETECTING_MODEL_TYPE);
  }
}

async function onGattOverEdrStatusChanged(
  target: ConnectionManagerContext,
  event: { isConnected: boolean; connectionId: string },
): Promise<void> {
  logDebug('onGattOverEdrStatusChanged', event);
  if (isPaused()) return;
  const held = getConnectedDevice();
  if (!event.isConnected) {
    if (held?.connectionId === event.connectionId) await loseDevice(held);
    return;
  }
  target.linkCount += 1;
  const isSearching = ConnectionStatusFunc.getRefStatus() === DETECTING_MODEL_TYPE;
  if (isSearching && isDetectingByBleScan()) await detectAnew(target);
}

/** For the life of the process. */
function listenToPhone(target: ConnectionManagerContext): void {
  const caught = (handling: Promise<void>) => void handling.catch(logDebugError);
  const onBtStatusChanged = async () => {
    followBluetooth(target, await BluetoothManagerIos.isOn());
  };
  BluetoothManagerIos.setOnStatusChange(() => caught(onBtStatusChanged()));
  GattOverEdr.setOnGattOverEdrStatusChanged((event) =>
    caught(onGattOverEdrStatusChanged(target, event)),
  );
  eventBus.on(DeviceDisconnectedEvent, () => caught(onAppDisconnected(target)));
  phone().app.addListener((state) => {
    if (state === 'active') caught(onForeground(target));
  });
}

async function startConnectionManagerIos(target: ConnectionManagerContext): Promise<void> {
  if (target.didStarted) {
    logDebug('ConnectionManager is already started');
    return;
  }
  context = target;
  target.didStarted = true;
  listenToPhone(target);
  setConnectionStatusEventCallbacks(target, connectionStatusCallbacks, preProcess);
  await checkSettingAndChangeStatus(target);
}

// What the user wants

function selectFoundDeviceIos(id: string): void {
  const device = DiscoveredNkDeviceFunc.getRef().find(({ deviceId }) => deviceId === id);
  if (!device || !context) {
    logDebugError(`ConnectionManager: selectFoundDeviceIos: Invalid connectionId ${id}`);
    return;
  }
  context.connectingDevice = device;
  stopDetectionByBleScan();
  ConnectionStatusFunc.setStatusWithSrc(DETECTING_MODEL_TYPE, CONNECTING);
}

function rescanDevicesIos(): void {
  if (!context || ConnectionStatusFunc.getRefStatus() !== DETECTING_MODEL_TYPE) {
    logDebug('rescanDevicesIos: Invalid status');
    return;
  }
  detectAnew(context).catch(logDebugError);
}

export const connectionManagerIos: ConnectionManager = {
  start: startConnectionManagerIos,
  pause: pauseConnectionManager,
  resume: () => {
    if (context) resumeConnectionManager(context).catch(logDebugError);
  },
  reconnect: reconnectAndSync,
  isDisconnected: getIsDisconnected,
  // The phone connects the audio by itself, and tells nobody when.
  waitForA2dpConnection: async () => {},
  navigate: navigateByStatus,
  selectFoundDevice: selectFoundDeviceIos,
  rescanDevices: rescanDevicesIos,
};
