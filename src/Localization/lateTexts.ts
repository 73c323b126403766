/**
 * A browser starts with English alone and fetches the texts of another language when it needs them.
 * A phone has them all: nothing is provided here, and every language is at hand.
 */
import type { CatalogCode, PerLanguage } from './LanguageCode';

type Fetchers<T> = Readonly<Record<Exclude<CatalogCode, 'en'>, () => Promise<T>>>;

export interface LateTexts<T> {
  /** English for a language that has not arrived. */
  texts: PerLanguage<T>;
  has(code: CatalogCode): boolean;
  fetch(code: CatalogCode): Promise<void>;
}

export function lateTexts<T>(english: T, fetchers: Fetchers<T>): LateTexts<T> {
  const texts = {
    jp: english,
    en: english,
    de: english,
    fr: english,
    es: english,
    it: english,
    ko: english,
    ru: english,
    pt: english,
    zh_cn: english,
    zh_tw: english,
  };
  return {
    texts,
    has: (code) => code === 'en' || texts[code] !== english,
    async fetch(code) {
      if (code !== 'en') texts[code] = await fetchers[code]();
    },
  };
}

let kinds: readonly LateTexts<unknown>[] = [];

/** A language comes into use only with all of these. */
export function provideLateTexts(...all: LateTexts<unknown>[]): void {
  kinds = all;
}

export const isAtHand = (code: CatalogCode) => kinds.every((kind) => kind.has(code));

export const fetchLanguage = (code: CatalogCode) =>
  Promise.all(kinds.map((kind) => kind.fetch(code)));
