/** From the finger's touch to the native call: the home's ambience selector against a bare button. */
import { byId } from '../browser/byId.mjs';
import { openApp } from './appPage.mjs';
import { median } from './median.mjs';

const TAPS = 15;
/** Until a page has moved in and the script rests. */
const SETTLE_MS = 700;

/** Notes the next touch, and the call that it leads to. */
function watchTap(method) {
  const calls = globalThis.phone?.calls ?? globalThis.yardstickCalls;
  const tap = {};
  globalThis.tap = tap;
  addEventListener('pointerdown', ({ timeStamp }) => Object.assign(tap, { from: timeStamp }), {
    capture: true,
    once: true,
  });
  calls.push = (call) => {
    if (call.method === method) tap.to ??= performance.now();
    return Array.prototype.push.call(calls, call);
  };
}

async function tapTime(page, button, method) {
  await button.waitFor();
  await page.waitForTimeout(SETTLE_MS);
  const { x, y, width, height } = await button.boundingBox();
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.evaluate(watchTap, method);
  // The release does not wait for the touch: what the app does at the touch counts too.
  await Promise.all([page.mouse.down(), page.mouse.up()]);
  await page.waitForFunction(() => globalThis.tap.to !== undefined);
  return page.evaluate(() => globalThis.tap.to - globalThis.tap.from);
}

/** On the full home; the device is busy for a while after each change. */
async function tapAmbience(page, tap) {
  const button = byId(page, tap % 2 ? 'AmbienceSettingCardOff' : 'AmbienceSettingCardNoiseCancel');
  const time = await tapTime(page, button, 'sendCommand');
  await page.locator('.loading').waitFor({ state: 'detached' });
  return time;
}

export async function tapRatio({ browser, app, yardstick }) {
  const appPage = await openApp(browser, app, 'LUN7');
  const barePage = await browser.newPage();
  await barePage.goto(yardstick.address);
  const bareButton = barePage.getByTestId('bare-button');
  const times = { app: [], bare: [] };
  for (let tap = 0; tap < TAPS; tap += 1) {
    await appPage.bringToFront();
    times.app.push(await tapAmbience(appPage, tap));
    await barePage.bringToFront();
    times.bare.push(await tapTime(barePage, bareButton));
  }
  await Promise.all([appPage.close(), barePage.close()]);
  return median(times.app) / median(times.bare);
}
