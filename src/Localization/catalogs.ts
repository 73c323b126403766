import { onFirstUse } from '../Utils/onFirstUse';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { jp } from './jp';
import { ko } from './ko';
import type { PerLanguage } from './LanguageCode';
import { pt } from './pt';
import { ru } from './ru';
import { zh_cn } from './zh_cn';
import { zh_tw } from './zh_tw';

export type MessageId = keyof typeof en;

/** All texts of one language. A catalog with an id too few or too many does not compile. */
export type MessageCatalog = Readonly<Record<MessageId, string>>;

export const catalogs = onFirstUse<PerLanguage<MessageCatalog>>({
  jp: () => jp,
  en: () => en,
  de: () => de,
  fr: () => fr,
  es: () => es,
  it: () => it,
  ko: () => ko,
  ru: () => ru,
  pt: () => pt,
  zh_cn: () => zh_cn,
  zh_tw: () => zh_tw,
});
