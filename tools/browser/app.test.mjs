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

test('the keyboard alone leads through the set-up', async (t) => {
  const page = await openPhone(t, 'fresh=1&permissions=ask&speed=3');
  const inFocus = page.locator(':focus');
  const reach = async (title) => {
    await page.getByText(title, { exact: true }).last().waitFor();
    for (let presses = 0; (await inFocus.allInnerTexts())[0] !== title; presses += 1) {
      assert.ok(presses < 8, `The keyboard does not reach "${title}"`);
      await page.keyboard.press('Tab');
    }
  };
  for (const title of ['Agree', 'Next', 'Agree', 'Next', 'Allow', 'Later', 'Don’t allow']) {
    await reach(title);
    await page.keyboard.press('Enter');
  }
  await reach('How to Connect');
});
