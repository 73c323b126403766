import { type CatalogCode, LanguageCode, type PerLanguage } from '../Localization/LanguageCode';

export const catalogCodes = Object.values(LanguageCode).filter((code) => code !== LanguageCode.Os);

/** A value for each language, made when it is first read and then kept. */
export function perLanguage<T>(make: (language: CatalogCode) => T): PerLanguage<T> {
  const getters = catalogCodes.map((language) => {
    let value: T | undefined;
    return [language, { enumerable: true, get: () => (value ??= make(language)) }] as const;
  });
  return Object.defineProperties({} as PerLanguage<T>, Object.fromEntries(getters));
}
