/*
 * Checks the legal texts of each language against the rules that other code and the English
 * originals impose: the split between the phone systems, the replaceable update times, the same
 * structure, and the names the app itself uses. The languages come from the caution's table and
 * index all the other tables.
 */
import { catalogs } from '../../Localization/catalogs';
import type { MessageId } from '../../Localization/MessageCatalog';
import { keysOf } from '../../Utils/keysOf';
import { EulaTexts, FwUpdateCautionTexts, PrivacyPolicyTexts } from './LegalTexts';
import { maker } from './maker';

const languages = keysOf(FwUpdateCautionTexts.data);

test.each(languages)('only the agreement for iPhones has the app store’s terms: %s', (code) => {
  // Three empty lines part the articles from the closing date, so a text must not contain such a
  // gap earlier.
  const [articles = '', date] = EulaTexts.android.data[code].split('\n\n\n\n');
  const [iosArticles = '', iosDate] = EulaTexts.ios.data[code].split('\n\n\n\n');
  expect(articles).not.toContain('Apple');
  // The iOS agreement has to start with the whole Android one, character for character; only what
  // follows may differ.
  expect(iosArticles.slice(0, articles.length)).toBe(articles);
  expect(iosArticles.slice(articles.length)).toContain('Apple');
  expect(iosDate).toBe(date);
});

test.each(languages)('a model’s update times can replace those of the caution: %s', (code) => {
  // The list is compared whole, so a third number or the reverse order fails too. Full-width
  // digits do not match \d and would be missed by a replacement.
  expect(FwUpdateCautionTexts.data[code].match(/\d+/g)).toEqual(['30', '90']);
});

/** Each line by the number or bullet that it begins with, and each heading by its number. */
const outline = (text: string) =>
  text
    .normalize('NFKC')
    .split('\n')
    .filter(Boolean)
    .map((line) => line.match(/^(\d+\.|\(\d\))|(?<=^\D{1,9})\d+(?=\D?\s?\(.+\)$)/)?.[0])
    .map((mark) => mark ?? 'text');

describe.each(languages.filter((code) => code !== 'en'))('the translation into %s', (code) => {
  const tables = [EulaTexts.ios, PrivacyPolicyTexts];

  test('has the articles, clauses and items of the English texts, in words of its own', () => {
    for (const { data } of tables) {
      // Full-width digits and brackets are normalized first, so "１．" and "1." count as the same
      // mark.
      expect(outline(data[code])).toEqual(outline(data.en));
      // Only lines with a lowercase word between spaces count as English prose; an address or a
      // name may stay identical.
      const english = new Set(data.en.split('\n').filter((line) => / [a-z]+ /.test(line)));
      expect(data[code].split('\n').filter((line) => english.has(line))).toEqual([]);
    }
    expect(FwUpdateCautionTexts.data[code].match(/^・/gm)).toHaveLength(7);
  });

  test('names buttons and screens as the app does, and the maker’s addresses', () => {
    // Returns the ids whose label occurs in the text, in the given order, so a failure shows which
    // one is missing.
    const named = (text: string, ids: MessageId[]) =>
      ids.filter((id) => text.includes(catalogs[code][id]));
    const inLicence: MessageId[] = ['BU_02', 'FU_UT_03', 'FU_UT_05', 'FU_UT_10'];
    const inPolicy: MessageId[] = ['FU_UT_10', 'FU_UT_13', 'FU_UT_14', 'OP_53'];
    expect(named(EulaTexts.android.data[code], inLicence)).toEqual(inLicence);
    expect(named(PrivacyPolicyTexts.data[code], inPolicy)).toEqual(inPolicy);
    // The maker's details must stand on consecutive lines, in the order of the object's
    // properties.
    expect(EulaTexts.ios.data[code]).toContain(Object.values(maker).join('\n'));
    expect(PrivacyPolicyTexts.data[code]).toContain(maker.supportSite);
  });
});
