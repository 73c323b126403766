/*
 * Checks that the app fetches the texts of the phone's language and shows them, on a fresh phone
 * that stands at the licence agreement. The number of languages is counted in the text of the
 * scripts that the page has loaded, not in their names. The other tests change the language while
 * the app runs, and let its first request fail.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, openPhone, unfold } from './phonePage.mjs';
import { passSetUp } from './roads.mjs';

/**
 * Matches the script of one language by its name, as in '/de-abc.js'; an English one is not among
 * them.
 */
const CATALOG = /\/(jp|de|fr|es|it|ko|ru|pt|zh_cn|zh_tw)-\w+\.js$/;
const agreement = (page) => byId(page, 'AppSetupEula');

/** The scripts of this page, the start scripts included, that hold a catalog or a licence agreement. */
const fetchedTexts = (page) =>
  page.evaluate(async () => {
    // The browser's list of loaded resources gives only addresses, so each script is fetched again
    // for its text.
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .map(async ({ name }) => (await fetch(name)).text());
    const all = (await Promise.all(scripts)).join();
    // A pattern without a match gives null, which counts as 0.
    const count = (pattern) => all.match(pattern)?.length ?? 0;
    return { catalogs: count(/\bBU_02:['"]/g), agreements: count(/Apple Inc\./g) };
  });

// The number is that of catalogs and of agreements alike. German comes to 2; Dutch stays at 1, and
// its button has the English title.
for (const [locale, title, languages] of [
  ['de-DE', 'Zustimmen', 2],
  ['zh-Hant-TW', '軟體使用者授權合約', 2],
  ['nl-NL', 'Agree', 1],
]) {
  test(`a phone in ${locale} fetches no language but its own`, async (t) => {
    const page = await openPhone(t, `fresh=1&speed=4&locale=${locale}`);
    await agreement(page).getByText(title, { exact: true }).waitFor();
    assert.deepEqual(await fetchedTexts(page), { catalogs: languages, agreements: languages });
  });
}

test('a language that is chosen on the panel shows at once', async (t) => {
  const page = await openPhone(t, 'fresh=1&speed=4&locale=de-DE');
  await unfold(page, 'The phone', 'Settings and language');
  await page.getByRole('combobox', { name: 'Language' }).selectOption('fr-FR');
  await agreement(page).getByText('Article 1 (Définitions)').waitFor();
  await agreement(page).getByRole('button', { name: 'Accepter' }).waitFor();
});

test('the app starts in English when its language cannot be fetched, and tries again', async (t) => {
  const query = 'fresh=1&speed=4&permissions=allow&locale=de-DE';
  const context = (await openPhone(t, 'kit=1')).context();
  // A page of its own, since the browser reports the failed request as an error.
  const page = await context.newPage();
  // Only the first request for a catalog fails. The route then steps aside, so a second attempt
  // gets its file.
  await page.route(CATALOG, (route) => route.abort(), { times: 1 });
  await page.goto(new URL(`?${query}`, context.pages()[0].url()).href);
  await agreement(page).getByText('Article 1 (Definitions)').waitFor();

  // The synchronisation of a device applies the language anew.
  await passSetUp(page);
  // The set-up above was passed by its English titles, so the German word that follows can only
  // come from a later, successful attempt.
  await page.evaluate(() => globalThis.phone.link('ORB6'));
  await page.getByRole('button', { name: 'Später' }).waitFor();
});
