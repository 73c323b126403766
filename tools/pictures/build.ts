import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { isMainThread, Worker, workerData } from 'node:worker_threads';
import { drawings } from './drawings.ts';
import { appIcons } from './families/brand.ts';
import { animations } from './families/playing.ts';
import { densitiesOf, drawnKeys, fileName, kindOf } from './keys.ts';
import { openRasteriser, type Rasteriser } from './raster.ts';
import { sampleEarsSource } from './sampleEars.ts';
import { tableSource } from './table.ts';

const root = new URL('../../', import.meta.url);
const folder = new URL('assets/pictures/', root);

async function make(key: string, rasterise: Rasteriser) {
  const animation = animations[key];
  if (animation) return writeFileSync(new URL(`${fileName(key)}.gif`, folder), animation());
  const draw = drawings[key];
  if (!draw) throw new Error(`No drawing for ${key}`);
  const { svg, width, height } = draw();
  const kind = kindOf(key);
  const densities = densitiesOf(key);
  for (const density of densities) {
    const mark = densities.length > 1 && density > 1 ? `@${density}x` : '';
    const file = await rasterise(svg, {
      width: Math.round(width * density),
      height: Math.round(height * density),
      type: kind === 'png' ? 'image/png' : 'image/webp',
      quality: 0.76,
    });
    writeFileSync(new URL(`${fileName(key)}${mark}.${kind}`, folder), file);
  }
}

async function makeIcons(rasterise: Rasteriser) {
  for (const [name, draw] of Object.entries(appIcons)) {
    const { svg, width, height } = draw();
    const file = await rasterise(svg, { width, height, type: 'image/png' });
    writeFileSync(new URL(`assets/${name}.png`, root), file);
  }
}

/** A model's colours stay together, because its solid is then built only once. */
function shares(keys: readonly string[], count: number): string[][] {
  const models = Map.groupBy(keys, (key) => key.replace(/_-?\d$/, ''));
  const result = Array.from({ length: count }, (): string[] => []);
  for (const [i, group] of [...models.values()].entries()) result[i % count]?.push(...group);
  return result.filter((share) => share.length > 0);
}

async function makeShare(keys: readonly string[]) {
  const rasterise = await openRasteriser();
  // The next picture is computed while the browser paints the last one.
  const painting: Promise<void>[] = [];
  for (const key of keys) {
    painting.push(make(key, rasterise));
    if (painting.length > 2) await painting.shift();
  }
  await Promise.all(painting);
  await rasterise.close();
}

async function makeAll(words: readonly string[]) {
  const wanted = (key: string) => words.length === 0 || words.some((word) => key.includes(word));
  mkdirSync(folder, { recursive: true });
  const threads = Math.min(4, availableParallelism());
  const workers = shares(drawnKeys.filter(wanted), threads).map(
    (share) =>
      new Promise<void>((done, failed) => {
        new Worker(new URL(import.meta.url), { workerData: share })
          .on('error', failed)
          .on('exit', () => done());
      }),
  );
  await Promise.all(workers);
  if (wanted('icon')) {
    const rasterise = await openRasteriser();
    await makeIcons(rasterise);
    await rasterise.close();
  }
  if (wanted('sample_ears')) {
    const file = new URL('src/Screens/Developer/Rudi360ra/sampleEars.generated.ts', root);
    writeFileSync(file, await sampleEarsSource());
  }
  writeFileSync(new URL('src/Utils/LocalImages.generated.ts', root), tableSource());
}

/** `build.ts ORB6 cycle_` makes only the pictures whose keys contain one of the words. */
await (isMainThread ? makeAll(process.argv.slice(2)) : makeShare(workerData as string[]));
