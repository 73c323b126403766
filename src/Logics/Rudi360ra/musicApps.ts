/** Which music apps a country has, and how each stands on this phone. */
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { mkdir } from '../AppService/fileUtils';
import type { CancelSource } from './CancelSource';
import {
  APP_INFOS_FILE_PATH,
  BUCKET_KEY_ENABLED_COUNTRY,
  BUCKET_KEY_INFOS,
  ENABLED_COUNTRY_FILE_PATH,
  iconUrl,
  SERVICE_LIST_DIR_PATH,
} from './locations';
import { downloadServiceListFile } from './Rudi360raClient';
import { describeError } from './Rudi360raError';
import { type MusicAppState, Rudi360raInfo } from './Rudi360raInfo';
import { parseAppInfosYaml, parseEnabledCountryCsv } from './serviceListFormats';

const FRESH_MS = 3 * 60 * 60 * 1000;

export interface MusicAppUiInfo {
  key: string;
  name: string;
  iconUri: string | undefined;
}

export interface MusicAppLists {
  /** All three lists together, in the country's order. */
  apps: readonly MusicAppUiInfo[];
  notOptimizedApps: readonly MusicAppUiInfo[];
  notInstalledApps: readonly MusicAppUiInfo[];
  optimizedApps: readonly MusicAppUiInfo[];
}

const info = Rudi360raInfo.instance;

/** A phone's clock may have been ahead for a while: a list from the future would stay for good. */
const isFresh = (stored: Date | undefined) =>
  stored !== undefined && Math.abs(phone().timers.now() - stored.getTime()) < FRESH_MS;

async function fetchList(key: string, path: string, handle: CancelSource): Promise<string> {
  await mkdir(SERVICE_LIST_DIR_PATH);
  await downloadServiceListFile(key, path, handle);
  return phone().files.read(path);
}

/** A stale table is of no use: without a new one this fails. */
export async function isEnabledIn(country: string, handle: CancelSource): Promise<boolean> {
  if (!isFresh(info.enabledCountriesTimestamp)) {
    try {
      const text = await fetchList(BUCKET_KEY_ENABLED_COUNTRY, ENABLED_COUNTRY_FILE_PATH, handle);
      await info.updateEnabledCountries(parseEnabledCountryCsv(text));
    } catch (error) {
      logDebug(`downloadEnabledCountriesIfNeed: ${describeError(error)}`);
      throw error;
    }
  }
  return info.getEnabledAppKeys(country).length > 0;
}

/** Stale descriptions serve until new ones arrive. */
async function downloadAppInfosIfNeed(handle: CancelSource): Promise<void> {
  if (isFresh(info.appInfosTimestamp)) return;
  try {
    const text = await fetchList(BUCKET_KEY_INFOS, APP_INFOS_FILE_PATH, handle);
    await info.updateAppInfo(await parseAppInfosYaml(text));
  } catch (error) {
    logDebug(`downloadAppInfosIfNeed: ${describeError(error)}`);
  }
}

export function getMusicAppUiInfo(key: string): MusicAppUiInfo | undefined {
  const name = info.getMusicAppName(key);
  return name ? { key, name, iconUri: iconUrl(info.getMusicAppIconFileName(key)) } : undefined;
}

/** An app that is no longer installed or offered stops counting as optimised. */
export async function loadMusicApps(
  modelType: number,
  country: string,
  handle: CancelSource,
): Promise<MusicAppLists> {
  const keys = info.getEnabledAppKeys(country);
  await downloadAppInfosIfNeed(handle);
  const known = keys.flatMap((key) => getMusicAppUiInfo(key) ?? []);
  const states = await Promise.all(known.map(({ key }) => info.getAppState(modelType, key)));
  const being = (state: MusicAppState) => known.filter((_, place) => states[place] === state);

  const optimizedApps = being('optimized');
  const optimizedKeys = optimizedApps.map(({ key }) => key);
  info.update360raOptimizedAppKeys(modelType, optimizedKeys).catch(logDebugError);
  return {
    apps: known.filter((_, place) => states[place] !== 'unavailable'),
    notOptimizedApps: being('notOptimized'),
    notInstalledApps: being('notInstalled'),
    optimizedApps,
  };
}
