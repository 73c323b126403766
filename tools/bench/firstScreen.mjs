/** What the start costs: script until the first screen stands there, and the size of that script. */
import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { median } from './median.mjs';

const RUNS = 31;
const LOGO = '.app img';
const ONLY_SCREEN = '[data-testid="first-screen"]';

/** What the browser's record calls the times in which a page's script runs. */
const SCRIPT = new Set([
  'v8.compile',
  'EvaluateScript',
  'FunctionCall',
  'RunMicrotasks',
  'EventDispatch',
  'TimerFire',
  'FireAnimationFrame',
]);

/** An event of the record that has a beginning and a duration. */
const WHOLE = 'X';

function markFirstScreen(element) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(element)) return;
    performance.mark('first screen');
    observer.disconnect();
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** Processor time, so that other work on this machine does not count. Calls lie within one another. */
function scriptUntilMark(events) {
  const mark = events.find(({ name }) => name === 'first screen');
  const calls = events
    .filter(({ pid, tid }) => pid === mark.pid && tid === mark.tid)
    .filter(({ name, ph }) => ph === WHOLE && SCRIPT.has(name))
    .sort((a, b) => a.tts - b.tts);
  let counted = 0;
  let time = 0;
  for (const { tts, tdur = 0 } of calls) {
    const from = Math.max(tts, counted);
    const to = Math.min(tts + tdur, mark.tts);
    if (to <= from) continue;
    time += to - from;
    counted = to;
  }
  return time / 1000;
}

/** In a browser that knows nothing of the page yet. */
async function scriptTime(browser, address, element) {
  const context = await browser.newContext({ viewport: { width: 1200, height: 900 } });
  const page = await context.newPage();
  await page.addInitScript(markFirstScreen, element);
  await browser.startTracing(page, {
    categories: ['devtools.timeline', 'blink.user_timing', 'v8'],
  });
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator(element).first().waitFor({ state: 'attached' });
  const { traceEvents } = JSON.parse(await browser.stopTracing());
  await context.close();
  return scriptUntilMark(traceEvents);
}

/** Each run against the one right after it, since the machine is slower at one time than at another. */
export async function scriptTimeRatio({ browser, app, yardstick }) {
  const ratios = [];
  for (let run = 0; run < RUNS; run += 1) {
    const appTime = await scriptTime(browser, `${app.address}/?fresh=1`, LOGO);
    ratios.push(appTime / (await scriptTime(browser, yardstick.address, ONLY_SCREEN)));
  }
  return median(ratios);
}

/** All scripts that the page itself names; what is loaded later does not count. */
function startScriptSize({ folder }) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)];
  return scripts.reduce((sum, [, path]) => sum + statSync(join(folder, path)).size, 0);
}

export const startScriptRatio = async ({ app, yardstick }) =>
  startScriptSize(app) / startScriptSize(yardstick);
