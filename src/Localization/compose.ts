/** Puts texts of the catalogs together. */
import type { CatalogCode } from './LanguageCode';
import { language } from './messages';

/** Puts a name into a text. A name may hold "$&", which a plain replacement would interpret. */
export const withName = (text: string, name: string, token = '[xxx]'): string =>
  text.replace(token, () => name);

const WITHOUT_BLANKS: readonly CatalogCode[] = ['jp', 'zh_cn', 'zh_tw'];

/** One sentence after the other, with a blank where the language writes one and the texts bring none. */
export const joinSentences = (...sentences: string[]): string =>
  sentences.reduce((text, next) => {
    const needsBlank = /\S$/.test(text) && /^\S/.test(next) && !WITHOUT_BLANKS.includes(language);
    return needsBlank ? `${text} ${next}` : text + next;
  }, '');
