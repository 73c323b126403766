/** Puts texts of the catalogs together. */
import { joinSentencesIn } from './joinSentencesIn';
import { language } from './messages';

/** Puts a name into a text. A name may hold "$&", which a plain replacement would interpret. */
export const withName = (text: string, name: string, token = '[xxx]'): string =>
  text.replace(token, () => name);

export const joinSentences = (...sentences: string[]): string =>
  joinSentencesIn(language, ...sentences);
