/**
 * The codes under which every per-language table of the app is keyed. Japanese is "jp" although phones
 * say "ja": stored choices and tables rely on it. Lists of languages follow this order.
 */
export const LanguageCode = {
  Japanese: 'jp',
  English: 'en',
  Germany: 'de',
  French: 'fr',
  Spain: 'es',
  Italy: 'it',
  Korean: 'ko',
  Russia: 'ru',
  Portugal: 'pt',
  ChinaSimplified: 'zh_cn',
  ChinaTraditional: 'zh_tw',
  /** A choice only: follow the phone. Never the language in use. */
  Os: 'os',
} as const;
export type LanguageCode = (typeof LanguageCode)[keyof typeof LanguageCode];

/** A language that texts exist in. */
export type CatalogCode = Exclude<LanguageCode, typeof LanguageCode.Os>;

export type PerLanguage<T> = Readonly<Record<CatalogCode, T>>;
