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
  requestToGenerateHrtf,
} from './Rudi360raClient';
import { Rudi360raError } from './Rudi360raError';

const PAUSE_MS = 5000;
const LIMIT_MS = 300_000;

/** By its path or its URI. */
const readPhoto = (photo: string) =>
  phone().files.read(photo.startsWith('/') ? `file://${photo}` : photo, 'base64');

async function waitForCompletingProcess(processId: string, handle: CancelSource): Promise<void> {
  const limit = cancellableSleep(LIMIT_MS);
  const release = handle.onCancel(limit.cancel);

  /** A step that the limit or a cancellation ends at once. */
  async function inTime<T>(step: Promise<T>): Promise<T | undefined> {
    const result = await Promise.race([step, limit.promise.then(() => undefined)]);
    if (handle.isCanceled) {
      logDebug('waitForCompletingProcess: canceled');
      throw new Rudi360raError('CANCELED');
    }
    if (!limit.isActive()) throw new Error('waitForCompletingProcess: timeout');
    return result;
  }

  try {
    for (;;) {
      const pause = cancellableSleep(PAUSE_MS);
      await inTime(pause.promise).finally(pause.cancel);
      const status = await inTime(getHrtfProcessingStatus(processId, handle).catch(() => 'failed'));
      if (status === 'completed') return;
      if (status === 'failed') throw new Error('waitForCompletingProcess: failed');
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
