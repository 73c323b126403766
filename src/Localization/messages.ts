import { atom, getDefaultStore, useAtomValue } from 'jotai';
import type { LocaleInfo } from '../Native/facilities/Locale';
import { logDebugError } from '../Utils/log';
import { builtInTexts } from './builtInTexts';
import { catalogs } from './catalogs';
import { getMessages, languageFor, phoneLocale } from './getMessages';
import { type CatalogCode, LanguageCode } from './LanguageCode';
import { fetchLanguage, isAtHand } from './lateTexts';
import type { LegalTexts } from './legalTexts';
import type { MessageCatalog } from './MessageCatalog';
import { legalMessages, namedMessages } from './namedMessages';

export { LanguageCode };

export type Messages = typeof builtInTexts & ReturnType<typeof namedMessages> & MessageCatalog;

let legalTexts: LegalTexts | undefined;

// Not spread into one literal, which takes engines many times as long for a table of this size.
const assemble = (catalog: MessageCatalog, code: CatalogCode): Messages =>
  Object.assign({}, builtInTexts, namedMessages(catalog, code, legalTexts), catalog);

const [startCatalog, startCode] = getMessages(phoneLocale());

/** The language in use. */
export let language: CatalogCode = startCode;

/**
 * All texts of the app. A change of language replaces the whole table, so read `messages.X` each time
 * you show it: a copy in a constant keeps its old language.
 */
export let messages: Messages = assemble(startCatalog, startCode);

const LanguageState = atom<CatalogCode>(startCode);

/** Draws the component again when the language changes, which `messages` alone cannot do. */
export const useLanguage = () => useAtomValue(LanguageState);

function show(code: CatalogCode): void {
  messages = assemble(catalogs[code], code);
  language = code;
  // Last, since it calls its subscribers at once and they read the two above.
  getDefaultStore().set(LanguageState, code);
}

/** The language that was asked for last. One that arrives after a later request is not shown. */
let wanted = startCode;

/** Where the language has to be fetched, everything stays as it is until it has arrived. */
export function setLanguage(locale: LocaleInfo): void {
  const code = languageFor(locale);
  wanted = code;
  if (isAtHand(code)) show(code);
  else {
    fetchLanguage(code)
      .then(() => wanted === code && show(code))
      .catch(logDebugError);
  }
}

/** Follows a change of the phone's language; overrides the user's choice until that is applied again. */
export function resetLanguage(): void {
  const locale = phoneLocale();
  wanted = languageFor(locale);
  if (wanted !== language) setLanguage(locale);
}

/** The language part in the addresses of the maker's online documents. */
export const webLocaleCode = () =>
  language === LanguageCode.Japanese ? 'ja' : language.replace('_', '-');

/** The legal texts stand above this folder and are handed in once, before the first screen. */
export function provideLegalTexts(texts: LegalTexts): void {
  legalTexts = texts;
  Object.assign(messages, legalMessages(texts, language));
}
