import type { PerLanguage } from '../../Localization/LanguageCode';
import type { LegalTexts } from '../../Localization/legalTexts';
import { isIOS } from '../../Native/facts';
import type { LegalDocuments } from './LegalDocuments';

interface LegalTable {
  data: PerLanguage<string>;
}

interface VersionedTable extends LegalTable {
  /** Any other text than the one that a user last agreed to brings the terms up again. */
  version: string;
}

const english = () => (require('./en') as typeof import('./en')).legalDocuments;

/** Not translated yet means English, since nobody can agree to an empty page. */
const documents: PerLanguage<() => LegalDocuments> = {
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

/** A language's texts are loaded when the first of them is read, and the others never. */
const inEachLanguage = (text: (documents: LegalDocuments) => string) =>
  Object.defineProperties(
    {},
    Object.fromEntries(
      Object.entries(documents).map(([code, load]) => [
        code,
        { enumerable: true, get: () => text(load()) },
      ]),
    ),
  ) as PerLanguage<string>;

const withDate = (articles: string, date: string) => `${articles}\n\n\n\n${date}\n`;

/** The versions are apart, so that a change for one platform leaves the users of the other alone. */
export const EulaTexts: Readonly<Record<'ios' | 'android', VersionedTable>> = {
  ios: {
    version: '30',
    data: inEachLanguage(({ licence, appStoreTerms, licenceDate }) =>
      withDate(`${licence}\n\n${appStoreTerms}`, licenceDate),
    ),
  },
  android: {
    version: '30',
    data: inEachLanguage(({ licence, licenceDate }) => withDate(licence, licenceDate)),
  },
};

/** The licence agreement of this phone. */
export const platformEula = EulaTexts[isIOS ? 'ios' : 'android'];

export const PrivacyPolicyTexts: VersionedTable = {
  version: '10',
  data: inEachLanguage(({ privacyPolicy }) => privacyPolicy),
};

export const FwUpdateCautionTexts: LegalTable = {
  data: inEachLanguage(({ fwUpdateCaution }) => fwUpdateCaution),
};

/** For the message table. */
export const legalTexts: LegalTexts = {
  fwUpdateCaution: FwUpdateCautionTexts.data,
  privacyPolicy: PrivacyPolicyTexts.data,
  privacyPolicyVersion: PrivacyPolicyTexts.version,
  eulaVersion: platformEula.version,
};
