import { faultRun } from './faultRuns';

/** More on request: FAULT_RUNS=5000 npx jest faultRuns; with FAULT_SEED, from that seed on. */
const RUNS = Number(process.env.FAULT_RUNS ?? 500);
const FIRST = Number(process.env.FAULT_SEED ?? 1);
const BATCH = 50;

const batches = Array.from(
  { length: Math.ceil(RUNS / BATCH) },
  (_, batch) => FIRST + batch * BATCH,
);

async function mustRecover(seed: number): Promise<void> {
  const { problems, story } = await faultRun(seed);
  if (problems.length > 0) throw new Error([`Seed ${seed}`, ...problems, ...story].join('\n'));
}

/** The same troubles for each kind of phone. `caught` are seeds that once found a fault there. */
export function testFaultRuns(caught: readonly number[]): void {
  test.each(caught)('seed %i', mustRecover);

  test.each(batches)('seeds from %i on', async (first) => {
    for (let seed = first; seed < Math.min(first + BATCH, FIRST + RUNS); seed += 1) {
      await mustRecover(seed);
    }
  });
}
