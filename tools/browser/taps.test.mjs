/** People tap twice, faster than they can read: what has appeared under the finger stays untouched. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button, hold, letPass, pointAt } from './acts.mjs';
import { photographEars } from './earRoad.mjs';
import { byId, openPhone, unfold } from './phonePage.mjs';
import { reachHome } from './roads.mjs';

/** Its clock runs no faster than the finger. */
async function openHome(t, query) {
  const page = await openPhone(t, `${query}&permissions=allow&linked=1`);
  await reachHome(page);
  return page;
}

/**
 * One finger, `gap` ms apart, and time for what that causes. Each event says when it was, since a busy
 * machine brings them later.
 */
async function tapTwice(page, { x, y }, gap) {
  const browser = await page.context().newCDPSession(page);
  const start = Date.now();
  for (const [type, ms] of [
    ['mousePressed', 0],
    ['mouseReleased', 50],
    ['mousePressed', 50 + gap],
    ['mouseReleased', 100 + gap],
  ]) {
    await page.waitForTimeout(start + ms - Date.now());
    const timestamp = (start + ms) / 1000;
    await browser.send('Input.dispatchMouseEvent', {
      ...{ type, timestamp, x, y, button: 'left', clickCount: 1 },
    });
  }
  await letPass(page, 1500);
}

const middleOf = ({ x, y, width, height }) => ({ x: x + width / 2, y: y + height / 2 });

const GAPS = [80, 150, 250];

test('a row opens its screen, and the second tap presses nothing there', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await byId(page, 'Customize').click();
  const row = page.getByRole('button', { name: /^L.R Balance/ });
  await row.click();
  const right = await pointAt(byId(page, 'VolumeBalanceRight'));
  await button(page, 'Back').click();
  for (const gap of GAPS) {
    const { y, height } = await pointAt(row);
    // Where the button will lie.
    const spot = { x: right.x + right.width / 2, y: Math.max(y, right.y) + 8 };
    assert.ok(spot.y < Math.min(y + height, right.y + right.height));
    await tapTwice(page, spot, gap);
    await byId(page, 'VolumeBalanceRight').waitFor();
    const { balance } = await page.evaluate(() => window.phone.device('ORB6').state.volume);
    assert.equal(balance, 0, `${gap} ms`);
    await button(page, 'Back').click();
  }
});

test('the key function under the finger is the one that stays', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await byId(page, 'Customize').click();
  await page.getByRole('tab', { name: 'System' }).click();
  await page.getByRole('button', { name: 'Key Assign' }).click();
  await page.getByRole('tab', { name: 'Rch' }).click();
  await page.getByRole('radio', { name: 'Button' }).click();
  await page.getByRole('button', { name: /× 3 Skip back/ }).click();
  for (const name of [/Low Latency Mode/, /Play/, /Ambience/, /Low Latency Mode/]) {
    const choice = page.getByRole('radio', { name }).last();
    await tapTwice(page, middleOf(await pointAt(choice)), 150);
    await page.getByRole('radio', { name, checked: true }).last().waitFor();
  }
});

test('a calculation that is cancelled keeps the photos', async (t) => {
  const page = await openHome(t, 'device=OPA1');
  await unfold(page, 'The web services', '360 Reality Audio');
  await photographEars(page);
  for (const gap of GAPS) {
    await button(page, 'Calibration Start').click();
    const cancel = page.getByRole('dialog').getByRole('button', { name: 'Cancel' });
    await tapTwice(page, middleOf(await pointAt(cancel)), gap);
    await button(page, 'Calibration Start').waitFor();
  }
});

test('a button that stays can be tapped as fast as anybody likes', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await byId(page, 'Customize').click();
  await page.getByRole('button', { name: /^L.R Balance/ }).click();
  const right = byId(page, 'VolumeBalanceRight');
  for (let taps = 0; taps < 6; taps += 1) await right.click();
  await page.waitForFunction(() => window.phone.device('ORB6').state.volume.balance === 6);
});

test('a timer starts with the time that its wheel comes to', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await byId(page, 'PrivateTimerSettingCardSetting').click();
  await button(page, 'Add').click();
  const wheel = page.getByRole('slider', { name: 'min', exact: true });
  const { x, y, width, height } = await pointAt(button(page, 'Start'));
  await hold(page, wheel, -20, -100);
  await page.mouse.up();
  await page.mouse.click(x + width / 2, y + height / 2);
  await button(page, 'Stop').waitFor();
  const [{ seconds }] = await page.evaluate(() => window.phone.device('ORB6').state.timers);
  assert.ok(seconds >= 7 * 60, `${seconds} s`);
});
