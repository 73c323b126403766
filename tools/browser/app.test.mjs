/*
 * Checks the phone page as a user meets it: the panel, the set-up, keyboard focus and the way
 * through the Bluetooth settings. Each page test gets its phone from openPhone, whose query string
 * chooses the starting state, then acts by role and name and judges by the screen or by
 * globalThis.phone. The last test needs no page and puts its requests to the server directly.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button, untilSeen } from './acts.mjs';
import { openPhone, unfold } from './phonePage.mjs';
import { awaitHome } from './roads.mjs';
import { serve } from './serve.mjs';

test('the page shows the phone and follows the panel', async (t) => {
  const page = await openPhone(t, 'fresh=1');
  await unfold(page, 'The phone', 'Settings and language');
  await page.getByRole('switch', { name: 'Dark mode' }).click();
  await page.locator('.phone.dark').waitFor();

  await page.getByRole('button', { name: 'Background' }).click();
  await page.getByRole('button', { name: 'Norvek' }).click();

  await page.getByRole('button', { name: 'Link to the phone' }).click();
  assert.deepEqual(await page.evaluate(() => globalThis.phone.state.links), ['ORB6']);
});

test('an address with an unknown model and language opens the usual phone', async (t) => {
  // %25 decodes to a lone percent sign, which names no language. The set-up must still come up in
  // English, and the link goes to ORB6 although the address asks for XXXX.
  const page = await openPhone(t, 'fresh=1&linked=1&device=XXXX&locale=%25');
  await page.getByRole('button', { name: 'Agree', exact: true }).waitFor();
  assert.deepEqual(await page.evaluate(() => globalThis.phone.state.links), ['ORB6']);
});

test('the keyboard alone leads through the set-up', async (t) => {
  const page = await openPhone(t, 'fresh=1&permissions=ask&speed=3&panel=0');
  const reach = async (title) => {
    const control = button(page, title);
    // Only tries, until the control has come to rest and nothing covers it.
    await control.click({ trial: true });
    // Focus is checked before each Tab, so a control that already has it costs no press. After 12
    // presses without success the assertion fails, or Tab would go round forever.
    for (let presses = 0; !(await control.and(page.locator(':focus')).count()); presses += 1) {
      assert.ok(presses < 12, `The keyboard does not reach "${title}"`);
      await page.keyboard.press('Tab');
    }
  };
  for (const title of ['Agree', 'Next', 'Agree', 'Next', 'Allow', 'Later', 'Don’t allow']) {
    await reach(title);
    await page.keyboard.press('Enter');
  }
  await reach('How to Connect');
});

test('a dialog takes the keyboard and gives it back', async (t) => {
  const page = await openPhone(t, 'kit=1');
  const focused = (name) => page.locator(':focus').and(page.getByRole('button', { name }));
  // Pressing a key on a locator focuses it first, which makes this button the one that must get
  // the focus back.
  await page.getByRole('button', { name: 'App dialog' }).press('Enter');
  await focused('Update').waitFor();
  await page.keyboard.press('Tab');
  await focused('Later').press('Enter');
  await focused('App dialog').waitFor();
});

/**
 * Expects a phone opened with permissions=allow: with permissions=ask, two more questions stand
 * between these buttons.
 */
async function readHowToConnect(page) {
  for (const title of ['Agree', 'Next', 'Agree', 'Next', 'Later']) {
    await page.getByRole('button', { name: title, exact: true }).click();
  }
  await page.getByRole('button', { name: 'How to Connect' }).click();
}

test('a title that is too long for its button gets smaller letters', async (t) => {
  const narrow = { width: 240, height: 568 };
  const page = await openPhone(t, 'fresh=1&permissions=allow&speed=3&panel=0', narrow);
  await readHowToConnect(page);
  const title = page.getByText('Go to Bluetooth settings', { exact: true });
  // Smaller letters alone do not pass: a scrollWidth above clientWidth would mean that the title
  // is still cut off.
  await untilSeen([title], ([element]) => {
    const size = Number.parseFloat(getComputedStyle(element).fontSize);
    return size < 14 && size > 8 && element.scrollWidth <= element.clientWidth;
  });
});

test('a device can be linked where the app sends its user', async (t) => {
  const page = await openPhone(t, 'fresh=1&permissions=allow&speed=3');
  await readHowToConnect(page);
  await page.getByRole('button', { name: 'Go to Bluetooth settings' }).click();
  await page.getByRole('button', { name: 'NKP-LUN6 Not connected' }).click();
  await page.getByRole('button', { name: '‹ Norvek' }).click();
  await awaitHome(page);
});

test('the server tells of a taken port, and survives an address that is none', async (t) => {
  const { address, close } = await serve('.');
  t.after(close);
  await assert.rejects(serve('.', Number(new URL(address).port)), { code: 'EADDRINUSE' });
  // %ZZ is no valid percent escape. The 200 for the next request shows that the server still runs
  // after refusing it.
  assert.equal((await fetch(`${address}/%ZZ`)).status, 400);
  assert.equal((await fetch(`${address}/package.json`)).status, 200);
});
