import { faultRun } from './faultRuns';

/** More on request: FAULT_RUNS=5000 npx jest faultRuns; with FAULT_SEED, from that seed on. */
const RUNS = Number(process.env.FAULT_RUNS ?? 500);
const FIRST = Number(process.env.FAULT_SEED ?? 1);
const BATCH = 50;

const batches = Array.from(
  { length: Math.ceil(RUNS / BATCH) },
  (_, batch) => FIRST + batch * BATCH,
);

/** The same troubles for each kind of phone. */
export function testFaultRuns(): void {
  test.each(batches)('seeds from %i on', async (first) => {
    for (let seed = first; seed < Math.min(first + BATCH, FIRST + RUNS); seed += 1) {
      const { problems, story } = await faultRun(seed);
      if (problems.length > 0) throw new Error([`Seed ${seed}`, ...problems, ...story].join('\n'));
    }
  });
}
