/** What the browser tests share: the built page, each time with a phone of its own. */
import assert from 'node:assert/strict';
import { after, before } from 'node:test';
import { openBrowser } from './browser.mjs';
import { reachHome } from './roads.mjs';
import { serve } from './serve.mjs';

export { byId } from './byId.mjs';

let browser;
let site;

before(async () => {
  site = await serve(process.env.NORVEK_PAGE ?? 'dist/web');
  browser = await openBrowser();
});
after(async () => {
  await browser?.close();
  site?.close();
});

/** A page of its own storage; it fails the test when the app reports an error. */
export async function openPhone(t, query, viewport = { width: 1200, height: 900 }) {
  const context = await browser.newContext({ viewport });
  const page = await context.newPage();
  const errors = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  t.after(async () => {
    await context.close();
    assert.deepEqual(errors, []);
  });
  await page.goto(`${site.address}/?${query}`);
  return page;
}

/** The same, past the set-up and on the home of the device that the query names. */
export async function openHome(t, query, viewport) {
  const page = await openPhone(t, `${query}&permissions=allow&linked=1&speed=4`, viewport);
  await reachHome(page);
  return page;
}

/** Unfolds the panel down to a group: `unfold(page, 'The phone', 'Camera')`. */
export async function unfold(page, ...titles) {
  for (const title of titles)
    await page.locator('summary').getByText(title, { exact: true }).click();
}
