/** The checks of `npm run screens` find what they are there for, and nothing on a sound page. */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { controlFaults, locate, reachFaults, textFaults } from '../screens/inPage.mjs';
import { tabFaults } from '../screens/keyboard.mjs';
import { allStops } from '../screens/routes.mts';
import { stopsOf } from '../screens/steps.mjs';
import { walks } from '../screens/walks.mjs';
import { openBrowser } from './browser.mjs';

/**
 * One page serves the whole file, as each test replaces its content. The tests therefore depend on
 * running one after another.
 */
const browser = await openBrowser();
after(() => browser.close());
const page = await browser.newPage();

const text = (style, words = 'Noise Cancelling') => `<div dir style="${style}">${words}</div>`;
/**
 * A square of the given side. With 48 pixels it passes the check of sizes, so a test that wants
 * another fault gets that one alone.
 */
const control = (attributes, content = 'Save', size = 48) =>
  `<div ${attributes} style="width:${size}px;height:${size}px">${content}</div>`;
const BUTTON = 'role="button" tabindex="0"';
const NARROW = 'width:60px;overflow:hidden;white-space:nowrap';

/**
 * Each entry has a name, the content, and the kinds of fault expected. The sound ones matter as
 * much as the rest: a covered screen, or a 20 pixel button whose content measures 48 and has the
 * name, must give nothing.
 */
const PAGES = [
  ['a sound page', text('') + control(BUTTON), []],
  ['a list that scrolls', text('height:8px;overflow:hidden auto'), []],
  ['a covered screen', `<div aria-hidden="true">${text(NARROW) + control(BUTTON, '')}</div>`, []],
  ['a touch area', control(BUTTON, control('aria-label="Close"', ''), 20), []],
  ['an ellipsis', text(`${NARROW};text-overflow:ellipsis`), ['cut off']],
  ['a low box', text('height:8px;overflow:hidden'), ['cut off']],
  ['a long word', text('width:50px;overflow-wrap:anywhere'), ['broken word']],
  ['two texts in one place', text('') + text('margin-top:-16px'), ['overlap']],
  ['a token', text('', 'Connected with [xxx].'), ['raw text']],
  ['a bare view', control('tabindex="0"'), ['no role']],
  ['a sign alone', control(BUTTON, ''), ['no name']],
  ['a silent switch', control('role="switch" tabindex="0"'), ['no state']],
  ['a button for fingers only', control('role="button"'), ['no keyboard']],
  ['a small button', control(BUTTON, 'OK', 44), ['small target']],
];

for (const [name, content, kinds] of PAGES) {
  test(`${name}: ${kinds.join() || 'no fault'}`, async () => {
    await page.setContent(`<div class="app" style="font:16px sans-serif">${content}</div>`);
    // These functions run inside the page, where nothing of this module exists. The faults of
    // texts come first, then those of controls.
    const faults = [...(await page.evaluate(textFaults)), ...(await page.evaluate(controlFaults))];
    // The whole list is compared, so a second fault or one found twice fails the test too.
    assert.deepEqual(
      faults.map(({ kind }) => kind),
      kinds,
    );
  });
}

const button = control(BUTTON);
const dialog = `<div aria-modal="true">${button}</div>`;

/**
 * These faults show only when something is tried: what lies at a place, or where the Tab key goes.
 */
const TRIALS = [
  ['two buttons', button + button, []],
  ['a dialog over a screen out of reach', `<div inert>${button}</div>${dialog}`, []],
  ['a dialog that lets the keyboard out', button + dialog, ['Tab goes behind']],
  ['a button that the key passes', button + control('role="button"'), ['Tab misses']],
  ['a text over a button', button + text('position:relative;margin-top:-8px'), ['crowded target']],
];

for (const [name, content, kinds] of TRIALS) {
  test(`tried out, ${name}: ${kinds.join() || 'no fault'}`, async () => {
    await page.setContent(`<div class="app" style="font:16px sans-serif">${content}</div>`);
    // The first check runs within the page; the second needs the page from outside, to press keys.
    const faults = [...(await page.evaluate(reachFaults)), ...(await tabFaults(page))];
    assert.deepEqual(
      faults.map(({ kind }) => kind),
      kinds,
    );
  });
}

test('a walk finds a control in a list that lies in another one, both below their folds', async () => {
  // The paragraph is 300 pixels high in a window of 200, so what follows it starts out of sight.
  // Nested, this hides the inner list as well as the button within it.
  const list = (content) =>
    `<div style="height:200px;overflow:hidden auto"><p style="height:300px"></p>${content}</div>`;
  await page.setContent(`<div class="phone">${list(list(control(BUTTON)))}</div>`);
  const wanted = { words: 'Save', toTap: true };
  // The first call answers false and the second finds the button, so whoever walks has to ask
  // again after a false.
  assert.equal(await page.evaluate(locate, wanted), false);
  assert.ok(await page.evaluate(locate, wanted));
});

test('the walks come by every stop of every route, and by no other', () => {
  const walked = walks.flatMap(({ steps }) => stopsOf(steps));
  // Only membership counts: a stop that several walks pass is no fault.
  const without = (stops, others) => stops.filter((stop) => !others.includes(stop));
  // Compared in both directions, so that a new route without a walk fails, and so does a walk to a
  // stop that no route has.
  assert.deepEqual(
    { left: without(allStops, walked), unknown: without(walked, allStops) },
    {
      left: [],
      unknown: [],
    },
  );
});
