import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { openBrowser } from './browser.mjs';
import { serve } from './serve.mjs';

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
async function openPhone(t, query, viewport = { width: 1200, height: 900 }) {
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

test('the page shows the phone and follows the panel', async (t) => {
  const page = await openPhone(t, 'fresh=1');
  await page.getByRole('switch', { name: 'Dark mode' }).click();
  await page.locator('.phone.dark').waitFor();

  await page.getByRole('button', { name: 'Background' }).click();
  await page.getByRole('button', { name: 'Norvek' }).click();

  await page.getByRole('button', { name: 'Link to the phone' }).click();
  assert.deepEqual(await page.evaluate(() => globalThis.phone.state.links), ['ORB6']);
});
