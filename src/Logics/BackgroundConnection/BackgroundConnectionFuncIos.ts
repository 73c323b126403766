/** iOS: a known device that comes into reach wakes the app, and notices tell of what follows. */

import type { AppState } from '../../Native/facilities/AppLifecycle';
import { nativeEvents, nativeModule, phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { isBackgroundState } from '../AppManager/appState';
import { getConnectedDevice, getLastDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionManager/ConnectionStatus/ConnectionStatusState';
import { GattOverEdr } from '../ConnectionManager/Ios/GattOverEdr';
import { KnownDevices } from '../ConnectionManager/KnownDevices';
import { registerNkDeviceFoundEvent } from '../ConnectionManager/NkDeviceLeScanner';
import { DeviceNameFunc } from '../DeviceSettings/DeviceName/DeviceNameFunc';
import { BackgroundConnectionSettingFunc } from './BackgroundConnectionSettingFunc';
import { isSupport } from './BackgroundConnectionUtils';
import { onBackgroundBleConnected, startBackgroundBle, stopBackgroundBle } from './backgroundBle';
import { ConnectionNotification } from './ConnectionNotification';
import { notifyConnectionFailure } from './notifyConnectionFailure';

const HEARTBEAT_MS = 5000;

const log = (text: string, ...values: unknown[]) =>
  logDebug(`BackgroundConnection: ${text}`, ...values);
const isEnabled = () => BackgroundConnectionSettingFunc.get().isEnabled;

const isAnnounced = (device: NkDevice | null): device is NkDevice =>
  isBackgroundState() && isSupport(device?.modelInfo);

function onConnected(): void {
  ConnectionNotification.clear().catch(logDebugError);
  stopBackgroundBle();
  if (!isEnabled()) return;
  log('onConnected');
  if (isAnnounced(getConnectedDevice())) {
    ConnectionNotification.notifyConnection(DeviceNameFunc.getRefDeviceName()).catch(logDebugError);
  }
}

function onDisconnected(): void {
  if (!isEnabled()) return;
  log('onDisconnected');
  const device = getLastDevice();
  if (!isAnnounced(device)) return;
  const name = DeviceNameFunc.getRefDeviceName() || device.modelInfo.modelName;
  ConnectionNotification.notifyDisconnection(name).catch(logDebugError);
  startBackgroundBle();
}

function onStatusChanged(status: ConnectionStatus): void {
  if (status !== ConnectionStatus.CONNECTION_FAILURE) return;
  if (isBackgroundState() && isEnabled()) notifyConnectionFailure().catch(logDebugError);
}

function onForeground(): void {
  ConnectionNotification.clear().catch(logDebugError);
  log('onForeground');
  stopBackgroundBle();
}

function onBackground(): void {
  log('onBackground');
  startBackgroundBle();
}

let heartbeat: number | undefined;

/** The log shows by it for how long the system lets the app run. */
function beatWhileInBackground(): void {
  const { setInterval, clearInterval } = phone().timers;
  clearInterval(heartbeat);
  heartbeat = isBackgroundState()
    ? setInterval(() => log('APP IS IN BACKGROUND_STATE'), HEARTBEAT_MS)
    : undefined;
}

function onAppStateChanged(state: AppState): void {
  beatWhileInBackground();
  if (state === 'active') onForeground();
  if (state === 'background') onBackground();
}

/** For the life of the process. */
function initEventListeners(): void {
  registerNkDeviceFoundEvent((found) =>
    log(`device found ${JSON.stringify(found.map(({ name }) => name))}`),
  );
  if (!isIOS()) return;
  nativeEvents('BackgroundBleConnection').addListener(
    'BackgroundBleConnectionEvent',
    ({ isConnected, uuid }) => {
      log(`backgroundConnectionEvent isConnected=${isConnected} uuid=${uuid}`);
      if (isConnected) onBackgroundBleConnected();
    },
  );
  GattOverEdr.setOnGattOverEdrStatusChanged((event) => {
    log('gattOverEdrEvent', event);
    const isKnown = KnownDevices.getByConnectionId(event.connectionId);
    if (event.isConnected && isKnown) onBackgroundBleConnected();
  });
  ConnectionManagerFunc.setOnConnected(onConnected);
  ConnectionManagerFunc.setOnDisconnected(onDisconnected);
  ConnectionStatusFunc.setOnStatusChanged(onStatusChanged);
  phone().app.addListener(onAppStateChanged);
  beatWhileInBackground();
}

export const BackgroundConnectionFuncIos = {
  /** Once the app may use Bluetooth. */
  initBluetooth(): void {
    if (isIOS()) nativeModule('BackgroundBleConnection').initBluetooth();
  },
  initEventListeners,
};
