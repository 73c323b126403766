import type { PerLanguage } from '../../Localization/LanguageCode';
import type { LegalTexts } from '../../Localization/legalTexts';
import { isIOS } from '../../Native/facts';
import { catalogCodes } from '../perLanguage';
import { documents } from './documents';
import type { LegalDocuments } from './LegalDocuments';

interface LegalTable {
  data: PerLanguage<string>;
}

interface VersionedTable extends LegalTable {
  /** Any other text than the one that a user last agreed to brings the terms up again. */
  version: string;
}

/** Made anew at each read and not kept: in a browser, a language's documents can still arrive. */
const inEachLanguage = (text: (documents: LegalDocuments) => string) =>
  Object.defineProperties(
    {},
    Object.fromEntries(
      catalogCodes.map((code) => [code, { enumerable: true, get: () => text(documents[code]) }]),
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
