/**
 * `npm run screens`: walks to every screen, checks it, and puts its picture on a contact sheet.
 *
 *   npm run screens -- keys sound --width 320 --theme dark --language de,ja
 *
 * Words choose areas, or walks by the beginning of their name. `--page` names a folder with a page
 * that is built already, `--out` another folder for the sheets than dist/screens. `--height` gives the
 * windows another height than that of a phone, such as 420 for half of a split screen.
 */
import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { openBrowser } from '../browser/browser.mjs';
import { serve } from '../browser/serve.mjs';
import { build, root } from '../build.mjs';
import { controlFaults, reachFaults, routeInFront, textFaults } from './inPage.mjs';
import { tabFaults } from './keyboard.mjs';
import { allRoutes, routeAt } from './routes.mts';
import { writeSheets } from './sheets.mjs';
import { atRest, goHome, take } from './steps.mjs';
import { pageOpener, startOf, textsOf } from './visit.mjs';
import { walks } from './walks.mjs';

const option = (value) => ({ type: 'string', default: value });
const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    width: option('320,390'),
    height: option(''),
    theme: option('light,dark'),
    language: option('en,de,ru,ja'),
    page: option(''),
    out: option(join(root, 'dist', 'screens')),
    jobs: option('2'),
  },
});
const sizes = options.width
  .split(',')
  .map(Number)
  .map((width) => ({ width, height: Number(options.height) || (width < 360 ? 568 : 844) }));
const themes = options.theme.split(',');

const isChosen = ({ area, name }) =>
  words.length === 0 || words.some((word) => word === area || name.startsWith(word));
const chosen = walks.filter(isChosen);

const routes = new Set();
/** Where each fault was seen. */
const found = new Map();
let checked = 0;

