/*
 * Supplies the same `documents` in a browser, where only English comes with the page and the other
 * languages are fetched as separate modules. A read can therefore come before a language has
 * arrived, which is why LegalTexts.ts looks the texts up anew each time.
 */
import { lateTexts } from '../../Localization/lateTexts';
import { legalDocuments } from './en';

/**
 * English has no loader in the table because its texts are already here as the first argument.
 */
export const lateDocuments = lateTexts(legalDocuments, {
  // The path is written out in each loader, since a bundler can split off a module only when it
  // can read the path in the `import()` call.
  jp: async () => (await import('./jp')).legalDocuments,
  de: async () => (await import('./de')).legalDocuments,
  fr: async () => (await import('./fr')).legalDocuments,
  es: async () => (await import('./es')).legalDocuments,
  it: async () => (await import('./it')).legalDocuments,
  ko: async () => (await import('./ko')).legalDocuments,
  ru: async () => (await import('./ru')).legalDocuments,
  pt: async () => (await import('./pt')).legalDocuments,
  zh_cn: async () => (await import('./zh_cn')).legalDocuments,
  zh_tw: async () => (await import('./zh_tw')).legalDocuments,
});

/**
 * Has to keep this name, as LegalTexts.ts imports `documents` from './documents' whichever of the
 * two modules the build picks.
 */
export const documents = lateDocuments.texts;
