/** From two ear photos to the user's head-related transfer function (HRTF) in a file. */
import { phone } from '../../Native/phone';
import { cancellableSleep } from '../../Utils/BackgroundTimer';
import { logDebug } from '../../Utils/log';
import type { CancelSource } from './CancelSource';
import { HRTF_FILE_PATH } from './locations';
import {
  downloadHrtfFile,
  getCurrentCountry,
  getHrtfProcessingStatus,
  type HrtfProcessingStatus,
  requestToGenerateHrtf,
} from './Rudi360raClient';
import { Rudi360raError } from './Rudi360raError';

const PAUSE_MS = 5000;
const LIMIT_MS = 300_000;
/** With its own limit, while the app is awake. */
const LONGEST_QUERY_MS = 15_000;

/** By its path or its URI. */
const readPhoto = (photo: string) =>
  phone().files.read(photo.startsWith('/') ? `file://${photo}` : photo, 'base64');

/** An iPhone cuts off the query of an app that it puts to sleep, which says nothing of the calculation. */
async function askStatus(processId: string, handle: CancelSource): Promise<HrtfProcessingStatus> {
  const { timers } = phone();
  const askedAt = timers.now();
  return getHrtfProcessingStatus(processId, handle).catch(() =>
    timers.now() - askedAt > LONGEST_QUERY_MS ? 'processing' : 'failed',
  );
}

async function waitForCompletingProcess(processId: string, handle: CancelSource): Promise<void> {
  const limit = cancellableSleep(LIMIT_MS);
  const release = handle.onCancel(limit.cancel);

  /** A step that a cancellation ends at once. */
  async function unlessCanceled<T>(step: Promise<T>): Promise<T> {
    const result = await step;
    if (!handle.isCanceled) return result;
    logDebug('waitForCompletingProcess: canceled');
    throw new Rudi360raError('CANCELED');
  }

  try {
    for (;;) {
      const pause = cancellableSleep(PAUSE_MS);
      await unlessCanceled(Promise.race([pause.promise, limit.promise])).finally(pause.cancel);
      // Also then: the service may have been done in time, while the phone slept past the limit.
      const isOver = !limit.isActive();
      const status = await unlessCanceled(askStatus(processId, handle));
      if (status === 'completed') return;
      if (status === 'failed') throw new Error('waitForCompletingProcess: failed');
      if (isOver) throw new Error('waitForCompletingProcess: timeout');
    }
  } finally {
    release();
    limit.cancel();
  }
}

export async function calculateHrtf(
  leftPhoto: string,
  rightPhoto: string,
  handle: CancelSource,
  knownCountry?: string,
): Promise<void> {
  const country = knownCountry ?? (await getCurrentCountry(handle));
  const [left, right] = await Promise.all([readPhoto(leftPhoto), readPhoto(rightPhoto)]);
  // Tells of a missing network within seconds, which sending the photos would not.
  await getCurrentCountry(handle);
  const processId = await requestToGenerateHrtf(country, left, right, handle);
  await waitForCompletingProcess(processId, handle);
  await downloadHrtfFile(processId, HRTF_FILE_PATH, handle);
}