/** What is meant to be as it is. */
const ACCEPTED = [
  // The simulated phone draws the map.
  /^(small|crowded) target: (button Zoom|img )/,
  // The system's own plain button, which only developers see.
  /^(small|crowded) target: button GFPS/,
  // A tap beside a band's knob moves it by a step.
  /^crowded target: slider .*\[(Graphic|Bank editor)/,
  // The editors' row with the save button is 40 high, the head of a folding section 32.
  /^crowded target: .* 48×4[34] \[(Graphic|Parametric)/,
  /^crowded target: .*\[(Library|Library with a setting|Developer mode) \w+ /,
  // On the smallest phone, six step buttons share one row.
  /^crowded target: button .* [−＋] 4[5-8]×4[4-8] \[Parametric, editing \w+ 320/,
  // The handles of a curve stand where their bands are.
  /^crowded target: radio .*\[Parametric/,
  // The half-raised sheet of the easy equalizer shows the rest when it is drawn up.
  /^cut off: .*\[Easy, half/,
];

function note({ kind, what }, place) {
  const line = `${kind}: ${what.replace(/\s+/g, ' ')}`;
  if (ACCEPTED.some((pattern) => pattern.test(`${line} [${place}]`))) return false;
  found.set(line, (found.get(line) ?? new Set()).add(place));
  return true;
}

/** On a busy machine a walk can stop at another screen than it should. */
async function mustBeAt(stop, page) {
  const route = await page.evaluate(routeInFront);
  if (route !== routeAt(stop)) throw new Error(`${stop} shows ${route}, not ${routeAt(stop)}`);
}

/** Checks and pictures of one stop, in every size and theme. */
async function inspect(page, name, language) {
  const session = await page.context().newCDPSession(page);
  const shots = [];
  routes.add(await page.evaluate(routeInFront));
  for (const [turn, theme] of themes.entries()) {
    await page.evaluate((isDark) => globalThis.phone.setDark(isDark), theme === 'dark');
    // There and back again, so that the walk goes on in the first size.
    const inTurn = turn % 2 ? sizes.toReversed() : sizes;
    for (const size of inTurn) {
      await page.setViewportSize(size);
      await atRest(page);
      const faults = [
        ...(await page.evaluate(textFaults)),
        ...(await page.evaluate(controlFaults)),
        ...(await page.evaluate(reachFaults)),
      ];
      const { data } = await session.send('Page.captureScreenshot', {
        format: 'jpeg',
        quality: 85,
      });
      // After the last picture, since the key scrolls what it passes.
      if (theme === themes.at(-1) && size === inTurn.at(-1))
        faults.push(...(await tabFaults(page)));
      const isFaulty =
        faults.filter((fault) => note(fault, `${name} ${language} ${size.width}`)).length > 0;
      shots.push({ name, size, theme, isFaulty, picture: data });
    }
  }
  await session.detach();
  return shots;
}

/**
 * Walks that begin alike, on one page for as long as they come home. On a busy machine the app's clock
 * can run away from a walk, so one that ends early is taken once more, on a page of its own.
 */
async function walkAll(group, open, language, shotsOf) {
  const texts = await textsOf(language);
  let page;
  const leave = async () => {
    await page?.context().close();
    page = undefined;
  };

  /** Answers why it has ended early, if it has. */
  async function walkOnce(walk, place) {
    const shots = [];
    shotsOf.set(walk, shots);
    const look = async (name) => {
      await mustBeAt(name, page);
      shots.push(...(await inspect(page, name, language)));
      await mustBeAt(name, page);
    };
    const onError = ({ message }) => note({ kind: 'thrown', what: message }, place);
    try {
      page ??= await open(walk);
      page.on('pageerror', onError);
      await take(walk.steps, page, { texts, look });
      if (walk.comesHome) await goHome(page);
      page.off('pageerror', onError);
      if (!walk.comesHome) await leave();
    } catch (error) {
      if (page) shots.push(...(await inspect(page, `${walk.name}, where it ended`, language)));
      await leave();
      return error.message.split('\n').slice(0, 3).join(' ').slice(0, 260);
    }
  }

  for (const walk of group) {
    const place = `${walk.name} ${language}`;
    const first = await walkOnce(walk, place);
    if (!first) continue;
    console.log(`Taken twice: ${place} (${first})`);
    const second = await walkOnce(walk, place);
    if (second) note({ kind: 'walk ends early', what: second }, place);
  }
  await leave();
}

async function walkIn(language, browser, site) {
  const open = pageOpener(browser, site, { language, viewport: sizes[0] });
  const shotsOf = new Map(chosen.map((walk) => [walk, []]));
  const groups = Map.groupBy(chosen, startOf).values();
  const job = async () => {
    for (const group of groups) await walkAll(group, open, language, shotsOf);
  };
  await Promise.all(Array.from({ length: Number(options.jobs) }, job));

  const all = [...shotsOf.values()].flat();
  checked += all.length;
  for (const size of sizes) {
    for (const theme of themes) {
      const shots = all.filter((shot) => shot.size === size && shot.theme === theme);
      await writeSheets(
        browser,
        shots,
        size,
        join(options.out, `${language}-${size.width}-${theme}`),
      );
    }
  }
}

const folder = options.page || join(root, 'dist', 'web');
if (!options.page) await build('web', folder);
await mkdir(options.out, { recursive: true });
const site = await serve(folder);
const browser = await openBrowser({ sideBySide: true });
try {
  for (const language of options.language.split(',')) await walkIn(language, browser, site);
} finally {
  await browser.close();
  site.close();
}

for (const [line, places] of [...found].sort()) {
  const more = places.size > 3 ? ` and ${places.size - 3} more` : '';
  console.log(`${line}  [${[...places].slice(0, 3).join(', ')}${more}]`);
}
if (words.length === 0) {
  const notSeen = allRoutes.filter((route) => !routes.has(route));
  console.log(`Routes not seen: ${notSeen.join(', ') || 'none'}`);
}
console.log(
  `${chosen.length} walks, ${routes.size} routes, ${checked} views, ${found.size} faults`,
);
console.log(`Contact sheets: ${options.out}`);
process.exitCode = found.size > 0 ? 1 : 0;
