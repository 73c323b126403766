/*
 * Maps each language code to its legal texts for builds that carry all languages with them;
 * documents.web.ts exports the same name for browsers. `inEachLanguage` in LegalTexts.ts looks a
 * language up here at each read, and `onFirstUse` runs that language's function when it is needed.
 */
import type { PerLanguage } from '../../Localization/LanguageCode';
import { onFirstUse } from '../../Utils/onFirstUse';
import { legalDocuments as de } from './de';
import { legalDocuments as en } from './en';
import { legalDocuments as es } from './es';
import { legalDocuments as fr } from './fr';
import { legalDocuments as it } from './it';
import { legalDocuments as jp } from './jp';
import { legalDocuments as ko } from './ko';
import type { LegalDocuments } from './LegalDocuments';
import { legalDocuments as pt } from './pt';
import { legalDocuments as ru } from './ru';
import { legalDocuments as zh_cn } from './zh_cn';
import { legalDocuments as zh_tw } from './zh_tw';

/** A language's texts are loaded when the first of them is read, and the others never. */
export const documents = onFirstUse<PerLanguage<LegalDocuments>>({
  // The arrow matters: a plain `jp` would read the import while the table is being built, and
  // where the build puts off an import until its name is used, that would load the language at
  // once.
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
