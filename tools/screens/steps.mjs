/** What a walk is made of. A step is a function of the page and the visit: `{ texts, look }`. */
import { locate, pushRoute, scrollToEnd, settle } from './inPage.mjs';

const arriving = new WeakMap();

/** From now on the page is not at rest while a script or a picture is on its way. */
export function watchRequests(page) {
  const requests = new Set();
  arriving.set(page, requests);
  page.on('request', (request) => request.url().startsWith('http') && requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));
}

export async function atRest(page) {
  for (let left = 30; left > 0; left--) {
    const wasArriving = arriving.get(page)?.size;
    await page.evaluate(settle);
    if (!wasArriving && !arriving.get(page)?.size) return;
  }
}

const withId = (name) => `[data-testid="jp.co.norvek.quellin:id/${name}"]`;

/** A text that is no message id stands for itself. */
const wordsOf = (message, { texts }) => texts[message] ?? message;

const waitFor = (page, wanted, timeout) =>
  page.waitForFunction(locate, wanted, { polling: 50, timeout }).catch(() => {
    throw new Error(`Not there: ${wanted.words ?? wanted.selector}`);
  });

async function tap(page, wanted) {
  const target = { ...wanted, toTap: true };
  let point = await page.evaluate(locate, target);
  if (!point) {
    // What has only just come may still move.
    await waitFor(page, target);
    await atRest(page);
    point = await (await waitFor(page, target)).jsonValue();
  }
  await page.mouse.click(point.x, point.y);
  await atRest(page);
}

/** Taps the control with this test id. */
export const id = (name) => (page) => tap(page, { selector: withId(name) });

/** Taps the control that shows this message, or that screen readers call so. */
export const text = (message) => (page, visit) => tap(page, { words: wordsOf(message, visit) });

/** Taps a control by its role and its place among those of that role; -1 is the last one. */
export const nth = (role, place) => (page) => tap(page, { selector: `[role="${role}"]`, place });

/** Taps the switch that screen readers call so. */
export const toggle = (name) => (page) =>
  tap(page, { selector: `[role="switch"][aria-label="${name}"]` });

export const back = id('Back');

const either = (name, visit) => ({ words: wordsOf(name, visit), selector: withId(name) });

/** Waits for a message or a test id. */
export const until = (name) => async (page, visit) => {
  await waitFor(page, either(name, visit), 40_000);
  await atRest(page);
};

/** Waits until the control with this message takes taps. */
export const untilEnabled = (message) => async (page, visit) => {
  await waitFor(page, { words: wordsOf(message, visit), isEnabled: true }, 40_000);
  await atRest(page);
};

/** Takes these steps only while that message or test id shows, as with a hint that comes once. */
export const ifShown = (name, ...steps) =>
  Object.assign(
    async (page, visit) => {
      if (await page.evaluate(locate, either(name, visit))) await take(steps, page, visit);
    },
    { steps },
  );

/** Waits for one of several test ids. */
export const untilAny =
  (...names) =>
  (page) =>
    waitFor(page, { selector: names.map(withId).join() }, 40_000);

export const untilPicture = (page) => page.waitForSelector('.app img', { state: 'attached' });

export const enter = (words) => async (page) => {
  await tap(page, { selector: 'input' });
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.insertText(words);
  await page.keyboard.press('Enter');
  await atRest(page);
};

export const press = (key) => (page) => page.keyboard.press(key);

/** A short drag from the middle of the screen. */
export async function nudge(page) {
  const { width, height } = page.viewportSize();
  await page.mouse.move(width / 2, height / 2);
  await page.mouse.down();
  await page.mouse.move(width / 2 - 10, height / 2 - 20, { steps: 2 });
  await page.mouse.up();
  await atRest(page);
}

/** For a screen to which no control leads. */
export const route = (name) => async (page) => {
  await page.evaluate(pushRoute, name);
  await atRest(page);
};

export const scrollDown = (page) => page.evaluate(scrollToEnd);

/** Runs in the page, with the simulated phone and the device that is linked to it. */
export const world = (act) => async (page) => {
  await page.evaluate(`void (${act})(phone, phone.linkedDevices()[0])`);
  await atRest(page);
};

/** The same, and then the app starts anew. */
export const restart = (act) => async (page) => {
  await world(act)(page);
  await Promise.all([
    page.waitForEvent('load', { timeout: 40_000 }),
    page.evaluate('phone.restart()'),
  ]);
};

/** As if done at the device itself. */
export const change = (patch) => world(`(_, device) => device.change(${JSON.stringify(patch)})`);

/** A stop of the walk. */
export const look = (stop) => Object.assign((_page, visit) => visit.look(stop), { stop });

/** The names of all stops among these steps. */
export const stopsOf = (steps) =>
  steps
    .flat(Number.POSITIVE_INFINITY)
    .flatMap((step) => step.stop ?? (step.steps ? stopsOf(step.steps) : []));

/** Steps may come in lists of their own. */
export async function take(steps, page, visit) {
  for (const step of steps.flat(Number.POSITIVE_INFINITY)) await step(page, visit);
}

/** Back to the home, from wherever a walk has ended without an open question. */
export async function goHome(page) {
  const waysOut = { selector: ['Back', 'Close'].map(withId).join(), place: 0 };
  for (let left = 8; left > 0; left--) {
    if (await page.evaluate(locate, { selector: withId('DeviceHomeInfo') })) return;
    await tap(page, waysOut);
  }
  throw new Error('The way back does not lead home');
}
