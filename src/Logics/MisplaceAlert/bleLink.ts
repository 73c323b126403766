/** iOS tells no strength of an Airoha device's command link: a BLE link to its primary bud stands in. */
import { BackgroundTimer, sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { BleConnectionManagerIos } from './BleConnectionManagerIos';
import { getCachedUuids } from './scanForCacheDeviceUuids';
import { searchPeripheral } from './searchPeripheral';

const PAUSE_BETWEEN_TRIES_MS = 5000;
const PAUSE_AFTER_LOSS_MS = 3000;

interface Link {
  /** The bud's peripheral id, once the search has found one. */
  target?: string;
  isLinked: boolean;
  /** Ends the search, or later the watch for the link's loss. */
  stopListening?: () => void;
}

let link: Link | null = null;
let comeback: number | undefined;

const log = (text: string) => logDebug(`connectBle: ${text}`);

async function keepConnecting(own: Link, target: string): Promise<void> {
  log(`connecting to ${target}`);
  own.target = target;
  while (link === own) {
    if (await BleConnectionManagerIos.connect(target).catch(logDebugError)) {
      own.isLinked = true;
      log(`${target} is connected`);
      return;
    }
    if (link === own) await sleep_promise(PAUSE_BETWEEN_TRIES_MS);
  }
}

/** Links to whichever bud is primary, and again after each loss, until it is cancelled. */
export function connectBle(deviceId: string, serviceUuid: string): void {
  if (link) {
    log(link.target ? 'already connected' : 'already conencting');
    return;
  }
  const cached = getCachedUuids();
  if (cached.length === 0) return;
  const own: Link = { isLinked: false };
  link = own;

  const onLost = (uuid: string) => {
    log(`${uuid} is disconnected`);
    if (uuid !== own.target) return;
    cancelBleConnection();
    comeback = BackgroundTimer.setTimeout(() => {
      if (getConnectedDevice()?.deviceId === deviceId) connectBle(deviceId, serviceUuid);
    }, PAUSE_AFTER_LOSS_MS);
  };
  const onFound = async (target: string) => {
    log(`Target device is found ${target}`);
    await keepConnecting(own, target);
    if (link === own) own.stopListening = BleConnectionManagerIos.setOnDisconnected(onLost);
  };

  log('startScan');
  log(`cachedUuids=${JSON.stringify(cached)}`);
  own.stopListening = searchPeripheral(
    serviceUuid,
    ({ connectionId }) => cached.includes(connectionId),
    (target) => void onFound(target).catch(logDebugError),
  );
}

export function cancelBleConnection(): void {
  log('cancelBleConnection');
  // A link that came back after the monitor's stop would have nobody left to end it.
  BackgroundTimer.clearTimeout(comeback);
  link?.stopListening?.();
  if (link?.target) BleConnectionManagerIos.cancelConnection(link.target);
  link = null;
}

export async function readRssiFromBleConnection(): Promise<number> {
  const rssi = link?.target ? await BleConnectionManagerIos.readRssi(link.target) : null;
  if (rssi === null) throw new Error('readRssi error');
  return rssi;
}

export const isBleConnected = (): boolean => link?.isLinked ?? false;

/** Subscribe before a link exists: its own watch forgets the target. Returns the function that ends it. */
export const setOnBleDisconnected = (callback: () => void): (() => void) =>
  BleConnectionManagerIos.setOnDisconnected((uuid) => {
    if (uuid === link?.target) callback();
  });
