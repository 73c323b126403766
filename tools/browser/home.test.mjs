/** The home of every day: a tap on a card, and cards in the user's own order. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { pointAt, restart, untilSeen } from './acts.mjs';
import { byId, openHome } from './phonePage.mjs';

/**
 * The extra arguments reach the page function behind the elements, in the same array. With 'top'
 * and 220 the wait ends once the upper edge of the row lies lower than 220 pixels; at exactly 220
 * it goes on.
 */
const untilBeyond = (control, measure, limit) =>
  untilSeen(
    [control],
    ([row, key, least]) => row.getBoundingClientRect()[key] > least,
    measure,
    limit,
  );

test('a mode, a closed card and a dragged order outlast a restart', async (t) => {
  const page = await openHome(t, 'device=LUN6');
  const card = byId(page, 'AmbienceSettingCard');
  await pointAt(card.getByRole('radio', { name: 'Noise-Cancelling' }));
  // A click by coordinates lands on the middle of the name, wherever the radio element itself
  // lies.
  const name = await card.getByText('Noise-Cancelling').boundingBox();
  await page.mouse.click(name.x + name.width / 2, name.y + name.height / 2);
  // The device must have taken the mode before the card closes and the process ends.
  await page.waitForFunction(() => globalThis.phone.device('LUN6').state.ambience.mode === 2);
  await card.getByRole('button', { expanded: true }).click();

  await byId(page, 'HomeEdit').click();
  const handle = page.getByRole('slider', { name: 'Move: Low Latency Mode' });
  // The library that drags arrives later, and then places each row by itself.
  await page
    .locator('[style*="position: absolute"] [style*="touch-action"]', { has: handle })
    .waitFor();
  const { x, y } = await pointAt(handle);
  const first = page.getByRole('slider', { name: 'Move: Ambience Control' });
  // Read before the press, since the drag itself moves this row.
  const firstTop = (await first.boundingBox()).y;
  await page.mouse.down();
  // At once, and the others make way for it.
  await page.mouse.move(x + 20, y - 130, { steps: 25 });
  // Released only when the other row has gone down by more than 20 pixels, so the drop meets an
  // order that has already changed.
  await untilBeyond(first, 'top', firstTop + 20);
  await page.mouse.up();
  await page.locator('[aria-label="Move: Low Latency Mode"][aria-valuenow="1"]').waitFor();
  await byId(page, 'HomeEditHeaderRight').click();
  await handle.waitFor({ state: 'detached' });

  await restart(page);
  assert.equal(await byId(page, 'AmbienceSettingCardCloseText').innerText(), 'Noise-Cancelling');
  // Only the first two headings count, so further cards on the home do not matter.
  const titles = await byId(page, 'ScrollView').getByRole('heading').allInnerTexts();
  assert.deepEqual(titles.slice(0, 2), ['Low Latency Mode', 'Ambience Control']);
});
