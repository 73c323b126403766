import type { FoundDevice } from '../../../Native/modules/NkDeviceLeScanner';
import { listenFor } from '../../../Utils/BackgroundTimer';
import type { BluetoothDeviceInfo } from '../../../Utils/BluetoothManagerAndroid';
import { logDebug, logDebugError } from '../../../Utils/log';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { discoveredDeviceToNkDevice, isOldEarbudsLch } from '../deviceRecords';
import type { IsWanted } from '../probe';
import { scanForDevices } from '../scanForDevices';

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
export function detectDeviceByBleScan(
  links: readonly Pick<BluetoothDeviceInfo, 'address'>[],
  timeoutMs = 10000,
  isWanted: IsWanted = () => true,
): Promise<NkDevice | null> {
  logDebug('detectDeviceByBleScan: START');
  if (links.length === 0) return Promise.resolve(null);
  return listenFor<NkDevice | null>(
    (end) =>
      scanForDevices(
        (found) => {
          logDebug(`detectDeviceByBleScan: ${JSON.stringify(found)}`);
          const device = findConnectedBleDevice(found, links);
          if (!device || isOldEarbudsLch(device)) return;
          const { modelInfo, connectionId } = device;
          logDebug(`detectDeviceByBleScan: ${modelInfo.modelName}(${connectionId}) is connected`);
          end(device);
        },
        { isWanted },
      ),
    timeoutMs,
    () => {
      logDebugError('detectDeviceByBleScan: timeout');
      return null;
    },
  );
}
