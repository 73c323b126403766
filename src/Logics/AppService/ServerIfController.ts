/** The one way to the maker's app service: latest versions, and their files, one download at a time. */
import { APP_SERVICE, APP_SERVICE_STAGING } from '../../Content/appService';
import { phone } from '../../Native/phone';
import { BackgroundTimer, sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError, logError } from '../../Utils/log';
import { isAppInForeground, isIOS } from '../../Utils/Platform';
import { getFwUpdateDataSuffix } from '../DeveloperSettings/DebugFlags';
import { documentPath, getMd5 } from './fileUtils';
import { fetchWithTimeout, joinUrl, requireHttps } from './http';

export interface FwDownloadInfo {
  name: string;
  url: string;
  /** Bytes. */
  size: number;
  /** MD5, in lower case. */
  checksum: string;
}

/** As the service sent it: callers test what they need. */
export interface LatestVersionInfo {
  success: boolean;
  data?: { version?: string; files?: FwDownloadInfo[] };
}

export type DownloadResult = { success: true; path: string } | { success: false };

const REQUEST_MS = 10000;
const BEGIN_MS = 10000;
const STALL_MS = 20000;
const POLL_MS = 2000;
const CANCEL_MS = 10000;

const FAILED = { success: false } as const;

function latestVersionUrl(appCode: string): string {
  const suffix = getFwUpdateDataSuffix();
  const host = suffix ? APP_SERVICE_STAGING : APP_SERVICE;
  return joinUrl(host, '/api/applications', appCode.toLowerCase() + suffix, '/versions/latest');
}

/** Never fails. */
async function getLatestVersionInfo(appCode: string): Promise<LatestVersionInfo> {
  try {
    const url = requireHttps(latestVersionUrl(appCode));
    logDebug(`getLatestVersionInfo: ${url}`);
    const headers = { Accept: 'application/json' };
    const response = await fetchWithTimeout(url, REQUEST_MS, { method: 'GET', headers });
    if (response.ok) return ((await response.json()) as LatestVersionInfo | null) ?? FAILED;
    logError(response.status);
  } catch (error) {
    logDebugError(error);
  }
  return FAILED;
}

// The one slot for downloads

let isDonwloading = false;
/** Somebody else needs the slot, or nobody the file. */
let isCanceled = false;
/** None while a file's checksum is computed. `abandon` ends the wait for a job that does not answer its stop. */
let currentJob: { stop(): void; abandon(): void } | undefined;

/** False when the slot was still taken after the longest wait. */
async function waitForDownloadable(longestMs = Infinity): Promise<boolean> {
  for (let waited = 0; waited <= longestMs; waited += POLL_MS) {
    logDebug('wait for downloadable');
    await sleep_promise(POLL_MS);
    if (isDonwloading) continue;
    logDebug('wait for downloadable: true');
    return true;
  }
  logDebug('wait for downloadable: false');
  return false;
}

async function endJob(): Promise<void> {
  const job = currentJob;
  job?.stop();
  await waitForDownloadable(CANCEL_MS);
  job?.abandon();
}

/** Returns when the slot is free, or the wait for it gave up. */
async function cancelDownloadFile(): Promise<void> {
  if (!isDonwloading) return;
  isCanceled = true;
  await endJob();
}

/** Ends the transfer when `expect` is not called again in time, or on an iPhone so long after the return. */
function watchForStall(returnMs: number) {
  let timer: number | undefined;
  const expect = (ms: number) => {
    BackgroundTimer.clearTimeout(timer);
    timer = BackgroundTimer.setTimeout(() => {
      // An iPhone downloads on in the background, but tells of no progress there.
      if (isIOS() && !isAppInForeground()) return;
      logError('timeout');
      endJob().catch(logDebugError);
    }, ms);
  };
  const comingBack = phone().app.addListener((state) => {
    if (isIOS() && state === 'active') expect(returnMs);
  });
  const end = () => {
    BackgroundTimer.clearTimeout(timer);
    comingBack.remove();
  };
  return { expect, end };
}

/** True when the server has sent the whole file. */
async function transfer(info: FwDownloadInfo, path: string): Promise<boolean> {
  const wasAway = isIOS() && !isAppInForeground();
  if (await transferOnce(info, path, wasAway ? BEGIN_MS : STALL_MS)) return true;
  // An iPhone puts off what is asked for in the background, perhaps until it is charged at night.
  return wasAway && isAppInForeground() && !isCanceled && transferOnce(info, path);
}

async function transferOnce(
  { url, size }: FwDownloadInfo,
  path: string,
  returnMs = STALL_MS,
): Promise<boolean> {
  const watch = watchForStall(returnMs);
  try {
    const job = phone().files.download(requireHttps(url), path, {
      onProgress: () => watch.expect(STALL_MS),
    });
    watch.expect(BEGIN_MS);
    const abandoned = new Promise<void>((abandon) => {
      currentJob = { stop: job.stop, abandon };
    });
    const result = await Promise.race([job.result.catch(logDebugError), abandoned]);
    if (!result || isCanceled) return false;
    logDebug(`status ${result.statusCode}, ${result.bytesWritten} of ${size} bytes`);
    return result.statusCode === 200;
  } finally {
    watch.end();
    currentJob = undefined;
  }
}

/** The name is the server's, and must not lead out of the folder. */
function defaultPath(serverName: string): string {
  const name = serverName.split(/[/\\]/).at(-1) ?? '';
  if (!/^[\w.-]+$/.test(name) || /^\.+$/.test(name)) {
    throw new Error(`Invalid file name: ${serverName}`);
  }
  return documentPath(name);
}

async function download(info: FwDownloadInfo, path: string): Promise<DownloadResult> {
  if (!(await transfer(info, path))) {
    logError(`Failed to download file: ${info.name}`);
    return FAILED;
  }
  const digest = await getMd5(path);
  if (isCanceled) return FAILED;
  if (digest === info.checksum) return { success: true, path };
  logError(`MD5 error, local: ${digest}, remote: ${info.checksum}`);
  return FAILED;
}

/** Never fails, and does not queue: while another download runs, it has no success. */
async function downloadFile(info: FwDownloadInfo, path?: string): Promise<DownloadResult> {
  if (isDonwloading) return FAILED;
  isDonwloading = true;
  isCanceled = false;
  try {
    logDebug(`downloadFile: ${info.url}`);
    return await download(info, path ?? defaultPath(info.name));
  } catch (error) {
    logDebugError(error);
    return FAILED;
  } finally {
    isDonwloading = false;
  }
}

export const ServerIfController = {
  getLatestVersionInfo,
  downloadFile,
  isDownloadable: () => !isDonwloading,
  waitForDownloadable,
  cancelDownloadFile,
};
