import type { CatalogCode } from '../Localization/LanguageCode';
import type { DeviceModelInfo } from '../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../Models/DeviceModelInfoList';
import { logDebugError } from '../Utils/log';

/** Rows by content key: a model's name as `getModelNameForAPI` writes it, or the key of an edition. */
export interface ContentTable<Row> {
  version: string;
  data: Readonly<Partial<Record<string, Row>>>;
}

export type InLanguages<T> = Readonly<Partial<Record<CatalogCode, T>>>;

/** No language stands in for another. */
export function lookUp<T>(
  table: ContentTable<InLanguages<T>>,
  key: string,
  language: CatalogCode,
): T | undefined {
  const row = table.data[key];
  if (!row) logDebugError(new Error(`No content for "${key}"`));
  return row?.[language];
}

/** The name with its hyphen again: "NKP_DAR1" is the key of "NKP-DAR1". */
export const modelNameOf = (key: string): string => key.replace(/^([A-Z]+)_/, '$1-');

/** Every model with its key. */
export const keyedModels = (): [string, DeviceModelInfo][] =>
  DEVICE_MODEL_INFO_LIST.getAll().map((model) => [model.modelName.replace('-', '_'), model]);
