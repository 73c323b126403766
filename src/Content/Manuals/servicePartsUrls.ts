import { type ContentTable, modelNameOf } from '../ContentTable';
import { inAddress, WEB_SITE } from '../webSite';

const models = [
  'NK_SPK4',
  'NK_SPK6',
  'NKP_STV1',
  'NKP_MEL2',
  'NKP_DAR1',
  'NKP_FLT3',
  'NKP_QEN8',
  'NKP_LUN1',
  'NKP_DAR9',
  'NKP_QEN4',
  'NKP_QEN2',
  'NKP_DAR6',
  'NKP_STV2',
  'NKP_ORB8',
  'NKP_LUN6',
  'NKP_OPA1',
  'NKP_NEK1',
  'NKP_LUN3',
  'NKP_WDN1',
  'NKP_CUB2',
  'NKP_ORB6',
  'NKP_LUN3+',
  'NKP_LUN7',
  'NKP_NEK2',
];

/** The site files the pages of the editions without a slash at the end. */
const editions = ['NKP_LUN7Q1', 'NKP_LUN7Q3', 'NKP_LUN7Q2', 'NKP_LUN7Q4'];

const partsUrl = (key: string) =>
  `${WEB_SITE}/support/parts/search/result/${inAddress(modelNameOf(key))}`;

export const ServicePartsUrlTable: ContentTable<string> = {
  version: '90',
  data: Object.fromEntries([
    ...models.map((key) => [key, `${partsUrl(key)}/`]),
    ...editions.map((key) => [key, partsUrl(key)]),
  ]),
};
