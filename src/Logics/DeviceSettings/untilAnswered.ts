import { phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { getConnectedDevice, isHeld } from '../ConnectedDevice/ConnectedDevice';
import { FwUpdateServiceStatusFunc } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';

const isUpdating = () => FwUpdateServiceStatusFunc.getRef() === FwUpdateServiceStatus.UPDATING;

/** A device that refuses answers at once, one that hangs may hold up all other questions. */
const LONGEST_MS = 45_000;
/** Counts for one try at most: the phone may have slept meanwhile, or its clock been set. */
const LONGEST_TRY_MS = 8000;
const BETWEEN_TRIES_MS = 3000;

/**
 * For a question that nothing else would put again: a device that does not answer just now is asked until
 * it does, or has gone.
 */
export async function untilAnswered(question: () => Promise<unknown>): Promise<void> {
  const device = getConnectedDevice();
  const { now } = phone().timers;
  for (let spentMs = 0; ; spentMs += BETWEEN_TRIES_MS) {
    const askedAt = now();
    try {
      await question();
      return;
    } catch (error) {
      spentMs += Math.min(Math.abs(now() - askedAt), LONGEST_TRY_MS);
      if (spentMs >= LONGEST_MS || !device || !isHeld(device)) throw error;
      logDebugError(error);
    }
    // An update has the device's link to itself, and often leaves it no time to answer.
    do await sleep_promise(BETWEEN_TRIES_MS);
    while (isUpdating() && isHeld(device));
    if (!isHeld(device)) return;
  }
}

/**
 * For a question that follows a report or a failed change: the caller waits for one try only, and a device
 * that does not answer just then is asked on.
 */
export const askOn = (question: () => Promise<void>): Promise<void> =>
  new Promise((resolve) => {
    untilAnswered(() => question().finally(resolve)).catch(logDebugError);
  });
