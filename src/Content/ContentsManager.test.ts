import { phone, wait } from '../../simulator/testing/phone';
import * as log from '../Utils/log';
import { ContentsManager } from './ContentsManager';
import { keyedModels } from './ContentTable';
import { catalogCodes } from './perLanguage';

const { getFaqDatas, getManualUrl, getServicePartsUrl } = ContentsManager;
const SITE = 'https://www.norvek.co.jp';

test.each([
  ['NKP_QEN4', 'zh_cn', '/support/download/NKP-QEN4/data/NKP-QEN4_UM_EN.pdf'],
  ['NKP_DAR9', 'zh_cn', '/support/download/NKP-DAR9/data/NKP-DAR9_UM_SC.pdf'],
  ['NK_SPK6', 'zh_cn', '/support/download/NK-SPK6/data/NK-SPK6_UM_TC.pdf'],
  ['NKP_LUN2', 'ko', '/support/download/NKP-LUN2/data/NKP-LUN2_UM_KO.pdf'],
  ['NKP-LUN7_GX', 'de', '/document/NKP-LUN7_GX/Default.html'],
] as const)('the manual of %s in %s', (key, language, path) => {
  expect(getManualUrl(key, language)).toBe(SITE + path);
});

test.each([
  ['NKP_LUN3+', `${SITE}/support/parts/search/result/NKP-LUN3plus/`],
  ['NKP_LUN7Q3', `${SITE}/support/parts/search/result/NKP-LUN7Q3`],
  ['NKP_LUN2', ''],
])('the parts of %s', (key, url) => {
  expect(getServicePartsUrl(key)).toBe(url);
});

test('every model has a page of parts, and a manual in every language', () => {
  const missing = keyedModels().flatMap(([key]) => [
    ...(getServicePartsUrl(key) ? [] : [`parts of ${key}`]),
    ...catalogCodes
      .filter((language) => !getManualUrl(key, language))
      .map((language) => `manual of ${key} in ${language}`),
  ]);
  expect(missing).toEqual([]);
});

test('a key without a row gives nothing and a line in the log', () => {
  const logged = jest.spyOn(log, 'logDebugError');
  expect([getFaqDatas('NKP_LUN7', 'en'), getManualUrl('NKP_LUN7_GX', 'en')]).toEqual([[], '']);
  expect(logged).toHaveBeenCalledTimes(2);
});

test('cleaning a folder leaves its sub-folders', async () => {
  const folder = `${phone.port.files.documents}contents/`;
  const { files } = phone.facilities;
  for (const name of ['a.txt', 'inner/b.txt', 'c.txt']) files.add(folder + name, 'text');
  await Promise.all([ContentsManager.cleanFiles(folder), wait(1000)]);
  expect(files.uris()).toEqual([`${folder}inner/b.txt`]);
});
