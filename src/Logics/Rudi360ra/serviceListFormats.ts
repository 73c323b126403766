/** The two files in which the service tells which music apps there are, and where. */
import { isRecord } from '../../Utils/Converters';
import { isIOS } from '../../Utils/Platform';
import { isCountryCode } from './CountryCode';

export interface EnabledCountry {
  countryCode: string;
  enabledAppKeys: string[];
}

export interface DeepLinkInfo {
  appDlUrl?: string;
  appDlUrlType?: string;
  pkgName?: string;
  urlScheme?: string;
  /** "pre_install" for an app that comes with some phones, "adjust" for a link that wraps its query. */
  launchType?: string;
  launchParam?: { url?: string };
}

export interface MusicAppInfo {
  appName?: string;
  iconFileName?: string;
  deepLinkInfo: DeepLinkInfo;
}

/** A column per app, a line per country, and "T" where the app is offered. */
export function parseEnabledCountryCsv(text: string): EnabledCountry[] {
  const parseError = (cell: string) => new Error(`parseEnabledCountryCsv: parse error ${cell}`);
  // A network's login page would pass as a header alone, and switch the feature off for hours.
  if (/^\s*(<|$)/.test(text)) throw parseError('(no table)');
  const [[, ...keys] = [], ...lines] = text.split('\r\n').map((line) => line.split(','));
  return lines.flatMap(([countryCode, ...cells]) => {
    if (!countryCode) return [];
    if (!isCountryCode(countryCode)) throw parseError(countryCode);
    return { countryCode, enabledAppKeys: keys.filter((_, column) => cells[column] === 'T') };
  });
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

const deepLinkInfoOf = (record: Record<string, unknown>): DeepLinkInfo => ({
  appDlUrl: textOf(record.app_dl_url),
  appDlUrlType: textOf(record.app_dl_url_type),
  pkgName: textOf(record.pkg_name),
  urlScheme: textOf(record.url_scheme),
  launchType: textOf(record.launch_type),
  launchParam: { url: isRecord(record.launch_param) ? textOf(record.launch_param.url) : undefined },
});

/** The apps of this platform, by their keys. */
export async function parseAppInfosYaml(text: string): Promise<Record<string, MusicAppInfo>> {
  const parseError = () => new Error('parseAppInfosYaml: parse error');
  const root = (await import('js-yaml')).load(text);
  if (!isRecord(root) || !isRecord(root.sp_infos)) throw parseError();
  const apps = Object.entries(root.sp_infos).flatMap(([key, entry]) => {
    if (!isRecord(entry) || !isRecord(entry.app_infos)) throw parseError();
    const record = entry.app_infos[isIOS() ? 'ios' : 'android'];
    if (!isRecord(record)) return [];
    const app: MusicAppInfo = {
      appName: textOf(entry.app_name),
      iconFileName: textOf(entry.icon_file),
      deepLinkInfo: deepLinkInfoOf(record),
    };
    return [[key, app] as const];
  });
  return Object.fromEntries(apps);
}
