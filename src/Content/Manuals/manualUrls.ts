import type { CatalogCode, PerLanguage } from '../../Localization/LanguageCode';
import { inAddress, WEB_SITE } from '../webSite';

type Edition = 'JA' | 'EN' | 'DE' | 'FR' | 'ES' | 'IT' | 'KO' | 'RU' | 'PT' | 'SC' | 'TC';

const everyLanguage: PerLanguage<Edition> = {
  jp: 'JA',
  en: 'EN',
  de: 'DE',
  fr: 'FR',
  es: 'ES',
  it: 'IT',
  ko: 'KO',
  ru: 'RU',
  pt: 'PT',
  zh_cn: 'SC',
  zh_tw: 'TC',
};

/** The same edition for all languages but the named ones. */
const mostly = (edition: Edition, others: Partial<PerLanguage<Edition>>): PerLanguage<Edition> => ({
  ...(Object.fromEntries(
    Object.keys(everyLanguage).map((code) => [code, edition]),
  ) as PerLanguage<Edition>),
  ...others,
});

const speakers = mostly('JA', { zh_cn: 'TC', zh_tw: 'TC' });

/** Models with a printed manual: which edition a language reads. */
const documents: Readonly<Record<string, PerLanguage<Edition>>> = {
  'NK-SPK4': speakers,
  'NK-SPK6': speakers,
  'NKP-DAR1': everyLanguage,
  'NKP-MEL2': everyLanguage,
  'NKP-STV1': everyLanguage,
  'NKP-FLT3': everyLanguage,
  'NKP-LUN2': everyLanguage,
  'NKP-QEN8': everyLanguage,
  'NKP-LUN1': everyLanguage,
  'NKP-DAR9': mostly('EN', { jp: 'JA', zh_cn: 'SC', zh_tw: 'TC' }),
  'NKP-QEN4': mostly('EN', { jp: 'JA', zh_tw: 'TC' }),
  'NKP-QEN2': everyLanguage,
};

/** Models whose manual is a web page that chooses the language itself. */
const webManuals: ReadonlySet<string> = new Set([
  'NKP-DAR6',
  'NKP-STV2',
  'NKP-ORB8',
  'NKP-LUN6',
  'NKP-OPA1',
  'NKP-NEK1',
  'NKP-LUN3',
  'NKP-WDN1',
  'NKP-CUB2',
  'NKP-ORB6',
  'NKP-LUN3+',
  'NKP-LUN7',
  'NKP-NEK2',
  'NKP-LUN7_GX',
]);

/** The address of a model's manual, by model name; empty when there is none. */
export function manualUrl(modelName: string, language: CatalogCode): string {
  const edition = documents[modelName]?.[language];
  if (edition) {
    return `${WEB_SITE}/support/download/${modelName}/data/${modelName}_UM_${edition}.pdf`;
  }
  if (!webManuals.has(modelName)) return '';
  return `${WEB_SITE}/document/${inAddress(modelName)}/Default.html`;
}
