import { phone } from '../../Native/phone';
import { deepCopy, isRecord } from '../../Utils/Converters';
import { isInstalledApp } from '../../Utils/deepLink';
import { isIOS } from '../../Utils/Platform';
import { readStoredJson } from '../../Utils/readStoredJson';
import { removeDataFromKey, setDataWithKey } from '../../Utils/storage';
import type { DeepLinkInfo, EnabledCountry, MusicAppInfo } from './serviceListFormats';

const KEY = 'Rudi360raInfos';

export type MusicAppState = 'unavailable' | 'notInstalled' | 'notOptimized' | 'optimized';

interface Infos {
  enabledCountries: EnabledCountry[];
  enabledCountriesTimestamp?: string;
  appInfos: Record<string, MusicAppInfo>;
  appInfosTimestamp?: string;
  /** By model type. */
  optimizedAppKeys: Record<number, string[]>;
}

const EMPTY: Infos = { enabledCountries: [], appInfos: {}, optimizedAppKeys: {} };

const isRecordOf = (value: unknown, isEntry: (entry: unknown) => boolean) =>
  isRecord(value) && Object.values(value).every(isEntry);

const isInfos = (value: unknown): value is Infos =>
  isRecord(value) &&
  Array.isArray(value.enabledCountries) &&
  value.enabledCountries.every((entry) => isRecord(entry) && Array.isArray(entry.enabledAppKeys)) &&
  isRecordOf(value.appInfos, isRecord) &&
  isRecordOf(value.optimizedAppKeys, Array.isArray);

const nowText = () => new Date(phone().timers.now()).toString();

function dateOf(text: string | undefined): Date | undefined {
  const time = Date.parse(text ?? '');
  return Number.isNaN(time) ? undefined : new Date(time);
}

/** The service's lists as last fetched, and the apps that each model has been optimised for. */
export class Rudi360raInfo {
  static readonly instance = new Rudi360raInfo();

  private infos = EMPTY;
  private isLoaded = false;

  async init(): Promise<void> {
    if (this.isLoaded) return;
    const stored = await readStoredJson(KEY, isInfos);
    // What was saved during the reading is newer.
    if (!stored || this.isLoaded) return;
    this.infos = stored;
    this.isLoaded = true;
  }

  private save(change: Partial<Infos>): Promise<void> {
    this.infos = { ...this.infos, ...change };
    this.isLoaded = true;
    return setDataWithKey(JSON.stringify(this.infos), KEY);
  }

  clearData(): Promise<void> {
    this.infos = EMPTY;
    return removeDataFromKey(KEY);
  }

  // Countries

  get enabledCountriesTimestamp(): Date | undefined {
    return dateOf(this.infos.enabledCountriesTimestamp);
  }

  updateEnabledCountries(enabledCountries: EnabledCountry[]): Promise<void> {
    return this.save({ enabledCountries, enabledCountriesTimestamp: nowText() });
  }

  getEnabledCountries(): EnabledCountry[] {
    return deepCopy(this.infos.enabledCountries);
  }

  getEnabledAppKeys(country: string): string[] {
    const entry = this.getEnabledCountries().find(({ countryCode }) => countryCode === country);
    return entry?.enabledAppKeys ?? [];
  }

  // Apps

  get appInfosTimestamp(): Date | undefined {
    return dateOf(this.infos.appInfosTimestamp);
  }

  updateAppInfo(appInfos: Record<string, MusicAppInfo>): Promise<void> {
    return this.save({ appInfos, appInfosTimestamp: nowText() });
  }

  getMusicAppInfo(key: string): MusicAppInfo | undefined {
    const { appInfos } = this.infos;
    return Object.hasOwn(appInfos, key) ? deepCopy(appInfos[key]) : undefined;
  }

  getMusicAppName(key: string): string | undefined {
    return this.getMusicAppInfo(key)?.appName;
  }

  getMusicAppIconFileName(key: string): string | undefined {
    return this.getMusicAppInfo(key)?.iconFileName;
  }

  getDeepLinkInfo(key: string): DeepLinkInfo | undefined {
    return this.getMusicAppInfo(key)?.deepLinkInfo;
  }

  async getAppState(modelType: number, key: string): Promise<MusicAppState> {
    const link = this.getDeepLinkInfo(key);
    if (!link) return 'unavailable';
    const comesWithPhone = link.launchType === 'pre_install';
    // An iPhone comes with no such app, and does not tell which others it has.
    const isInstalled = isIOS()
      ? !comesWithPhone
      : !!link.pkgName && (await isInstalledApp(link.pkgName));
    if (isInstalled) return this.isOptimizedApp(modelType, key) ? 'optimized' : 'notOptimized';
    return comesWithPhone ? 'unavailable' : 'notInstalled';
  }

  // Optimised apps

  update360raOptimizedAppKeys(modelType: number, keys: readonly string[]): Promise<void> {
    return this.save({
      optimizedAppKeys: { ...this.infos.optimizedAppKeys, [modelType]: [...keys] },
    });
  }

  getOptimizedAppKeys(modelType: number): string[] {
    return [...(this.infos.optimizedAppKeys[modelType] ?? [])];
  }

  isOptimizedApp(modelType: number, key: string): boolean {
    return this.getOptimizedAppKeys(modelType).includes(key);
  }
}
