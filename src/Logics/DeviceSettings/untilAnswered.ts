import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { getConnectedDevice, isHeld } from '../ConnectedDevice/ConnectedDevice';
import { FwUpdateServiceStatusFunc } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';

const isUpdating = () => FwUpdateServiceStatusFunc.getRef() === FwUpdateServiceStatus.UPDATING;

/** For some forty seconds. A question that hangs may hold up all others. */
const MOST_TRIES = 5;
const BETWEEN_TRIES_MS = 3000;

/**
 * For a question that nothing else would put again: a device that does not answer just now is asked until
 * it does, or has gone.
 */
export async function untilAnswered(question: () => Promise<unknown>): Promise<void> {
  const device = getConnectedDevice();
  for (let tries = 1; ; tries += 1) {
    try {
      await question();
      return;
    } catch (error) {
      if (tries === MOST_TRIES || !device || !isHeld(device)) throw error;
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
