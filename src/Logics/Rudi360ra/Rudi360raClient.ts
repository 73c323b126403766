/** The calls of the 360 Reality Audio web service. None is tried a second time. */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { BUCKET_BASE_URL, RUDI_360RA_SERVICE } from '../../Content/rudi360ra';
import { phone } from '../../Native/phone';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { mkdir, removeFileIfExist } from '../AppService/fileUtils';
import { fetchWithTimeout, joinUrl } from '../AppService/http';
import type { CancelSource } from './CancelSource';
import { isCountryCode } from './CountryCode';
import { isSegment } from './locations';
import { describeError, Rudi360raError } from './Rudi360raError';
import {
  apiHeaders,
  apiUrl,
  classified,
  FILE_TYPE,
  fetchText,
  fieldOf,
  invalidBody,
  JSON_TYPE,
  withoutSecrets,
} from './serviceCalls';

const STATUSES = ['processing', 'completed', 'failed'] as const;
export type HrtfProcessingStatus = (typeof STATUSES)[number];

const READ_TIMEOUT_MS = 120_000;

const isTransferred = (status: number) => status >= 200 && status <= 300;
const isBase64 = (text: string) => text.length % 4 === 0 && /^[A-Za-z\d+/]+={0,2}$/.test(text);

export function getCurrentCountry(handle: CancelSource): Promise<string> {
  const name = 'getCurrentCountry';
  return classified({ name, handle, limitMs: 5000, endsRun: true }, async (own) => {
    const body = await fetchText(apiUrl('country'), { headers: apiHeaders(JSON_TYPE) }, own, name);
    const country = fieldOf(body, 'country');
    if (!isCountryCode(country)) throw new Rudi360raError('ERROR', invalidBody(body));
    return country;
  });
}

/** Takes the photos as Base64 texts, and answers the id of the calculation. */
export function requestToGenerateHrtf(
  country: string,
  leftEar: string,
  rightEar: string,
  handle: CancelSource,
): Promise<string> {
  const name = 'requestToGenerateHrtf';
  return classified({ name, handle, limitMs: 120_000 }, async (own) => {
    const request = {
      method: 'POST',
      headers: apiHeaders(JSON_TYPE),
      body: JSON.stringify({ country_code: country, left_ear: leftEar, right_ear: rightEar }),
    } as const;
    const body = await fetchText(apiUrl('hrtf'), request, own, name);
    const processId = fieldOf(body, 'process_id');
    if (!isSegment(processId)) throw new Rudi360raError('ERROR', invalidBody(body));
    return processId;
  });
}

/** Fails with plain errors. */
export async function getHrtfProcessingStatus(
  processId: string,
  handle: CancelSource,
): Promise<HrtfProcessingStatus> {
  try {
    const response = await fetchWithTimeout(
      apiUrl('hrtf', encodeURIComponent(processId), 'status'),
      10_000,
      { headers: apiHeaders(JSON_TYPE), signal: handle.abortSignal },
    );
    if (!response.ok) throw new Error(`${response.status}: ${response.statusText}`);
    const body = await response.text();
    const status = STATUSES.find((known) => known === fieldOf(body, 'status'));
    if (!status) throw new Error(invalidBody(body));
    return status;
  } catch (error) {
    logDebug('Failed to getHrtfProcessingStatus', withoutSecrets(describeError(error)));
    throw error;
  }
}

/** An earlier file stays until the new one is whole. */
export function downloadHrtfFile(
  processId: string,
  path: string,
  handle: CancelSource,
): Promise<void> {
  const name = 'downloadHrtfFile';
  return classified({ name, handle, limitMs: 180_000 }, async (own) => {
    const url = apiUrl('hrtf', encodeURIComponent(processId));
    const body = await fetchText(url, { headers: apiHeaders(FILE_TYPE) }, own, name);
    const content = body.replace(/[\r\n]/g, '');
    if (!isBase64(content)) throw new Rudi360raError('ERROR', invalidBody(body));

    const temporary = `${path}.part`;
    try {
      await mkdir(path.slice(0, path.lastIndexOf('/')));
      await phone().files.write(temporary, content, 'base64');
      if (own.isCanceled) throw new Error('Stopped before the file was in place');
      await phone().files.move(temporary, path);
    } catch (error) {
      await removeFileIfExist(temporary).catch(logDebugError);
      throw error;
    }
  });
}

/** Answers the public address at which music apps find the file. */
export function uploadHrtfFile(
  deviceId: string,
  path: string,
  handle: CancelSource,
): Promise<string> {
  const call = { name: 'uploadHrtfFile', handle, limitMs: 180_000, endsRun: true };
  return classified(call, async (own) => {
    const digest = bytesToHex(sha256(utf8ToBytes(deviceId)));
    const job = phone().files.upload(apiUrl('files/hrtf', digest), path, apiHeaders(FILE_TYPE));
    own.onCancel(job.stop);
    const { statusCode } = await job.result;
    if (!isTransferred(statusCode)) {
      throw new Rudi360raError('SERVICE_IS_UNAVALABLE', `uploadFiles:  statusCode: ${statusCode}`);
    }
    return joinUrl(BUCKET_BASE_URL, 'hrtf', digest, path.slice(path.lastIndexOf('/') + 1));
  });
}

/** Public files, for which the key stays at home. Fails with plain errors. */
export async function downloadServiceListFile(
  key: string,
  path: string,
  handle: CancelSource,
): Promise<void> {
  let timer: number | undefined;
  const watch = () => {
    BackgroundTimer.clearTimeout(timer);
    timer = BackgroundTimer.setTimeout(() => job.stop(), READ_TIMEOUT_MS);
  };
  const job = phone().files.download(joinUrl(RUDI_360RA_SERVICE, key), path, {
    headers: { 'Content-Type': FILE_TYPE },
    onProgress: watch,
  });
  watch();
  const release = handle.onCancel(job.stop);
  try {
    const { statusCode } = await job.result;
    if (!isTransferred(statusCode)) {
      throw new Error(`downloadServiceListFile: key=${key} statusCode=${statusCode}`);
    }
  } finally {
    BackgroundTimer.clearTimeout(timer);
    release();
  }
}
