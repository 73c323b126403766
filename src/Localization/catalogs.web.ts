import { en } from './en';
import { lateTexts } from './lateTexts';
import type { MessageCatalog } from './MessageCatalog';

export const lateCatalogs = lateTexts<MessageCatalog>(en, {
  jp: async () => (await import('./jp')).jp,
  de: async () => (await import('./de')).de,
  fr: async () => (await import('./fr')).fr,
  es: async () => (await import('./es')).es,
  it: async () => (await import('./it')).it,
  ko: async () => (await import('./ko')).ko,
  ru: async () => (await import('./ru')).ru,
  pt: async () => (await import('./pt')).pt,
  zh_cn: async () => (await import('./zh_cn')).zh_cn,
  zh_tw: async () => (await import('./zh_tw')).zh_tw,
});

export const catalogs = lateCatalogs.texts;
