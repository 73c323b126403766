/** Measures the app: `npm run bench`, or only some figures: `npm run bench -- redrawn`. It fails when a figure misses its goal. */
import { join } from 'node:path';
import { openBrowser } from '../browser/browser.mjs';
import { serve } from '../browser/serve.mjs';
import { root, run } from '../build.mjs';
import { figures } from './figures.mjs';

const folder = (name) => join(root, 'dist', 'bench', name);
const exportTo = (project, name) =>
  run('expo', ['export', '--platform', 'web', '--output-dir', folder(name)], {
    cwd: join(root, project),
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' },
  });

console.log('Building the app and its yardstick …');
await exportTo('.', 'app');
await exportTo('tools/bench/yardstick', 'yardstick');
const app = { folder: folder('app'), ...(await serve(folder('app'))) };
const yardstick = { folder: folder('yardstick'), ...(await serve(folder('yardstick'))) };
const browser = await openBrowser();

let missed = 0;
for (const { name, goal, measure } of figures.filter(({ name }) =>
  name.includes(process.argv[2] ?? ''),
)) {
  const ratio = await measure({ browser, app, yardstick });
  const holds = ratio <= goal;
  if (!holds) missed += 1;
  console.log(`${holds ? '✓' : '✗'} ${name}: ${ratio.toFixed(2)} (goal: at most ${goal})`);
}

await browser.close();
process.exit(missed > 0 ? 1 : 0);
