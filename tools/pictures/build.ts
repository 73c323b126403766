import { mkdirSync, writeFileSync } from 'node:fs';
import type { Drawing } from './drawing.ts';
import { drawings } from './drawings.ts';
import { drawnKeys, fileName } from './keys.ts';
import { openRasteriser, type Rasteriser } from './raster.ts';
import { tableSource } from './table.ts';

const root = new URL('../../', import.meta.url);
const folder = new URL('assets/pictures/', root);
/** `build.ts ORB6 cycle_` makes only the pictures whose keys contain one of the words. */
const words = process.argv.slice(2);

const drawing = (key: string): Drawing => {
  const found = drawings[key];
  if (!found) throw new Error(`No drawing for ${key}`);
  return found;
};

async function make(key: string, rasterise: Rasteriser) {
  const { svg, width, height, format = 'webp' } = drawing(key);
  const densities = format === 'png' ? [1, 2, 3] : [3];
  for (const density of densities) {
    const mark = format === 'png' && density > 1 ? `@${density}x` : '';
    const file = await rasterise(svg, {
      width: width * density,
      height: height * density,
      type: format === 'png' ? 'image/png' : 'image/webp',
      quality: 0.86,
    });
    writeFileSync(new URL(`${fileName(key)}${mark}.${format}`, folder), file);
  }
}

mkdirSync(folder, { recursive: true });
const waiting = drawnKeys.filter(
  (key) => words.length === 0 || words.some((word) => key.includes(word)),
);
const rasterise = await openRasteriser();
const worker = async () => {
  for (let key = waiting.shift(); key !== undefined; key = waiting.shift()) {
    await make(key, rasterise);
  }
};
await Promise.all([worker(), worker(), worker(), worker()]);
await rasterise.close();
writeFileSync(
  new URL('src/Content/LocalImages.generated.ts', root),
  tableSource((key) => drawing(key).format ?? 'webp'),
);
