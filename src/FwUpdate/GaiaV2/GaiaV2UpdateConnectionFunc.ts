/** Moves the command link from one bud to the other, past the paused connection manager. */
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { findConnectedBleDevice } from '../../Logics/ConnectionManager/Android/detectDeviceByBleScan';
import { isPaused } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { filterDiscoveredDevice } from '../../Logics/ConnectionManager/Ios/pickList';
import { scanForDevices } from '../../Logics/ConnectionManager/scanForDevices';
import {
  connectWithRetry,
  disconnectAndRelease,
  releaseOwn,
} from '../../Logics/ConnectionManager/transportConnection';
import { BatteryInfoFunc } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BudsInfoFunc } from '../../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import { FirmwareVersionFunc } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import type { FoundDevice } from '../../Native/modules/NkDeviceLeScanner';
import { listenFor, sleep_promise } from '../../Utils/BackgroundTimer';
import { BluetoothManagerAndroid } from '../../Utils/BluetoothManagerAndroid';
import { BluetoothManagerIos } from '../../Utils/BluetoothManagerIos';
import { isIOS } from '../../Utils/Platform';
import { unawaited } from '../run/commonSteps';

export type Channel = 'L' | 'R';

const SCAN_MS = 15000;
const BEFORE_RECONNECT_MS = 3000;
/** An iPhone may ask whether to pair first. */
const FIRST_ANSWER_MS = 15000;

/** Gives what turns the found devices into those that the phone plays to. */
async function readAudioLinks(): Promise<(found: FoundDevice[]) => NkDevice[]> {
  if (isIOS()) {
    const routes = await BluetoothManagerIos.getA2dpConnectedDevices();
    return (found) => filterDiscoveredDevice(found, routes);
  }
  const links = await BluetoothManagerAndroid.getA2dpConnectedDevices();
  return (found) => [findConnectedBleDevice(found, links) ?? []].flat();
}

async function scanBud(device: NkDevice, channel: Channel): Promise<NkDevice | null> {
  const linkedAmong = await readAudioLinks();
  return listenFor<NkDevice | null>(
    (end) =>
      scanForDevices((found) => {
        const [bud, another] = linkedAmong(found).filter(
          ({ modelType, primaryChannelAdv }) =>
            modelType === device.modelType && primaryChannelAdv === channel,
        );
        if (another) end(null);
        else if (bud && (!device.modelInfo.isRoleSwap || bud.deviceId === device.deviceId))
          end(bud);
      }),
    SCAN_MS,
    () => null,
  );
}

/** There is one native link, whichever record holds it. */
const releaseLink = (device: NkDevice) => disconnectAndRelease(getConnectedDevice() ?? device);

async function connectBud(bud: NkDevice): Promise<void> {
  // Once the pause is over, the connection manager has the link again.
  await connectWithRetry(bud, { keepTrying: isPaused });
  await FirmwareVersionFunc.queryPrimary(FIRST_ANSWER_MS);
  BudsInfoFunc.init();
}

/** Connects a known record anew, and reads what a transfer to it needs. */
async function connect(device: NkDevice): Promise<void> {
  unawaited(releaseLink(device));
  await sleep_promise(BEFORE_RECONNECT_MS);
  await connectBud(device);
  await BatteryInfoFunc.query();
}

async function scanBudAndConnect(device: NkDevice, channel: Channel = 'L'): Promise<NkDevice> {
  await releaseLink(device);
  const bud = await scanBud(device, channel);
  if (!bud) throw new Error('scanAndConnect: Failed to find target device');
  try {
    await connectBud(bud);
    unawaited(BudsInfoFunc.querySecondaryState());
    await BatteryInfoFunc.query();
    return bud;
  } catch (error) {
    unawaited(releaseOwn(bud));
    throw error;
  }
}

export const GaiaV2UpdateConnectionFunc = { connect, scanBudAndConnect };
