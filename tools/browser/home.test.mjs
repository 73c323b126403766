/** The home of every day: a tap on a card, and cards in the user's own order. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, openHome } from './phonePage.mjs';

test('a mode, a closed card and a dragged order outlast a restart', async (t) => {
  const page = await openHome(t, 'device=LUN6');
  const card = byId(page, 'AmbienceSettingCard');
  await card.getByRole('radio', { name: 'Noise-Cancelling' }).click();
  await page.waitForFunction(() => globalThis.phone.device('LUN6').state.ambience.mode === 2);
  await card.getByRole('button', { expanded: true }).click();

  await byId(page, 'HomeEdit').click();
  const handle = page.getByRole('slider', { name: 'Move: Low Latency Mode' });
  // Until the screen has moved in, and the library that drags has arrived.
  await page.waitForTimeout(2000);
  await handle.hover();
  const { x, y } = await handle.boundingBox();
  await page.mouse.down();
  await page.waitForTimeout(600);
  await page.mouse.move(x + 20, y - 130, { steps: 25 });
  await page.waitForTimeout(400);
  await page.mouse.up();
  await page.locator('[aria-label="Move: Low Latency Mode"][aria-valuenow="1"]').waitFor();
  await byId(page, 'HomeEditHeaderRight').click();
  await handle.waitFor({ state: 'detached' });

  await Promise.all([page.waitForEvent('load'), page.evaluate(() => globalThis.phone.restart())]);
  assert.equal(await byId(page, 'AmbienceSettingCardCloseText').innerText(), 'Noise-Cancelling');
  const titles = await byId(page, 'ScrollView').getByRole('heading').allInnerTexts();
  assert.deepEqual(titles.slice(0, 2), ['Low Latency Mode', 'Ambience Control']);
});
