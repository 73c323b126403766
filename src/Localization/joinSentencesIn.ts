import type { CatalogCode } from './LanguageCode';

const WITHOUT_BLANKS: readonly CatalogCode[] = ['jp', 'zh_cn', 'zh_tw'];

/** One sentence after the other, with a blank where the language writes one and the texts bring none. */
export const joinSentencesIn = (language: CatalogCode, ...sentences: string[]): string =>
  sentences.reduce((text, next) => {
    const needsBlank = /\S$/.test(text) && /^\S/.test(next) && !WITHOUT_BLANKS.includes(language);
    return needsBlank ? `${text} ${next}` : text + next;
  }, '');
