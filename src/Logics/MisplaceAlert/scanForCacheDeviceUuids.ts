/**
 * iOS knows each bud under an id of its own, and in the background shows of an advertisement little
 * more than that id. So both ids are learnt beforehand, while the app is in front.
 */

import { NotImplementedError } from '../../Models/errors';
import { listenFor, sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isBackgroundState } from '../AppManager/appState';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { BatteryInfoFunc } from '../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BudsInfoFunc } from '../DeviceSettings/BudsInfo/BudsInfoFunc';
import { TalkThroughFunc } from '../DeviceSettings/TalkThrough/TalkThroughFunc';
import { searchPeripheral } from './searchPeripheral';

const SEARCH_MS = 6000;
const ROLE_POLLS = 5;
const ROLE_POLL_MS = 1000;

const log = (text: string) => logDebug(`scanForCacheDeviceUuids: ${text}`);

export const getCachedUuids = () => getDeviceAppSetting('iOsBleDeviceUuidCaches') ?? [];

const isStillConnected = ({ deviceId }: NkDevice) => getConnectedDevice()?.deviceId === deviceId;

/** Only the primary bud advertises. */
async function cachePrimary(device: NkDevice, serviceUuid: string, ms: number): Promise<boolean> {
  if (isBackgroundState()) {
    log('App is in background.');
    return false;
  }
  log('start');
  const uuid = await listenFor<string | null>(
    (end) => searchPeripheral(serviceUuid, ({ brEdrAddr }) => brEdrAddr === device.deviceId, end),
    ms,
    () => null,
  );
  log(uuid === null ? 'timeout' : `Target device is found ${uuid}`);
  // The stored settings are those of whichever device is connected now.
  if (uuid === null || !isStillConnected(device)) return false;
  const cached = getCachedUuids();
  if (!cached.includes(uuid)) {
    saveDeviceAppSetting('iOsBleDeviceUuidCaches', [...cached, uuid]).catch(logDebugError);
  }
  return true;
}

/** False when the device goes meanwhile. */
async function switchRoles(device: NkDevice): Promise<boolean> {
  const side = BudsInfoFunc.getRefPrimaryBud();
  if (!device.transport.doRoleSwitch) throw new NotImplementedError('doRoleSwitch');
  await device.transport.doRoleSwitch();
  for (let polls = 0; polls < ROLE_POLLS; polls += 1) {
    await sleep_promise(ROLE_POLL_MS);
    if (!isStillConnected(device)) return false;
    await BudsInfoFunc.queryPrimaryBud().catch(logDebugError);
    if (BudsInfoFunc.getRefPrimaryBud() !== side) return true;
  }
  throw new Error('Failed to role switch');
}

/** Leaves a pair of earbuds with their roles swapped. */
export async function scanForCacheDeviceUuids(
  serviceUuid: string,
  timeoutMs = SEARCH_MS,
): Promise<boolean> {
  const device = getConnectedDevice();
  if (!device) return false;
  const cache = () => cachePrimary(device, serviceUuid, timeoutMs);
  if (!device.modelInfo.isTw) return cache();
  if (!BudsInfoFunc.getRefIsSecondaryConnected()) {
    log('Secondary is disconnected.');
    return false;
  }
  if (!(await cache()) || !(await switchRoles(device))) return false;
  await BatteryInfoFunc.query().catch(logDebugError);
  await BudsInfoFunc.querySecondaryState().catch(logDebugError);
  await TalkThroughFunc.queryIsOn().catch(logDebugError);
  return cache();
}
