/** The way from the simulated phone to the stand-ins of the maker's services, and what goes wrong on it. */
import type { DownloadJob, DownloadOptions, UploadJob } from '../../src/Native/facilities/Files';
import type { HttpRequest, Network } from '../../src/Native/facilities/Network';
import { fromBase64, toBytes, toText } from './fileSystem';
import { listeners } from './listeners';
import type { PhoneCore } from './PhoneCore';

export interface WebRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string | Uint8Array | undefined;
}

export interface WebReply {
  status: number;
  body?: string | Uint8Array;
  /** Its download is over too soon to be watched. */
  isSmall?: boolean;
}

/** Answers nothing for an address that is not its own. */
export type WebService = (phone: PhoneCore, request: WebRequest) => WebReply | undefined;

/**
 * A number is the status that comes in place of the answer. 'loginPage' is a page with a good status,
 * as hotel networks send it. A body that 'stalls' or is 'cut' gets half-way; 'damaged' flips one byte.
 */
export type WebFault = number | 'loginPage' | 'silent' | 'stalls' | 'cut' | 'damaged';

const REPLY_MS = 120;
const DOWNLOAD_STEPS = 20;
const STEP_MS = 150;

const LOGIN_PAGE = '<!doctype html><title>Guest network</title><h1>Please sign in</h1>';

const never = () => new Promise<never>(() => {});
const isOk = (status: number) => status >= 200 && status < 300;
const aborted = () => new Error('Aborted');

function flipped(bytes: Uint8Array): Uint8Array {
  const at = bytes.length >> 1;
  return Object.assign(bytes.slice(), { [at]: (bytes[at] ?? 0) ^ 1 });
}

export function createInternet(
  phone: PhoneCore,
  store: (uri: string, bytes: Uint8Array) => Promise<void>,
) {
  const changes = listeners<boolean>();
  const faults = new Map<string | RegExp, WebFault>();
  const requests: WebRequest[] = [];
  let loadServices = async (): Promise<readonly WebService[]> => [];

  const pause = (ms: number) =>
    phone.work(() => {
      if (!phone.state.network) throw new TypeError('Network request failed');
    }, ms);

  /** One request and its reply, with the fault that the body is still to meet. */
  async function exchange(
    request: WebRequest,
  ): Promise<WebReply & { bytes: Uint8Array; fault?: WebFault }> {
    requests.push(request);
    const services = await loadServices();
    await pause(REPLY_MS);
    const meets = (part: string | RegExp) =>
      typeof part === 'string' ? request.url.includes(part) : part.test(request.url);
    const fault = [...faults].find(([part]) => meets(part))?.[1];
    if (fault === 'silent') return never();
    if (typeof fault === 'number') return { status: fault, bytes: toBytes('') };
    if (fault === 'loginPage') return { status: 200, bytes: toBytes(LOGIN_PAGE) };
    for (const service of services) {
      const reply = service(phone, request);
      if (!reply) continue;
      const bytes = toBytes(reply.body ?? '');
      return { ...reply, bytes: fault === 'damaged' ? flipped(bytes) : bytes, fault };
    }
    throw new TypeError('Network request failed');
  }

  async function fetch(url: string, { method = 'GET', headers = {}, body }: HttpRequest) {
    const { status, bytes, fault } = await exchange({ method, url, headers, body });
    // Phones hand a response over with its whole body.
    if (fault === 'stalls') return never();
    if (fault === 'cut') throw new TypeError('Network request failed');
    const text = async () => toText(bytes);
    const json = async () => JSON.parse(toText(bytes));
    return { ok: isOk(status), status, statusText: '', text, json };
  }

  function download(url: string, uri: string, options: DownloadOptions = {}): DownloadJob {
    const { headers = {}, onProgress } = options;
    const stopping = new AbortController();
    const run = async () => {
      // What is asked for in the background an iPhone begins when it likes.
      if (phone.os === 'ios' && phone.port.app.state === 'background') return never();
      const { status, bytes, fault, isSmall } = await exchange({ method: 'GET', url, headers });
      if (!isOk(status)) return { statusCode: status, bytesWritten: 0 };
      for (let step = 1; step <= DOWNLOAD_STEPS; step += 1) {
        await pause(isSmall ? 1 : STEP_MS);
        if (stopping.signal.aborted) throw aborted();
        const written = Math.ceil((bytes.length * step) / DOWNLOAD_STEPS);
        if (phone.os === 'android' || phone.port.app.state !== 'background') {
          onProgress?.(written, bytes.length);
        }
        if (step !== DOWNLOAD_STEPS / 2 || (fault !== 'stalls' && fault !== 'cut')) continue;
        // Android writes as the bytes come, iOS moves the whole file into its place.
        if (phone.os === 'android') await store(uri, bytes.slice(0, written));
        if (fault === 'stalls') return never();
        throw new Error('The connection was lost');
      }
      await store(uri, bytes);
      return { statusCode: status, bytesWritten: bytes.length };
    };
    return { result: untilAborted(run(), stopping.signal), stop: () => stopping.abort() };
  }

  function upload(url: string, uri: string, headers: Record<string, string>): UploadJob {
    const stopping = new AbortController();
    const run = async () => {
      const body = fromBase64(await phone.port.files.read(uri, 'base64'));
      if (stopping.signal.aborted) throw aborted();
      const { status, fault } = await exchange({ method: 'PUT', url, headers, body });
      if (fault === 'stalls') return never();
      if (fault === 'cut') throw new Error('The connection was lost');
      return { statusCode: status };
    };
    return { result: untilAborted(run(), stopping.signal), stop: () => stopping.abort() };
  }

  const untilAborted = <T>(work: Promise<T>, signal?: AbortSignal) =>
    new Promise<T>((resolve, reject) => {
      const abort = () => phone.later(() => reject(aborted()));
      if (signal?.aborted) abort();
      signal?.addEventListener('abort', abort);
      work.then(resolve, reject);
    });

  const network: Network = {
    fetch: (url, request = {}) => untilAborted(fetch(url, request), request.signal),
    isConnected: () => phone.answer(() => phone.state.network),
    addListener: changes.add,
  };

  return {
    network,
    download,
    upload,
    exchange,
    changes,
    /** Every request so far. */
    requests,
    /** By a part of the address, such as a file's name, or a pattern; the empty text is part of all. */
    faults,
    /** The services load with the first request: the app's start needs none of them. */
    provide(load: typeof loadServices) {
      loadServices = load;
    },
  };
}
