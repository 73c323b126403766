import type { CatalogCode } from '../../Localization/LanguageCode';
import { EulaTexts, FwUpdateCautionTexts } from './LegalTexts';

const languages = Object.keys(FwUpdateCautionTexts.data) as CatalogCode[];

test.each(languages)('only the agreement for iPhones has the app store’s terms: %s', (code) => {
  const [articles = '', date] = EulaTexts.android.data[code].split('\n\n\n\n');
  const [iosArticles = '', iosDate] = EulaTexts.ios.data[code].split('\n\n\n\n');
  expect(articles).not.toContain('Apple');
  expect(iosArticles.slice(0, articles.length)).toBe(articles);
  expect(iosArticles.slice(articles.length)).toContain('Apple');
  expect(iosDate).toBe(date);
});

test.each(languages)('a model’s update times can replace those of the caution: %s', (code) => {
  expect(FwUpdateCautionTexts.data[code].match(/\d+/g)).toEqual(['30', '90']);
});
