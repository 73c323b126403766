/** What a language supplies. No text begins or ends with an empty line. */
export interface LegalDocuments {
  /** The licence agreement up to its last article that holds on every phone. */
  licence: string;
  /** The further article that the iOS app store asks of a licence. */
  appStoreTerms: string;
  /** The closing line: from when the agreement applies. */
  licenceDate: string;
  privacyPolicy: string;
  /**
   * States the longest update times as "30" minutes on Android and "90" on iOS. A dialog replaces
   * these two with the model's own times, so write neither number anywhere else, and both in ASCII.
   */
  fwUpdateCaution: string;
}
