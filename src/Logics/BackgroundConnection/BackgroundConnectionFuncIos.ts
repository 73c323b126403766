/** iOS: a known device that comes into reach wakes the app, and notices tell of what follows. */

import type { AppState } from '../../Native/facilities/AppLifecycle';
import { nativeEvents, nativeModule, phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { isBackgroundState } from '../AppManager/appState';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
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

let tracked: { device: NkDevice; name: string } | null = null;

const isAnnounced = ({ modelInfo }: NkDevice) => isBackgroundState() && isSupport(modelInfo);

function onConnected(): void {
  ConnectionNotification.clear().catch(logDebugError);
  const device = getConnectedDevice();
  tracked = device && { device, name: DeviceNameFunc.getRefDeviceName() };
  stopBackgroundBle();
  if (!isEnabled()) return;
  log('onConnected');
  if (tracked && isAnnounced(tracked.device)) {
    ConnectionNotification.notifyConnection(tracked.name).catch(logDebugError);
  }
}

function onDisconnected(): void {
  if (!tracked) return;
  const { device, name } = tracked;
  tracked = null;
  if (!isEnabled()) return;
  log('onDisconnected');
  if (!isAnnounced(device)) return;
  ConnectionNotification.notifyDisconnection(name || device.modelInfo.modelName).catch(
    logDebugError,
  );
  startBackgroundBle();
}

function onStatusChanged(status: ConnectionStatus): void {
  if (status !== ConnectionStatus.CONNECTION_FAILURE || tracked) return;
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
