/** @jest-environment ./simulator/suites/monkey/environment.js */
/**
 * Quick people are served, and double taps do one thing. These are the most telling sequences of touches;
 * `QUICK_TAPS=all npx jest quickTaps` plays them all, in a minute.
 */
import { clock } from '../../testing/phone';
import { beRelease, runAnimations } from '../monkey/kit';
import { newProcess } from '../monkey/newProcess';
import { differences } from '../monkey/world';
import { accidents, meant, type Sequence } from './sequences';

type Hands = typeof import('./Hand');

jest.setTimeout(600_000);
beRelease();
runAnimations();

const START = clock.now();
let playedMs = 0;
performance.now = () => playedMs + clock.now() - START;

async function inNewLife<Result>(play: (hands: Hands) => Promise<Result>): Promise<Result> {
  const load = newProcess();
  load<typeof import('../../testing/phone')>(require.resolve('../../testing/phone')).startPhone();
  try {
    return await play(load<Hands>(require.resolve('./Hand')));
  } finally {
    playedMs = performance.now();
    clock.reset();
    jest.clearAllMocks();
  }
}

/** What comes out otherwise than at leisure, for each gap between two touches. A new screen takes `drawMs`. */
async function play(sequence: Sequence, gaps: readonly number[], drawMs = 0): Promise<string[]> {
  const { spots, world } = await inNewLife(({ study }) => study(sequence));
  const told: string[] = [];
  for (const gap of gaps) {
    const now = await inNewLife(({ hurry }) => hurry(sequence, spots, gap, drawMs));
    const [change] = differences(world, now);
    if (change) told.push(`${gap} ms: ${change}`);
  }
  return told;
}

const chosen = (sequences: readonly Sequence[]) =>
  process.env.QUICK_TAPS ? sequences : sequences.slice(0, 4);

test.each(chosen(meant))('meant: $name', async (sequence) => {
  expect(await play(sequence, [300])).toEqual([]);
});

test.each(chosen(accidents))('an accident: $name', async (sequence) => {
  expect(await play(sequence, [80, 160, 250])).toEqual([]);
  expect(await play(sequence, [120, 250], 200)).toEqual([]);
});
