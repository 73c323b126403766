import type { PerLanguage } from './LanguageCode';

/** What the message table takes from the legal texts. */
export interface LegalTexts {
  fwUpdateCaution: PerLanguage<string>;
  privacyPolicy: PerLanguage<string>;
  privacyPolicyVersion: string;
  /** Of the licence agreement for the running platform. */
  eulaVersion: string;
}
