import { DeviceModelType } from '../../../Models/ProductIds';
import type { FoundDevice } from '../../../Native/modules/NkDeviceLeScanner';
import { BackgroundTimer } from '../../../Utils/BackgroundTimer';
import { BluetoothManagerIos } from '../../../Utils/BluetoothManagerIos';
import { logDebug, logDebugError } from '../../../Utils/log';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import type { ConnectionManagerContext } from '../ConnectionManagerContext';
import { DiscoveredNkDeviceFunc } from '../DiscoveredNkDeviceState';
import { isOldEarbudsLch, knownDeviceToNkDevice } from '../deviceRecords';
import { KnownDevices } from '../KnownDevices';
import type { IsWanted } from '../probe';
import { scanForDevices } from '../scanForDevices';
import { filterDiscoveredDevice, findConnectedBleDevice } from './pickList';

const REPEAT_MS = 5000;

export type ScanResult =
  { result: 'Detected'; device: NkDevice } | { result: 'Timeout' | 'Canceled' | 'InvalidState' };

let endRunning: ((result: ScanResult) => void) | undefined;

export const isDetectingByBleScan = (): boolean => endRunning !== undefined;

export const stopDetectionByBleScan = (): void => endRunning?.({ result: 'Canceled' });

/** These speakers advertise nothing while the phone holds a BLE link to them. */
async function getBleConnectedDevices(): Promise<NkDevice[]> {
  const linked: NkDevice[] = [];
  for (const known of KnownDevices.getAll()) {
    if (known.moodelType !== DeviceModelType.NKP_FLT3) continue;
    const name = await BluetoothManagerIos.getConnectedBlePeripheralNameById(known.connectionId);
    if (!name) continue;
    const device = knownDeviceToNkDevice(known);
    linked.push({ ...device, leLocalName: device.modelInfo.modelName });
  }
  const entries = linked.map(({ leLocalName, connectionId }) => [leLocalName, connectionId]);
  logDebug(`getBleConnectedDevices: ${JSON.stringify(entries)}`);
  return linked;
}

const describe = ({ leLocalName, connectionId, deviceId, leRssiIos }: NkDevice) =>
  `${leLocalName} ${connectionId} ${deviceId} ${leRssiIos}`;

function scan(
  context: ConnectionManagerContext,
  timeoutMs: number,
  linked: NkDevice[],
): Promise<ScanResult> {
  return new Promise((resolve) => {
    const { getRef, set } = DiscoveredNkDeviceFunc;
    const end = (result: ScanResult) => {
      endRunning = undefined;
      BackgroundTimer.clearTimeout(timer);
      endScan();
      set([]);
      resolve(result);
    };
    const limit = () =>
      BackgroundTimer.setTimeout(() => {
        if (getRef().length > 0) return;
        logDebugError('startDetectionByBleScan: Timeout');
        end({ result: 'Timeout' });
      }, timeoutMs);
    const onFound = (found: FoundDevice[]) => {
      const device = findConnectedBleDevice(found, context.a2dpInfo);
      if (device) {
        const { modelInfo, deviceId } = device;
        logDebug(`startDetectionByBleScan: ${modelInfo.modelName}(${deviceId}) is connected`);
        end({ result: 'Detected', device });
        return;
      }
      const candidates = filterDiscoveredDevice(found, context.a2dpInfo);
      const devices = [...candidates.filter((candidate) => !isOldEarbudsLch(candidate)), ...linked];
      const hadChoice = getRef().length > 0;
      set(devices);
      logDebug('discovered devices:', devices.map(describe));
      if (hadChoice === devices.length > 0) return;
      // Nobody is hurried while there is something to choose from.
      BackgroundTimer.clearTimeout(timer);
      if (hadChoice) timer = limit();
    };
    endRunning = end;
    set(linked);
    let timer = limit();
    const endScan = scanForDevices(onFound, { repeatMs: REPEAT_MS });
  });
}

/**
 * Takes the device whose address is that of an audio route. Others are offered to the user meanwhile,
 * who ends the scan by picking one.
 */
export async function startDetectionByBleScan(
  context: ConnectionManagerContext,
  timeoutMs = 10000,
  isWanted: IsWanted = () => true,
): Promise<ScanResult> {
  if (endRunning) return { result: 'InvalidState' };
  const linked = await getBleConnectedDevices();
  if (endRunning) return { result: 'InvalidState' };
  return isWanted() ? scan(context, timeoutMs, linked) : { result: 'Canceled' };
}
