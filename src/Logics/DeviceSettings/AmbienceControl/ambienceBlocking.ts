/** Keeps the user from further changes while the device switches. */
import { getDefaultStore } from 'jotai';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { IsInAmbienceInterval } from './AmbienceControlState';
import { AmbienceControlUtils } from './AmbienceControlUtils';

/** The overlay goes this much earlier, since it takes its time to fade. */
const LEAD_MS = 400;

const endInterval = () => getDefaultStore().set(IsInAmbienceInterval, false);

export function releaseBlockingAmbience(): void {
  DeviceLoadingFunc.setIsLoading(false);
  endInterval();
}

async function unblockAfter(blockingMs: number): Promise<void> {
  logDebug(`blockSetAmbience blockingTime=${blockingMs}msec`);
  if (blockingMs > LEAD_MS) await sleep_promise(blockingMs - LEAD_MS);
  DeviceLoadingFunc.setIsLoading(false);
  await sleep_promise(LEAD_MS);
  endInterval();
}

/** Completes when the device has taken the change; the busy flag stays for the time of its switch. */
export async function blockSetAmbience(
  change: () => Promise<void>,
  blockingMs = AmbienceControlUtils.ambienceBlockingTime(),
): Promise<void> {
  DeviceLoadingFunc.setIsLoading(true);
  endInterval();
  try {
    await change();
  } catch (error) {
    releaseBlockingAmbience();
    throw error;
  }
  unblockAfter(blockingMs).catch(logDebugError);
}
