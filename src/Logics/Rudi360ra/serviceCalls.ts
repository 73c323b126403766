/** What the calls of the web service share: key, time limit, cancellation and the kinds of failure. */
import { RUDI_360RA_SERVICE } from '../../Content/rudi360ra';
import type { HttpRequest } from '../../Native/facilities/Network';
import { phone } from '../../Native/phone';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { isRecord } from '../../Utils/Converters';
import { joinUrl } from '../AppService/http';
import { CancelSource } from './CancelSource';
import { describeError, Rudi360raError } from './Rudi360raError';

export const JSON_TYPE = 'application/json';
export const FILE_TYPE = 'application/octet-stream';

export const apiUrl = (...parts: string[]) => joinUrl(RUDI_360RA_SERVICE, 'api', ...parts);

export const apiHeaders = (type: string) => ({
  'Content-Type': type,
  'x-api-key': phone().appInfo.rudi360raKey,
});

/** A reply or an error may quote its request, with the key and the photos. */
export function withoutSecrets(text: string): string {
  const key = phone().appInfo.rudi360raKey;
  return (key ? text.replaceAll(key, '…') : text).replace(/[\w+/=\\]{40,}/g, '…').slice(0, 300);
}

export const invalidBody = (body: string) => `invalid response body. ${withoutSecrets(body)}`;

/** Nothing when the body is no JSON record. */
export function fieldOf(body: string, name: string): unknown {
  try {
    const reply: unknown = JSON.parse(body);
    return isRecord(reply) ? reply[name] : undefined;
  } catch {
    return undefined;
  }
}

export interface Call {
  name: string;
  handle: CancelSource;
  limitMs: number;
  /** The limit cancels the handle, and so all else that runs under it. */
  endsRun?: boolean;
}

/** Runs the work under a handle of its own, which the limit or the caller's handle cancels. */
export async function classified<T>(
  { name, handle, limitMs, endsRun }: Call,
  work: (own: CancelSource) => Promise<T>,
): Promise<T> {
  const canceled = () => new Rudi360raError('CANCELED', `${name}: Canceled`);
  if (handle.isCanceled) throw canceled();
  const own = new CancelSource();
  const release = handle.onCancel(() => own.cancel());
  let isTimedOut = false;
  const timer = BackgroundTimer.setTimeout(() => {
    isTimedOut = true;
    (endsRun ? handle : own).cancel();
  }, limitMs);
  try {
    return await work(own);
  } catch (error) {
    if (isTimedOut) throw new Rudi360raError('NETWORK_IS_UNAVAILABLE', `${name}: timeout`);
    if (handle.isCanceled) throw canceled();
    if (error instanceof Rudi360raError) throw error;
    throw new Rudi360raError('ERROR', `${name}: Error ${withoutSecrets(describeError(error))}`);
  } finally {
    BackgroundTimer.clearTimeout(timer);
    release();
  }
}

/** The body of a reply with a good status. */
export async function fetchText(
  url: string,
  request: HttpRequest,
  handle: CancelSource,
  name: string,
): Promise<string> {
  const response = await phone().network.fetch(url, { ...request, signal: handle.abortSignal });
  if (response.ok) return response.text();
  throw new Rudi360raError(
    'SERVICE_IS_UNAVALABLE',
    `${name}: error code: ${response.status} message: ${response.statusText}`,
  );
}
