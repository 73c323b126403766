import type { CatalogCode } from '../Localization/LanguageCode';
import { phone } from '../Native/phone';
import { lookUp } from './ContentTable';
import { FaqData } from './Faq/FaqData';
import type { FaqEntry } from './Faq/FaqEntry';
import { platformEula } from './Legal/LegalTexts';
import { getManualUrl } from './Manuals/manualUrls';
import { ServicePartsUrlTable } from './Manuals/servicePartsUrls';

/** @kept Numbers the kinds of content that this unit offers. */
export enum ContentType {
  FAQ,
  MANUAL,
  SERVICE_PARTS,
  EULA,
}

/** Deletes a folder's own files, one after the other; its sub-folders stay. */
async function cleanFiles(folder: string): Promise<void> {
  const { files } = phone();
  for (const { uri, isFile } of await files.list(folder)) {
    if (isFile) await files.remove(uri);
  }
}

/**
 * Looks up the support contents by content key; what is missing comes as an empty list or text.
 * It brings the whole FAQ with it: screens that load at the start read the small tables directly.
 */
export const ContentsManager = {
  cleanFiles,
  getFaqDatas: (key: string, language: CatalogCode): readonly FaqEntry[] =>
    lookUp(FaqData, key, language) ?? [],
  getManualUrl,
  getServicePartsUrl: (key: string): string => ServicePartsUrlTable.data[key] ?? '',
  getEulaText: (language: CatalogCode): string => platformEula.data[language] ?? '',
};
