import type { LocaleInfo } from '../Native/facilities/Locale';
import { phone } from '../Native/phone';
import { catalogs } from './catalogs';
import { type CatalogCode, LanguageCode } from './LanguageCode';
import { isAtHand } from './lateTexts';
import type { MessageCatalog } from './MessageCatalog';

const codesByLanguage = new Map<string, CatalogCode>([
  ['de', LanguageCode.Germany],
  ['en', LanguageCode.English],
  ['es', LanguageCode.Spain],
  ['fr', LanguageCode.French],
  ['it', LanguageCode.Italy],
  ['ja', LanguageCode.Japanese],
  ['jp', LanguageCode.Japanese],
  ['ko', LanguageCode.Korean],
  ['pt', LanguageCode.Portugal],
  ['ru', LanguageCode.Russia],
]);

/** The script decides before the country: a traditional text stays traditional in China. */
function gethandleZhLang({ scriptCode, countryCode }: LocaleInfo): CatalogCode {
  const script = scriptCode?.toLowerCase();
  if (script === 'hans') return LanguageCode.ChinaSimplified;
  if (script === 'hant') return LanguageCode.ChinaTraditional;
  return ['tw', 'hk'].includes(countryCode.toLowerCase())
    ? LanguageCode.ChinaTraditional
    : LanguageCode.ChinaSimplified;
}

function codeFor(locale: LocaleInfo): CatalogCode {
  const languageCode = locale.languageCode.toLowerCase();
  if (languageCode === 'zh') return gethandleZhLang(locale);
  return codesByLanguage.get(languageCode) ?? LanguageCode.English;
}

export const phoneLocale = (): LocaleInfo =>
  phone().locale.getLocales()[0] ?? {
    languageCode: LanguageCode.English,
    countryCode: '',
    languageTag: '',
    isRTL: false,
  };

/** The language for a locale. The language code "os" stands for the phone's own locale. */
export function languageFor(locale: LocaleInfo): CatalogCode {
  const followsPhone = locale.languageCode.toLowerCase() === LanguageCode.Os;
  return codeFor(followsPhone ? phoneLocale() : locale);
}

/** The catalog that a locale gets right now, and its code: English until its own has arrived. */
export function getMessages(locale: LocaleInfo): [MessageCatalog, CatalogCode] {
  const wanted = languageFor(locale);
  const code = isAtHand(wanted) ? wanted : LanguageCode.English;
  return [catalogs[code], code];
}
