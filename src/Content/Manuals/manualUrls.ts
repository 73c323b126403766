import type { CatalogCode, PerLanguage } from '../../Localization/LanguageCode';
import { type ContentTable, keyedModels, lookUp, modelNameOf } from '../ContentTable';
import { perLanguage } from '../perLanguage';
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
const mostly = (edition: Edition, others: Partial<PerLanguage<Edition>>) =>
  perLanguage((language) => others[language] ?? edition);

const speakers = mostly('JA', { zh_cn: 'TC', zh_tw: 'TC' });

/** Models with a printed manual: which edition a language reads. */
const documents: Readonly<Record<string, PerLanguage<Edition>>> = {
  NK_SPK4: speakers,
  NK_SPK6: speakers,
  NKP_DAR1: everyLanguage,
  NKP_MEL2: everyLanguage,
  NKP_STV1: everyLanguage,
  NKP_FLT3: everyLanguage,
  NKP_LUN2: everyLanguage,
  NKP_QEN8: everyLanguage,
  NKP_LUN1: everyLanguage,
  NKP_DAR9: mostly('EN', { jp: 'JA', zh_cn: 'SC', zh_tw: 'TC' }),
  NKP_QEN4: mostly('EN', { jp: 'JA', zh_tw: 'TC' }),
  NKP_QEN2: everyLanguage,
};

/** Web pages that choose the language themselves: those of all other models, and of an edition. */
const webManuals = [
  ...keyedModels()
    .map(([key]) => key)
    .filter((key) => !documents[key]),
  'NKP-LUN7_GX',
];

const documentUrl = (name: string, edition: Edition) =>
  `${WEB_SITE}/support/download/${name}/data/${name}_UM_${edition}.pdf`;

const webManualUrl = (name: string) => `${WEB_SITE}/document/${inAddress(name)}/Default.html`;

const ManualUrlTable: ContentTable<PerLanguage<string>> = {
  version: '90',
  data: Object.fromEntries([
    ...Object.entries(documents).map(([key, editions]) => [
      key,
      perLanguage((language) => documentUrl(modelNameOf(key), editions[language])),
    ]),
    ...webManuals.map((key) => [key, perLanguage(() => webManualUrl(modelNameOf(key)))]),
  ]),
};

/** Empty when there is no manual. */
export const getManualUrl = (key: string, language: CatalogCode): string =>
  lookUp(ManualUrlTable, key, language) ?? '';
