/** What stays in the script's heap when every screen is opened and closed again and again. */
import { availableParallelism } from 'node:os';
import { openBrowser } from '../browser/browser.mjs';
import { goHome, take } from '../screens/steps.mjs';
import { pageOpener, startOf, textsOf } from '../screens/visit.mjs';
import { walks } from '../screens/walks.mjs';

const ROUNDS = 20;
const WALKS_PER_PAGE = 6;
const LIMIT_S = 180;

/**
 * The script runs as on a phone: interpreted, and each function has all that it needs from its first
 * call on and keeps it. A browser would go on compiling what runs often, which looks like a leak, and
 * drop the code that rests, which could hide one.
 */
const AS_ON_A_PHONE = '--js-flags=--jitless --no-lazy-feedback-allocation --no-flush-bytecode';

/** Only searches have a limit of their own: a script, a click or a question to a stuck page has none. */
async function inTime(what, work) {
  let timer;
  const limit = new Promise((_, reject) => {
    timer = setTimeout(reject, LIMIT_S * 1000, new Error(`No end after ${LIMIT_S} s`));
  });
  try {
    return await Promise.race([work, limit]);
  } catch (cause) {
    throw new Error(`${what} failed`, { cause });
  } finally {
    clearTimeout(timer);
  }
}

/** In bytes: all that is alive in it. */
async function heapOf(page) {
  // The simulated phone keeps a record of all that happened, which a phone does not.
  await page.evaluate(() => {
    const { calls, facilities } = globalThis.phone;
    for (const record of [calls, facilities.shown.analytics.events]) record.length = 0;
  });
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

async function growthOf(open, route) {
  const title = `the page of "${route[0].name}"`;
  const page = await inTime(`Opening ${title}`, open(route[0]));
  const measure = () => inTime(`Measuring ${title}`, heapOf(page));
  const visit = { texts: await textsOf('en'), look() {} };
  let first;
  for (let round = 1; round <= ROUNDS; round += 1) {
    for (const { name, steps } of route) {
      await inTime(`Round ${round} of the walk "${name}"`, take([steps, goHome], page, visit));
    }
    first ??= await measure();
  }
  const last = await measure();
  await inTime(`Closing ${title}`, page.context().close());
  return last / first;
}

/** Models differ in their screens, so the walks are shared out among pages; the worst one counts. */
export async function heapRatio({ app }) {
  // Pages in one process would share one heap.
  const browser = await openBrowser({ sideBySide: true, flags: [AS_ON_A_PHONE] });
  const open = pageOpener(browser, app, { viewport: { width: 390, height: 800 } });
  const repeatable = walks.filter(({ comesHome }) => comesHome);
  const waiting = Object.values(Object.groupBy(repeatable, startOf));
  let worst = 0;
  const walker = async () => {
    while (waiting.length > 0) {
      const route = waiting[0].splice(0, WALKS_PER_PAGE);
      if (waiting[0].length === 0) waiting.shift();
      const growth = await growthOf(open, route);
      worst = Math.max(worst, growth);
    }
  };
  try {
    await Promise.all(Array.from({ length: availableParallelism() }, walker));
  } finally {
    await browser.close();
  }
  return worst;
}
