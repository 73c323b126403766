/*
 * Puts the finished picture files of each family on a page in a browser and saves a full-page
 * screenshot per family under `dist`. Families named on the command line limit the run; without
 * names it draws them all. The pictures are read from `assets/pictures`, so they must exist before
 * this runs.
 */
import { mkdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { densitiesOf, families, fileName, kindOf } from './keys.ts';
import { openBrowser } from './raster.ts';

// Every family on one sheet, on white and on both dark surfaces (black devices vanish first on the
// lighter one), each picture as large as the app shows it.
const root = new URL('../../', import.meta.url);
const folder = new URL('dist/picture-sheets/', root);
const names = process.argv.slice(2);

function cell(key: string) {
  const kind = kindOf(key);
  const file = readFileSync(new URL(`assets/pictures/${fileName(key)}.${kind}`, root), 'base64');
  // The density divides the file's pixels: at `3x`, a file 300 pixels wide shows 100 wide.
  const source = `data:image/${kind};base64,${file} ${densitiesOf(key)[0]}x`;
  return `<figure><img srcset="${source}"><figcaption>${key}</figcaption></figure>`;
}

/**
 * The same cells three times; the sibling selectors give the second and third copies their dark
 * backgrounds.
 */
const page = (cells: string) => `<style>
body { margin: 0; font: 9px sans-serif; color: #888 }
section { display: flex; flex-wrap: wrap; gap: 10px; padding: 10px; align-items: end }
section + section { background: #191a1a }
section + section + section { background: #303333 }
figure { margin: 0 }
img { display: block }
</style>${`<section>${cells}</section>`.repeat(3)}`;

mkdirSync(folder, { recursive: true });
const browser = await openBrowser();
/**
 * The width decides where rows wrap; `fullPage` lets the height grow beyond 800.
 */
const view = await browser.newPage({ viewport: { width: 1500, height: 800 } });
for (const [name, keys] of Object.entries(families)) {
  if (names.length > 0 && !names.includes(name)) continue;
  await view.setContent(page(keys.map(cell).join('')));
  const file = new URL(`${name}.png`, folder);
  await view.screenshot({ path: fileURLToPath(file), fullPage: true });
  console.log(`dist/picture-sheets/${name}.png`);
}
await browser.close();
