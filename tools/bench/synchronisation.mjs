/** Runs the synchronisations where simulated time passes: under the test runner. */
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from '../build.mjs';

/** The device with the longest pauses counts. */
export async function synchronisationRatio() {
  const folder = await mkdtemp(join(tmpdir(), 'norvek-'));
  const result = join(folder, 'ratios.json');
  await run('jest', ['--testMatch', '**/tools/bench/*.bench.ts'], {
    env: { ...process.env, BENCH_RESULT: result },
  });
  const ratios = JSON.parse(await readFile(result, 'utf8'));
  await rm(folder, { recursive: true });
  return Math.max(...Object.values(ratios));
}
