import { faultRun } from './faultRuns';

/** More on request: FAULT_RUNS=5000 npx jest faultRuns; with FAULT_SEED, from that seed on. */
const { FAULT_RUNS, FAULT_SEED } = process.env;
const FIRST = Number(FAULT_SEED ?? 1);
const BATCH = 50;

/** The same troubles for each kind of phone. `caught` are seeds that once found a fault there. */
export function testFaultRuns(caught: readonly number[], run = faultRun, usualRuns = 500): void {
  const runs = Number(FAULT_RUNS ?? usualRuns);
  const batches = Array.from({ length: Math.ceil(runs / BATCH) }, (_, at) => FIRST + at * BATCH);

  async function mustRecover(seed: number): Promise<void> {
    const { problems, story } = await run(seed);
    if (problems.length > 0) throw new Error([`Seed ${seed}`, ...problems, ...story].join('\n'));
  }

  for (const seed of caught) test(`seed ${seed}`, () => mustRecover(seed));

  test.each(batches)('seeds from %i on', async (first) => {
    for (let seed = first; seed < Math.min(first + BATCH, FIRST + runs); seed += 1) {
      await mustRecover(seed);
    }
  });
}
