import { mkdirSync, writeFileSync } from 'node:fs';
import type { Drawing } from './drawing.ts';
import { drawings } from './drawings.ts';
import { densitiesOf, drawnKeys, fileName, kindOf } from './keys.ts';
import { openRasteriser, type Rasteriser } from './raster.ts';
import { tableSource } from './table.ts';

const root = new URL('../../', import.meta.url);
const folder = new URL('assets/pictures/', root);
/** `build.ts ORB6 cycle_` makes only the pictures whose keys contain one of the words. */
const words = process.argv.slice(2);

const drawing = (key: string): Drawing => {
  const draw = drawings[key];
  if (!draw) throw new Error(`No drawing for ${key}`);
  return draw();
};

async function make(key: string, rasterise: Rasteriser) {
  const { svg, width, height } = drawing(key);
  const kind = kindOf(key);
  for (const density of densitiesOf(key)) {
    const mark = densitiesOf(key).length > 1 && density > 1 ? `@${density}x` : '';
    const file = await rasterise(svg, {
      width: Math.round(width * density),
      height: Math.round(height * density),
      type: kind === 'png' ? 'image/png' : 'image/webp',
      quality: 0.82,
    });
    writeFileSync(new URL(`${fileName(key)}${mark}.${kind}`, folder), file);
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
writeFileSync(new URL('src/Content/LocalImages.generated.ts', root), tableSource());
