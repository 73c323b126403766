import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { expo } from '../../app.json';
import { phone, wait } from '../../simulator/testing/phone';
import { catalogs } from './catalogs';
import { lateTexts, provideLateTexts } from './lateTexts';
import {
  language,
  messages,
  provideLegalTexts,
  resetLanguage,
  setLanguage,
  useLanguage,
  webLocaleCode,
} from './messages';
import permissionTexts from './permissionTexts.json';

const locale = (languageCode: string, countryCode = '', scriptCode?: string) => ({
  languageCode,
  countryCode,
  ...(scriptCode && { scriptCode }),
  languageTag: '',
  isRTL: false,
});
const english = locale('en', 'us');
const german = locale('de', 'de');
const followPhone = locale('os', 'os');

beforeEach(() => {
  phone.set({ languages: ['en-US'] });
  setLanguage(english);
});

test.each([
  ['ja-JP', 'jp', 'ja'],
  ['pt-BR', 'pt', 'pt'],
  ['es-MX', 'es', 'es'],
  ['nl-NL', 'en', 'en'],
  ['zh-Hant-CN', 'zh_tw', 'zh-tw'],
  ['zh-Hans-HK', 'zh_cn', 'zh-cn'],
  ['zh-TW', 'zh_tw', 'zh-tw'],
  ['zh-HK', 'zh_tw', 'zh-tw'],
  ['zh-MO', 'zh_cn', 'zh-cn'],
])('a phone in %s shows %s and opens documents in %s', (tag, code, webCode) => {
  phone.set({ languages: [tag, 'de-DE'] });
  setLanguage(followPhone);
  expect(language).toBe(code);
  expect(webLocaleCode()).toBe(webCode);
});

test('phones lead to every language, and each translates what an iPhone says of its permissions', () => {
  const reached = Object.entries(permissionTexts).map(([tag, { ios }]) => {
    expect([tag, ...Object.keys(ios)]).toEqual([
      tag,
      ...Object.keys(expo.ios.infoPlist).filter((key) => key.endsWith('UsageDescription')),
    ]);
    phone.set({ languages: [tag] });
    setLanguage(followPhone);
    return language;
  });
  expect(['en', ...reached].sort()).toEqual(Object.keys(catalogs).sort());
});

test.each([
  [locale('JP', 'JP'), 'jp'],
  [locale('zh', 'tw'), 'zh_tw'],
  [locale('ZH', 'CN', 'Hant'), 'zh_tw'],
  [locale('zh', 'tw', 'Latn'), 'zh_tw'],
])('the locale %j is shown in %s', (chosen, code) => {
  setLanguage(chosen);
  expect(language).toBe(code);
});

function OpenScreen() {
  useLanguage();
  return <Text>{`${messages.Back} ${messages.KeyAssign_Modes[1]} ${messages.OK}`}</Text>;
}

test('an open screen follows the language there and back', async () => {
  await render(<OpenScreen />);
  screen.getByText('Back Pattern B OK');

  await act(async () => setLanguage(german));
  screen.getByText('Zurück Muster B OK');
  expect(messages.ADDED_IN_CUSTOMIZE).toBe('Hinzufügen');

  await act(async () => setLanguage(english));
  screen.getByText('Back Pattern B OK');
  expect(messages.ADDED_IN_CUSTOMIZE).toBe('Can be added');
});

test('resetting takes up a change of the phone only', () => {
  const before = messages;
  resetLanguage();
  expect(messages).toBe(before);

  phone.set({ languages: ['de-AT'] });
  resetLanguage();
  expect(messages.BU_08).toBe('Zurück');
});

test('legal texts follow the language', () => {
  const inEveryLanguage = (text: string) => ({
    jp: text,
    en: text,
    de: `${text} auf Deutsch`,
    fr: text,
    es: text,
    it: text,
    ko: text,
    ru: text,
    pt: text,
    zh_cn: text,
    zh_tw: text,
  });
  provideLegalTexts({
    fwUpdateCaution: inEveryLanguage('Caution'),
    privacyPolicy: inEveryLanguage('Policy'),
    privacyPolicyVersion: '10',
    eulaVersion: '30',
  });
  expect(messages.PRIVACY_POLICY).toBe('Policy');

  setLanguage(german);
  expect(messages.PRIVACY_POLICY).toBe('Policy auf Deutsch');
  expect(messages.FW_UPDATE_CAUTION).toBe('Caution auf Deutsch');
  expect(messages.EULA_VERSION).toBe('30');
});

describe('where languages have to be fetched', () => {
  const french = locale('fr', 'fr');
  const fetches: { done(): void; fail(): void }[] = [];
  const fetch = () =>
    new Promise<string>((done, fail) => {
      fetches.push({ done: () => done('texts'), fail: () => fail(new Error('offline')) });
    });
  const kind = () =>
    lateTexts('English', {
      jp: fetch,
      de: fetch,
      fr: fetch,
      es: fetch,
      it: fetch,
      ko: fetch,
      ru: fetch,
      pt: fetch,
      zh_cn: fetch,
      zh_tw: fetch,
    });
  const settle = async (outcome: 'done' | 'fail', ...numbers: number[]) => {
    for (const number of numbers) fetches[number]?.[outcome]();
    await wait(0);
    return [language, messages.BU_08];
  };

  beforeEach(() => {
    fetches.length = 0;
    provideLateTexts(kind(), kind());
  });
  afterAll(() => provideLateTexts());

  test('nothing changes until all texts of the language have arrived', async () => {
    setLanguage(german);
    expect(await settle('done', 0)).toEqual(['en', 'Back']);
    expect(await settle('done', 1)).toEqual(['de', 'Zurück']);

    setLanguage(english);
    setLanguage(german);
    expect([language, fetches.length]).toEqual(['de', 2]);
  });

  test('the request made last wins', async () => {
    setLanguage(german);
    setLanguage(french);
    expect(await settle('done', 2, 3)).toEqual(['fr', 'Retour']);
    expect(await settle('done', 0, 1)).toEqual(['fr', 'Retour']);
  });

  test('going back to the phone’s language overtakes a fetch', async () => {
    setLanguage(german);
    resetLanguage();
    expect(await settle('done', 0, 1)).toEqual(['en', 'Back']);
  });

  test('after a failure the language stays, and the next request tries again', async () => {
    phone.set({ languages: ['de-DE'] });
    setLanguage(followPhone);
    await settle('fail', 0);
    expect(await settle('done', 1)).toEqual(['en', 'Back']);

    resetLanguage();
    expect(await settle('done', 2, 3)).toEqual(['de', 'Zurück']);
  });
});
