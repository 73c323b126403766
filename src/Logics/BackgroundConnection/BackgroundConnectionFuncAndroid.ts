/** Android: the foreground service and the notices follow the connection. */

import { phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { isBackgroundState } from '../AppManager/appState';
import { getConnectedDevice, getLastDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionManager/ConnectionStatus/ConnectionStatusState';
import { DeviceNameFunc } from '../DeviceSettings/DeviceName/DeviceNameFunc';
import { isAuthorizedNotifications } from '../Permissions/Permissions';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { BackgroundConnectionSettingFunc } from './BackgroundConnectionSettingFunc';
import { isActive, isSupport } from './BackgroundConnectionUtils';
import { ConnectionNotification } from './ConnectionNotification';
import { registerAndObserveCompanionDevice, stopObservingCompanionDevice } from './companionDevice';
import { executeBackgroundConnectionTask } from './executeBackgroundConnectionTask';
import {
  MainForegroundServiceAndroid,
  MainForegroundServiceAndroidUtils,
} from './MainForegroundServiceAndroid';
import { notifyConnectionFailure } from './notifyConnectionFailure';

/** By then the locator has asked for the phone's position. */
const FIX_BEGINS_MS = 500;
const PAUSE_BEFORE_STOP_MS = 100;
const AUDIO_LINK_COMES_MS = 30_000;

const NOTHING_TO_CONNECT: readonly ConnectionStatus[] = [
  ConnectionStatus.BT_OFF,
  ConnectionStatus.NOT_PERMITTED,
  ConnectionStatus.NO_A2DP_CONNECTION,
  ConnectionStatus.DETECTION_FAILURE,
];
const ON_THE_WAY: readonly ConnectionStatus[] = [
  ConnectionStatus.DETECTING_MODEL_TYPE,
  ConnectionStatus.CONNECTING,
];

/** Counted, since a device may come and go again while the loss before it is still being handled. */
let lossesUnderWay = 0;
let mayNotify = false;

const isConnected = () => ConnectionStatusFunc.isConnected(ConnectionStatusFunc.getRefStatus());
const isEnabled = () => BackgroundConnectionSettingFunc.get().isEnabled;

function keepConnected(device: NkDevice): void {
  MainForegroundServiceAndroidUtils.startWithConnectedNotification();
  registerAndObserveCompanionDevice(device).catch(logDebugError);
}

/** While the locator waits for its permission, the closed app goes on being started for the device. */
function letGo(device: NkDevice): void {
  if (!ProductLocatorFunc.isWaiting()) stopObservingCompanionDevice(device).catch(logDebugError);
}

function onConnected(): void {
  ConnectionNotification.clear().catch(logDebugError);
  const device = getConnectedDevice();
  if (!device) return;
  if (isSupport(device.modelInfo)) {
    if (isEnabled()) keepConnected(device);
    else letGo(device);
  } else if (lossesUnderWay === 0) {
    // Otherwise the newer model before it needs the service until its place is saved.
    endService();
  }
}

const endService = () => MainForegroundServiceAndroid.takeBack('connection');

/** Without the service, Android would give the app no position in the background. */
async function stayForLocator(): Promise<void> {
  if (!isConnected()) MainForegroundServiceAndroidUtils.startWithEmptyNotification();
  await sleep_promise(FIX_BEGINS_MS);
  await ProductLocatorFunc.waitForGettingLocation();
}

async function onDisconnected(): Promise<void> {
  // For the other models, service and notice are the locator's.
  if (!isActive(getLastDevice())) return;
  lossesUnderWay += 1;
  try {
    if (isBackgroundState()) {
      const name = DeviceNameFunc.getRefDeviceName();
      await ConnectionNotification.notifyDisconnection(name).catch(logDebugError);
    }
    if (ProductLocatorFunc.isEnabled()) await stayForLocator();
    else await sleep_promise(PAUSE_BEFORE_STOP_MS);
    const isOnTheWay = ON_THE_WAY.includes(ConnectionStatusFunc.getRefStatus());
    if (!isActive(getConnectedDevice()) && !isOnTheWay) endService();
  } finally {
    lossesUnderWay -= 1;
  }
}

const isIdle = () => lossesUnderWay === 0 && isEnabled();

async function onStatusChanged(status: ConnectionStatus): Promise<void> {
  if (!isIdle()) return;
  if (NOTHING_TO_CONNECT.includes(status)) endService();
  if (status !== ConnectionStatus.CONNECTION_FAILURE) return;
  if (isBackgroundState()) await notifyConnectionFailure().catch(logDebugError);
  await sleep_promise(PAUSE_BEFORE_STOP_MS);
  if (!getConnectedDevice()) endService();
}

/** A device that appears may play for another phone: then no change of the status would end the service. */
async function connectAppearedDevice(address: string): Promise<void> {
  await executeBackgroundConnectionTask(address);
  await sleep_promise(AUDIO_LINK_COMES_MS);
  const isResting = NOTHING_TO_CONNECT.includes(ConnectionStatusFunc.getRefStatus());
  if (isResting && isIdle()) endService();
}

function onSettingChanged(): void {
  const device = getConnectedDevice();
  if (device && isActive(device)) keepConnected(device);
  if (isEnabled()) return;
  endService();
  if (device) letGo(device);
}

/** A service that started without the permission shows its notice only when it is started again. */
async function followNotificationPermission(): Promise<void> {
  const isGranted = await isAuthorizedNotifications();
  if (isGranted && !mayNotify && isConnected() && isActive(getConnectedDevice())) {
    MainForegroundServiceAndroidUtils.startWithConnectedNotification();
  }
  mayNotify = isGranted;
}

/** For the life of the process. */
function initEventListeners(): void {
  if (!isAndroid()) return;
  logDebug('BackgroundConnectionFunc init');
  // In this order: a loss is under way before the last of the three sees the same change.
  ConnectionManagerFunc.setOnConnected(onConnected);
  ConnectionManagerFunc.setOnDisconnected(() => void onDisconnected().catch(logDebugError));
  ConnectionStatusFunc.setOnStatusChanged(
    (status) => void onStatusChanged(status).catch(logDebugError),
  );
  BackgroundConnectionSettingFunc.subscribe(onSettingChanged);
  followNotificationPermission().catch(logDebugError);
  phone().app.addListener((state) => {
    if (state !== 'active') return;
    followNotificationPermission().catch(logDebugError);
    ConnectionNotification.clear().catch(logDebugError);
  });
}

const ownsService = () => isAndroid() && isActive(getConnectedDevice());

export const BackgroundConnectionFuncAndroid = {
  executeBackgroundConnectionTask: connectAppearedDevice,
  initEventListeners,
  /** For the time of a firmware update. */
  pause(): void {
    if (ownsService()) endService();
  },
  resume(): void {
    if (ownsService()) MainForegroundServiceAndroidUtils.startWithConnectedNotification();
  },
};
