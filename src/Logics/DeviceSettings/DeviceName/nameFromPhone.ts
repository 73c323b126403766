/** The name of a device that does not tell it itself, as the phone's Bluetooth knows it. */

import { getDefaultStore } from 'jotai';
import { BackgroundTimer } from '../../../Utils/BackgroundTimer';
import { BluetoothManagerAndroid } from '../../../Utils/BluetoothManagerAndroid';
import { BluetoothManagerIos } from '../../../Utils/BluetoothManagerIos';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { removePrefix } from '../../DeviceUtils/deviceNamePrefix';
import { setAsTold } from '../deviceCells';
import { DeviceNameState } from './DeviceNameState';

const store = getDefaultStore();
const LIMIT_MS = 8000;

export async function readNameOnIos(
  { connectionId }: NkDevice,
  isStillConnected: () => boolean,
): Promise<void> {
  const name = await BluetoothManagerIos.getConnectedBlePeripheralNameById(connectionId);
  if (name && isStillConnected()) setAsTold(DeviceNameState, removePrefix(name));
}

/** An advertised name may be cut: an earlier connection knows the whole. */
function takeStoredName(): void {
  const stored = getDeviceAppSetting('lastDeviceName');
  if (stored?.startsWith(store.get(DeviceNameState))) setAsTold(DeviceNameState, stored);
}

/** The old name may begin like the new one, and would complete it at the next connection. */
export function renameStored(name: string): void {
  if (getDeviceAppSetting('lastDeviceName') === undefined) return;
  saveDeviceAppSetting('lastDeviceName', name).catch(logDebugError);
}

function takeName(name: string): void {
  logDebug('getCompleteDeviceName done');
  const bare = removePrefix(name);
  setAsTold(DeviceNameState, bare);
  saveDeviceAppSetting('lastDeviceName', bare).catch(logDebugError);
}

/** Never fails: the phone may not answer at all. An answer that comes too late still counts. */
export function readNameOnAndroid(
  { connectionId }: NkDevice,
  isStillConnected: () => boolean,
): Promise<void> {
  logDebug('wait for getting complete device name');
  return new Promise((resolve) => {
    const timer = BackgroundTimer.setTimeout(() => {
      logDebug('wait for getting complete device name timeout');
      if (isStillConnected()) takeStoredName();
      resolve();
    }, LIMIT_MS);
    BluetoothManagerAndroid.getCompleteNameFromGatt(connectionId, (name) => {
      BackgroundTimer.clearTimeout(timer);
      if (isStillConnected()) {
        if (name) takeName(name);
        else takeStoredName();
      }
      resolve();
    });
  });
}
