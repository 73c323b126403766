import { joinSentences, withName } from './compose';
import { setLanguage } from './messages';

test.each([
  ['en', ['Low.', 'Charge it.'], 'Low. Charge it.'],
  ['en', ['Low. ', 'Charge it.'], 'Low. Charge it.'],
  ['en', ['Low.', '\nCharge it.', ''], 'Low.\nCharge it.'],
  ['ko', ['부족.', '충전.'], '부족. 충전.'],
  ['ja', ['不足。', '充電。'], '不足。充電。'],
  ['zh', ['不足。', '充电。'], '不足。充电。'],
])('sentences in %s: %j', (languageCode, sentences, text) => {
  setLanguage({ languageCode, countryCode: '', languageTag: languageCode, isRTL: false });
  expect(joinSentences(...sentences)).toBe(text);
});

test('a name goes into a text as it stands', () => {
  expect(withName('Connected to [xxx].', 'Tom $& Ann')).toBe('Connected to Tom $& Ann.');
});
