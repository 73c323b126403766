/** What stays in the script's heap when every screen is opened and closed again and again. */
import { availableParallelism } from 'node:os';
import { goHome, take } from '../screens/steps.mjs';
import { pageOpener, startOf, textsOf } from '../screens/visit.mjs';
import { walks } from '../screens/walks.mjs';

const ROUNDS = 20;
const WALKS_PER_PAGE = 6;

/**
 * Left out: the machine code that the browser makes of functions which run often, since it grows with
 * use and a phone's engine makes none, and what the browser holds outside the script's heap.
 */
const NOT_THE_SCRIPTS = ['code', 'native'];

function sizeOf({ snapshot: { meta }, nodes }) {
  const {
    node_fields: fields,
    node_types: [types],
  } = meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let sum = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (!NOT_THE_SCRIPTS.includes(types[nodes[node + type]])) sum += nodes[node + size];
  }
  return sum;
}

async function heapOf(page) {
  // The simulated phone keeps a record of all that happened, which a phone does not.
  await page.evaluate(() => {
    const { calls, facilities } = globalThis.phone;
    for (const record of [calls, facilities.shown.analytics.events]) record.length = 0;
  });
  const session = await page.context().newCDPSession(page);
  const chunks = [];
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk));
  await session.send('HeapProfiler.takeHeapSnapshot');
  await session.detach();
  return sizeOf(JSON.parse(chunks.join('')));
}

async function growthOf(page, route) {
  const visit = { texts: await textsOf('en'), look() {} };
  let first;
  for (let round = 1; round <= ROUNDS; round += 1) {
    for (const { name, steps } of route) {
      await take([steps, goHome], page, visit).catch((cause) => {
        throw new Error(`The walk "${name}" failed in round ${round}`, { cause });
      });
    }
    first ??= await heapOf(page);
  }
  const last = await heapOf(page);
  await page.context().close();
  return last / first;
}

/** Models differ in their screens, so the walks are shared out among pages; the worst one counts. */
export async function heapRatio({ browser, app }) {
  const open = pageOpener(browser, app, { viewport: { width: 390, height: 800 } });
  const repeatable = walks.filter(({ comesHome }) => comesHome);
  const waiting = Object.values(Object.groupBy(repeatable, startOf));
  let worst = 0;
  const walker = async () => {
    while (waiting.length > 0) {
      const route = waiting[0].splice(0, WALKS_PER_PAGE);
      if (waiting[0].length === 0) waiting.shift();
      const growth = await growthOf(await open(route[0]), route);
      worst = Math.max(worst, growth);
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, walker));
  return worst;
}
