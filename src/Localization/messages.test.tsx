import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { phone } from '../../simulator/testing/phone';
import {
  language,
  messages,
  provideLegalTexts,
  resetLanguage,
  setLanguage,
  useLanguage,
  webLocaleCode,
} from './messages';

jest.mock('./de', () => {
  const { en } = jest.requireActual<typeof import('./en')>('./en');
  return { de: { ...en, BU_08: 'Zurück', BU_41: 'Hinzufügen', OP_08: 'Muster' } };
});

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
