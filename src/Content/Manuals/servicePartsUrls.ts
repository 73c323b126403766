import { type ContentTable, keyedModels, modelNameOf } from '../ContentTable';
import { inAddress, WEB_SITE } from '../webSite';

/** The site files the pages of the editions without a slash at the end. */
const editions = ['NKP_LUN7Q1', 'NKP_LUN7Q3', 'NKP_LUN7Q2', 'NKP_LUN7Q4'];

const partsUrl = (key: string) =>
  `${WEB_SITE}/support/parts/search/result/${inAddress(modelNameOf(key))}`;

export const ServicePartsUrlTable: ContentTable<string> = {
  version: '90',
  data: Object.fromEntries([
    ...keyedModels().map(([key]) => [key, `${partsUrl(key)}/`]),
    ...editions.map((key) => [key, partsUrl(key)]),
  ]),
};
