import { phone, wait } from '../../../simulator/testing/phone';
import { Rudi360raInfo } from './Rudi360raInfo';
import { parseAppInfosYaml, parseEnabledCountryCsv } from './serviceListFormats';

test.each([
  ['x,a,b,c\r\nJP,T,,T\r\n\r\nUS,t,F, T,T\r\n', { JP: ['a', 'c'], US: [] }],
  ['x,a\nJP,T\n', {}],
])('the country table %j', (text, expected) => {
  const table = parseEnabledCountryCsv(text);
  expect(Object.fromEntries(table.map((row) => [row.countryCode, row.enabledAppKeys]))).toEqual(
    expected,
  );
});

test.each(['x,a\r\nJP,T\r\njp,T', '', '<html>'])('%j is no country table', (text) => {
  expect(() => parseEnabledCountryCsv(text)).toThrow('parseEnabledCountryCsv: parse error');
});

test('an app without a record for this platform is left out', async () => {
  const text =
    'sp_infos: {a: {app_infos: {ios: {}}}, b: {app_name: B, app_infos: {android: {pkg_name: b}}}}';
  expect(await parseAppInfosYaml(text)).toEqual({
    b: { appName: 'B', deepLinkInfo: { pkgName: 'b', launchParam: {} } },
  });
});

test.each(['other: 1', 'sp_infos: {a: {app_name: A}}'])('%j is no list of apps', async (text) => {
  await expect(parseAppInfosYaml(text)).rejects.toThrow('parseAppInfosYaml: parse error');
});

const RECORD = {
  enabledCountries: [{ countryCode: 'JP', enabledAppKeys: ['a'] }],
  enabledCountriesTimestamp: 'some day',
  appInfos: {},
  optimizedAppKeys: {},
};

test.each([
  [JSON.stringify(RECORD), ['a']],
  ['{"enabledCoun', []],
  ['null', []],
  [JSON.stringify({ ...RECORD, optimizedAppKeys: { 1: 5 } }), []],
])('the stored record %s enables %j and is stale', async (stored, keys) => {
  phone.storage.set('Rudi360raInfos', stored);
  const info = new Rudi360raInfo();
  await Promise.all([info.init(), wait(10)]);
  expect([info.getEnabledAppKeys('JP'), info.enabledCountriesTimestamp]).toEqual([keys, undefined]);
});
