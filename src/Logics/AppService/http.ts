import type { HttpRequest, HttpResponse } from '../../Native/facilities/Network';
import { phone } from '../../Native/phone';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';

/** A request that is too late is not aborted; what becomes of it no longer counts. */
export function fetchWithTimeout(
  url: string,
  timeoutMs: number,
  request: HttpRequest = {},
): Promise<HttpResponse> {
  return new Promise((resolve, reject) => {
    const timer = BackgroundTimer.setTimeout(
      () => reject(new Error('Request timed out')),
      timeoutMs,
    );
    phone()
      .network.fetch(url, request)
      .finally(() => BackgroundTimer.clearTimeout(timer))
      .then(resolve, reject);
  });
}

/** With exactly one slash between neighbours. */
export const joinUrl = (first: string, ...parts: string[]): string =>
  parts.reduce((url, part) => `${url.replace(/\/+$/, '')}/${part.replace(/^\/+/, '')}`, first);

/** A checksum proves nothing about a file when both may have been changed on the way. */
export function requireHttps(url: string): string {
  if (!/^https:\/\//i.test(url)) throw new Error(`Not an https address: ${url}`);
  return url;
}
