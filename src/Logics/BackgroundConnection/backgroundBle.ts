/**
 * iOS: connections that wait for known devices wake the app in the background, and a scan then keeps
 * it awake while the device's audio route opens.
 */
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { nativeModule } from '../../Native/phone';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isBackgroundState } from '../AppManager/appState';
import { ConnectionStatusFunc } from '../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { type KnownDevice, KnownDevices } from '../ConnectionManager/KnownDevices';
import { NkDeviceLeScanner } from '../ConnectionManager/NkDeviceLeScanner';
import { BackgroundConnectionSettingFunc } from './BackgroundConnectionSettingFunc';

/** The service that the maker's devices advertise. */
export const QUELLIN_APP_UUID = '9acc62a4-87f6-40b7-b56b-d5ed3e04c1a9';

const MOST_PENDING = 10;
const SCAN_WINDOW_MS = 600_000;
const SCAN_REFRESH_MS = 8000;

const native = () => nativeModule('BackgroundBleConnection');
const log = (text: string) => logDebug(`BackgroundConnection: ${text}`);

/** Pending connections were made, and nobody has stopped them or the scan that followed. */
let isActive = false;
let refreshTimer: number | undefined;
let windowTimer: number | undefined;

const isDisconnected = () => !ConnectionStatusFunc.isConnected(ConnectionStatusFunc.getRefStatus());

const isWaiting = () => isBackgroundState() && isDisconnected();

// Pending connections

const wakesThePhone = ({ moodelType }: KnownDevice) =>
  DEVICE_MODEL_INFO_LIST.get(moodelType)?.supportFeatures.backgroundConnectionIos?.();

function startConnection(): void {
  const candidates = KnownDevices.getAll()
    .filter(wakesThePhone)
    .sort((a, b) => b.lastConnectedTimeMsec - a.lastConnectedTimeMsec)
    .slice(0, MOST_PENDING);
  log(`startBackgroundBleConnection ${JSON.stringify(candidates)}`);
  native().startConnection(candidates.map(({ connectionId }) => connectionId));
}

function cancelConnection(): void {
  log('cancelBackgroundBleConnection');
  native().cancelAllConnection();
}

// The scan

function scanAndRefresh(): void {
  NkDeviceLeScanner.startScan({ serviceUuids: [QUELLIN_APP_UUID], allowNoName: true });
  refreshTimer = BackgroundTimer.setTimeout(() => {
    log('reflesh startBleScanOnBackgroundIos');
    NkDeviceLeScanner.clearNkDevices().catch(logDebugError);
    scanAndRefresh();
  }, SCAN_REFRESH_MS);
}

function clearTimers(): void {
  BackgroundTimer.clearTimeout(refreshTimer);
  BackgroundTimer.clearTimeout(windowTimer);
  refreshTimer = undefined;
  windowTimer = undefined;
}

function stopBleScan(): void {
  log('stopBleScan');
  clearTimers();
  NkDeviceLeScanner.stopScan();
}

function onWindowEnded(): void {
  log('onBackgroundConnected scan timeout');
  stopBleScan();
  isActive = false;
  startBackgroundBle();
}

/** Each wake-up opens a new window in place of the one before. */
function startBleScanOnBackgroundIos(): void {
  log('startBleScanOnBackgroundIos');
  clearTimers();
  scanAndRefresh();
  windowTimer = BackgroundTimer.setTimeout(onWindowEnded, SCAN_WINDOW_MS);
}

// Steps

export function startBackgroundBle(): void {
  if (isActive || !isWaiting() || !BackgroundConnectionSettingFunc.get().isEnabled) return;
  isActive = true;
  startConnection();
  stopBleScan();
}

/** Whatever the setting says by now. The scanner is shared: it is left alone when nothing ran here. */
export function stopBackgroundBle(): void {
  if (isActive || windowTimer !== undefined) stopBleScan();
  if (isActive) cancelConnection();
  isActive = false;
}

export function onBackgroundBleConnected(): void {
  cancelConnection();
  if (isWaiting()) startBleScanOnBackgroundIos();
}
