import type { NkDevice } from '../../../Models/NkDevice';
import type { FoundDevice } from '../../../Native/modules/NkDeviceLeScanner';
import { BackgroundTimer, sleep_promise } from '../../../Utils/BackgroundTimer';
import type { BluetoothDeviceInfo } from '../../../Utils/BluetoothManagerAndroid';
import { logDebug, logDebugError } from '../../../Utils/log';
import { discoveredDeviceToNkDevice, isOldEarbudsLch } from '../deviceRecords';
import { NkDeviceLeScanner, registerNkDeviceFoundEvent } from '../NkDeviceLeScanner';
import type { IsWanted } from './detectKnownDevice';

const PAUSE_BEFORE_SCAN_MS = 100;

/** The scanner is shared: only the newest scan may stop it. */
let lastScan = 0;

/** The first found device that the phone plays to. */
export function findConnectedBleDevice(
  found: readonly FoundDevice[],
  links: readonly Pick<BluetoothDeviceInfo, 'address'>[],
): NkDevice | null {
  const match = found.find(({ connectionId, brEdrAddr }) =>
    links.some(({ address }) => address === connectionId || address === brEdrAddr),
  );
  return match ? discoveredDeviceToNkDevice(match) : null;
}

/** Null after the time-out. The device is not connected yet. */
export async function detectDeviceByBleScan(
  links: readonly BluetoothDeviceInfo[],
  timeoutMs = 10000,
  isWanted: IsWanted = () => true,
): Promise<NkDevice | null> {
  logDebug('detectDeviceByBleScan: START');
  if (links.length === 0) return null;
  lastScan += 1;
  const thisScan = lastScan;
  let end: (device: NkDevice | null) => void = () => {};
  const result = new Promise<NkDevice | null>((resolve) => {
    end = resolve;
  });
  const timer = BackgroundTimer.setTimeout(() => {
    logDebugError('detectDeviceByBleScan: timeout');
    end(null);
  }, timeoutMs);
  const subscription = registerNkDeviceFoundEvent((found) => {
    logDebug(`detectDeviceByBleScan: ${JSON.stringify(found)}`);
    const device = findConnectedBleDevice(found, links);
    if (!device || isOldEarbudsLch(device)) return;
    logDebug(
      `detectDeviceByBleScan: ${device.modelInfo.modelName}(${device.connectionId}) is connected`,
    );
    end(device);
  });
  try {
    await NkDeviceLeScanner.clearNkDevices();
    await sleep_promise(PAUSE_BEFORE_SCAN_MS);
    if (!isWanted()) return null;
    NkDeviceLeScanner.startScan({});
    return await result;
  } finally {
    BackgroundTimer.clearTimeout(timer);
    subscription.remove();
    if (thisScan === lastScan) NkDeviceLeScanner.stopScan();
  }
}
