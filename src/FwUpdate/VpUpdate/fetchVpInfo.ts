/** The server's catalogue of voice prompts. */

import { language } from '../../Localization/messages';
import { fetchWithTimeout, requireHttps } from '../../Logics/AppService/http';
import type { FwDownloadInfo } from '../../Logics/AppService/ServerIfController';
import { isRecord } from '../../Utils/Converters';
import { logDebug } from '../../Utils/log';
import { getVpIdFromOtaFileName } from '../LatestFwInfo';

const CATALOGUE = 'vpinfo.json';
const REQUEST_MS = 10000;

type Texts = { en: string } & Partial<Record<string, string>>;

interface CatalogueEntry {
  /** Four digits: two for the group, then the kind, then the language. */
  id: string;
  name: string;
  localizedName: Texts;
  typeName: Texts;
  description: Texts;
  image?: string[];
  sample?: string[];
}

/** Its images and samples are addresses. */
export interface VpInfo extends CatalogueEntry {
  downloadInfo: FwDownloadInfo;
}

export const inLanguage = (texts: Texts): string => texts[language] ?? texts.en;

const isTexts = (value: unknown) =>
  isRecord(value) &&
  'en' in value &&
  Object.values(value).every((text) => typeof text === 'string');
const isListOrAbsent = (value: unknown) =>
  value === undefined || (Array.isArray(value) && typeof value[0] === 'string');

const isVpInfo = (entry: unknown): entry is CatalogueEntry =>
  isRecord(entry) &&
  typeof entry.id === 'string' &&
  typeof entry.name === 'string' &&
  [entry.localizedName, entry.typeName, entry.description].every(isTexts) &&
  [entry.image, entry.sample].every(isListOrAbsent);

/** Only entries whose image is among the files. */
export async function fetchVpInfo(files: FwDownloadInfo[]): Promise<VpInfo[]> {
  const urlOf = (wanted: string) => files.find(({ name }) => name === wanted)?.url;
  const toUrls = (list: string[] = []) =>
    list.flatMap((item) => (String(item).includes('/') ? item : (urlOf(item) ?? [])));

  const url = urlOf(CATALOGUE);
  if (!url) throw new Error('fetchVpInfo: vpinfo.json NOT FOUND');
  const response = await fetchWithTimeout(requireHttps(url), REQUEST_MS);
  if (!response.ok) throw new Error(`fetchVpInfo: error code: ${response.status}`);
  const entries = await response.json();
  if (!Array.isArray(entries)) throw new Error('fetchVpInfo: Invalid response data');

  return entries.flatMap((entry: unknown) => {
    if (!isVpInfo(entry)) {
      logDebug(`fetchVpInfo: Invalid response data ${JSON.stringify(entry)}`);
      return [];
    }
    const downloadInfo = files.find(({ name }) => getVpIdFromOtaFileName(name) === entry.id);
    if (!downloadInfo) return [];
    logDebug(`fetchVpInfo: ${entry.id} ${entry.name} ${entry.typeName.en}`);
    return { ...entry, downloadInfo, image: toUrls(entry.image), sample: toUrls(entry.sample) };
  });
}
