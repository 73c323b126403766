/**
 * `npm run screens`: walks to every screen, checks it, and puts its picture on a contact sheet.
 *
 *   npm run screens -- keys sound --width 320 --theme dark --language de,ja
 *
 * Words choose areas, or walks by the beginning of their name. `--page` names a folder with a page
 * that is built already, `--out` another folder for the sheets than dist/screens.
 */
import { mkdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { openBrowser } from '../browser/browser.mjs';
import { serve } from '../browser/serve.mjs';
import { build, root } from '../build.mjs';
import { controlFaults, routeInFront, textFaults } from './inPage.mjs';
import { writeSheets } from './sheets.mjs';
import { atRest, goHome, take } from './steps.mjs';
import { pageOpener, startOf, textsOf } from './visit.mjs';
import { walks } from './walks.mjs';

const option = (value) => ({ type: 'string', default: value });
const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    width: option('320,390'),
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
  .map((width) => ({ width, height: width < 360 ? 568 : 844 }));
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
  /^small target: (button Zoom|img )/,
  // The half-raised sheet of the easy equalizer shows the rest when it is drawn up.
  /^cut off: .*\[Easy, half/,
];

function note({ kind, what }, place) {
  const line = `${kind}: ${what.replace(/\s+/g, ' ')}`;
  if (ACCEPTED.some((pattern) => pattern.test(`${line} [${place}]`))) return false;
  found.set(line, (found.get(line) ?? new Set()).add(place));
  return true;
}

/** Checks and pictures of one stop, in every size and theme. */
async function inspect(page, name, language) {
  const session = await page.context().newCDPSession(page);
  const shots = [];
  routes.add(await page.evaluate(routeInFront));
  for (const theme of themes) {
    await page.evaluate((isDark) => globalThis.phone.setDark(isDark), theme === 'dark');
    for (const size of sizes) {
      await page.setViewportSize(size);
      await atRest(page);
      const faults = [
        ...(await page.evaluate(textFaults)),
        ...(await page.evaluate(controlFaults)),
      ];
      const isFaulty =
        faults.filter((fault) => note(fault, `${name} ${language} ${size.width}`)).length > 0;
      const { data } = await session.send('Page.captureScreenshot', {
        format: 'jpeg',
        quality: 85,
      });
      shots.push({ name, size, theme, isFaulty, picture: data });
      checked += 1;
    }
  }
  await session.detach();
  return shots;
}

/** Walks that begin alike, on one page for as long as they come home. */
async function walkAll(group, open, language, shotsOf) {
  const texts = await textsOf(language);
  let page;
  for (const walk of group) {
    const shots = shotsOf.get(walk);
    const fail = (kind, what) => note({ kind, what }, `${walk.name} ${language}`);
    const look = async (name) => shots.push(...(await inspect(page, name, language)));
    const onError = (error) => fail('thrown', error.message);
    let isHome = false;
    try {
      page ??= await open(walk);
      page.on('pageerror', onError);
      await take(walk.steps, page, { texts, look });
      if (walk.comesHome) await goHome(page);
      isHome = walk.comesHome;
    } catch (error) {
      fail('walk ends early', error.message.split('\n').slice(0, 3).join(' ').slice(0, 260));
      if (page) await look(`${walk.name}, where it ended`);
    }
    page?.off('pageerror', onError);
    if (isHome && walk !== group.at(-1)) continue;
    await page?.context().close();
    page = undefined;
  }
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

async function routesNotSeen() {
  const table = await readFile(join(root, 'src', 'Screens', 'screens.ts'), 'utf8');
  return [...table.matchAll(/^ {2}([A-Z]\w+): /gm)]
    .map(([, route]) => route)
    .filter((route) => !routes.has(route));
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
if (words.length === 0) console.log(`Routes not seen: ${(await routesNotSeen()).join(', ')}`);
console.log(
  `${chosen.length} walks, ${routes.size} routes, ${checked} views, ${found.size} faults`,
);
console.log(`Contact sheets: ${options.out}`);
process.exitCode = found.size > 0 ? 1 : 0;
