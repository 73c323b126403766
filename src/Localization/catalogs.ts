import { onFirstUse } from '../Utils/onFirstUse';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { jp } from './jp';
import { ko } from './ko';
import type { PerLanguage } from './LanguageCode';
import type { MessageCatalog } from './MessageCatalog';
import { pt } from './pt';
import { ru } from './ru';
import { zh_cn } from './zh_cn';
import { zh_tw } from './zh_tw';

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
