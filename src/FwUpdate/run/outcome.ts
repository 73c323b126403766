/** What has become of an update. Only the device's own word counts, and no answer is no old version. */

import { isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { isConnected } from '../../Logics/ConnectionManager/transportConnection';
import { FirmwareVersionFunc } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { versionText } from '../updateEvents';
import { reconnect } from './commonSteps';

/** 'unknown': the device cannot be reached, and tells at its next connection. */
export type Outcome = 'updated' | 'old' | 'unknown';

/** For developers. */
export const OLD_VERSION = 'The device still runs its old firmware.';

const PATIENCE_MS = 60_000;
const REST_MS = 3000;
const RECONNECT_MS = 12_000;

/** 0 without an answer. */
async function askVersion(device: NkDevice): Promise<number> {
  try {
    if (!(await isConnected(device))) return 0;
    await FirmwareVersionFunc.queryPrimary();
  } catch (error) {
    logDebugError(error);
    return 0;
  }
  return isHeld(device) ? FirmwareVersionFunc.getRefPrimary() : 0;
}

async function versionOf(device: NkDevice): Promise<number> {
  const { timers } = phone();
  const lastTry = timers.now() + PATIENCE_MS;
  while (isHeld(device)) {
    // A device that has just restarted may miss the first question.
    const version = (await askVersion(device)) || (await askVersion(device));
    if (version !== 0 || timers.now() > lastTry) return version;
    await sleep_promise(REST_MS);
    await reconnect(device, { connectTimeout: RECONNECT_MS }).catch(logDebugError);
  }
  return 0;
}

/** To be asked once the device has been told to restart. A developer's file has the version 0. */
export async function outcomeOf(device: NkDevice, latest: number): Promise<Outcome> {
  const version = await versionOf(device);
  logDebug(`updated version: ${versionText(version)} latest version: ${versionText(latest)}`);
  if (version === 0) return 'unknown';
  return latest === 0 || version === latest ? 'updated' : 'old';
}
