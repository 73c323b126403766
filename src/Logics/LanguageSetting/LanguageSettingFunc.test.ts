import { phone, wait } from '../../../simulator/testing/phone';
import { language } from '../../Localization/messages';
import { LanguageSettingFunc } from './LanguageSettingFunc';

const KEY = 'LanguageSettings';
const { init, getRefLanguageSetting, setSetting } = LanguageSettingFunc;

/** Starts from the choice "de" on a French phone. */
beforeEach(async () => {
  phone.set({ languages: ['fr-FR'] });
  setSetting('de');
  await wait(10);
});

test.each([
  { stored: null, choice: 'os', shown: 'fr' },
  { stored: '"os"', choice: 'os', shown: 'fr' },
  { stored: '"jp"', choice: 'jp', shown: 'jp' },
  { stored: '"zh_tw"', choice: 'zh_tw', shown: 'zh_tw' },
  { stored: '{damaged', choice: 'de', shown: 'de' },
  { stored: '7', choice: 'de', shown: 'de' },
])('the stored choice $stored shows $shown', async ({ stored, choice, shown }) => {
  if (stored === null) phone.storage.remove(KEY);
  else phone.storage.set(KEY, stored);

  await Promise.all([init(), wait(10)]);
  expect(getRefLanguageSetting()).toBe(choice);
  expect(language).toBe(shown);
});

test('a choice is in force at once and stored', async () => {
  setSetting('zh_cn');
  expect(language).toBe('zh_cn');
  await wait(10);
  expect(phone.storage.get(KEY)).toBe('"zh_cn"');
});

test('a choice that cannot be stored is still in force', async () => {
  phone.facilities.faults.storage = true;
  setSetting('it');
  await wait(10);
  expect(language).toBe('it');
  expect(phone.storage.get(KEY)).toBe('"de"');
  phone.facilities.faults.storage = false;
});
