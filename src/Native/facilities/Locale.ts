export interface LocaleInfo {
  languageCode: string;
  scriptCode?: string;
  countryCode: string;
  languageTag: string;
  isRTL: boolean;
}

export interface Locale {
  /** The user's languages, most wanted first; never empty. */
  getLocales(): LocaleInfo[];
  /** Such as "Asia/Tokyo". */
  readonly timeZone: string;
}
