/*
 * Bundles the separately exported pieces of this language into one object; the shorthand
 * properties tie each export name to its key.
 */
import type { LegalDocuments } from '../LegalDocuments';
import { appStoreTerms } from './appStoreTerms';
import { fwUpdateCaution } from './fwUpdateCaution';
import { licence, licenceDate } from './licence';
import { privacyPolicy } from './privacyPolicy';

export const legalDocuments: LegalDocuments = {
  licence,
  appStoreTerms,
  licenceDate,
  privacyPolicy,
  fwUpdateCaution,
};
