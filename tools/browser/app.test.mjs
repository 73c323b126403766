import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openPhone } from './phonePage.mjs';

test('the page shows the phone and follows the panel', async (t) => {
  const page = await openPhone(t, 'fresh=1');
  await page.getByRole('switch', { name: 'Dark mode' }).click();
  await page.locator('.phone.dark').waitFor();

  await page.getByRole('button', { name: 'Background' }).click();
  await page.getByRole('button', { name: 'Norvek' }).click();

  await page.getByRole('button', { name: 'Link to the phone' }).click();
  assert.deepEqual(await page.evaluate(() => globalThis.phone.state.links), ['ORB6']);
});
