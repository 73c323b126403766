/** Plays one seed in processes of its own, and collects whatever goes wrong in it. */
import { format } from 'node:util';
import { copy } from '../../devices/DeviceRecord';
import type { Disk } from '../../phone/fileSystem';
import type { PhoneState } from '../../phone/PhoneState';
import type { PhoneOptions, SimulatedPhone } from '../../phone/SimulatedPhone';
import { memoryStorage } from '../../phone/storage';
import { clock } from '../../testing/phone';
import { beRelease, runAnimations } from './kit';
import { newProcess } from './newProcess';
import { outside } from './outside';
import type { Run } from './Run';

type Log = typeof import('../../../src/Utils/log');

beRelease();
runAnimations();

// React takes its time from here, and would divide its work by the speed of the machine.
const START = clock.now();
let playedMs = 0;
performance.now = () => playedMs + clock.now() - START;

const isMistake = (error: unknown) =>
  [TypeError, RangeError, ReferenceError].some((kind) => error instanceof kind) &&
  !String(error).includes('Network request failed');

/** The app goes on after what it only writes to its log. A mistake in the code is one all the same. */
function readLog(log: Log, run: Run): void {
  const tell = (...line: unknown[]) => process.env.APP_LOG && run.tell(`    ${format(...line)}`);
  const check = (error: unknown) => {
    if (isMistake(error)) run.noting('Swallowed')(error);
    else tell(String(error));
  };
  Object.assign(log, {
    logDebug: tell,
    logDebugYellowBox: tell,
    logDebugError: check,
    logError: check,
  });
}

function osVersionOf(seed: number, os: PhoneState['os']): number {
  if (os === 'ios') return 17.4;
  // Up to this one, Android scans only with the location switched on.
  return seed % 8 === 0 ? 30 : 34;
}

/** Of so many seeds in a row, two lose their process in the middle of things. */
const startsAgain = (seed: number): Run['startsAgain'] =>
  seed % 7 === 1 ? 'by the user' : seed % 7 === 3 ? 'unseen' : undefined;

type Files = Map<string, Uint8Array>;

const diskOf = (files: Files): Disk => ({
  load: async () => [...files],
  save: (uri, bytes) => void (bytes ? files.set(uri, bytes) : files.delete(uri)),
});

/** What outlives a process, apart from all that it still does while it is taken down. */
function keep({ state, storage, pace }: SimulatedPhone, files: Files) {
  const texts = storage.keys().map((key) => [key, storage.get(key) ?? '']);
  return {
    state: copy(state),
    storage: memoryStorage(Object.fromEntries(texts)),
    pace,
    files: new Map(files),
  };
}

interface Start extends Omit<PhoneOptions, 'clock' | 'disk'> {
  files?: Files;
}

/** One process of the app, from its start to its end. */
async function playProcess(
  plot: 'monkey' | 'next' | 'plain',
  seed: number,
  { files = new Map(), ...start }: Start,
  leavesOut?: number,
) {
  const load = newProcess();
  const { startPhone } = load<typeof import('../../testing/phone')>(
    require.resolve('../../testing/phone'),
  );
  const phone = startPhone({ seed, disk: diskOf(files), ...start });
  const counter = load<typeof import('./holdings')>(require.resolve('./holdings')).countHoldings();
  const run = new (load<typeof import('./Run')>(require.resolve('./Run')).Run)(seed, leavesOut);
  if (plot === 'monkey') run.startsAgain = startsAgain(seed);
  readLog(load(require.resolve('../../../src/Utils/log')), run);
  const { live, allRoutes } = load<typeof import('./monkeyRun')>(require.resolve('./monkeyRun'));

  const { error, warn } = console;
  const onWarning = (...line: unknown[]) => run.noting('Warning')(format(...line));
  Object.assign(console, { error: onWarning, warn: onWarning });
  const stopListening = outside.onUnhandledRejection(run.noting('Unhandled'));
  const atEnd = () => ({ holdings: counter.now(), kept: keep(phone, files) });
  const end = await live(plot, run, atEnd).catch(run.noting('Failed'));
  stopListening();
  Object.assign(console, { error, warn });
  counter.stop();
  clock.reset(clock.now());
  return { run, end, allRoutes: allRoutes() };
}

export async function playSeed(
  seed: number,
  os: PhoneState['os'],
  plot: 'monkey' | 'plain',
  leavesOut?: number,
) {
  const certified360ra = os === 'android' && seed % 5 === 0;
  const state = { os, osVersion: osVersionOf(seed, os), certified360ra };
  const { run, end, allRoutes } = await playProcess(plot, seed, { state }, leavesOut);
  const { problems, story, routes, blindTaps } = run;
  const life = { seed, problems, story, routes, blindTaps, holdings: end?.holdings, allRoutes };
  if (run.startsAgain && !run.isOver && end) {
    const killed = run.startsAgain === 'unseen' && { killed: [] };
    const next = await playProcess('next', seed, { ...end.kept, ...killed });
    story.push(
      `==== The process has ended, and starts again ${run.startsAgain}`,
      ...next.run.story,
    );
    problems.push(...next.run.problems);
    life.holdings = next.end?.holdings;
  }
  playedMs = performance.now();
  clock.reset();
  // They remember each call with its arguments, and so every run.
  jest.clearAllMocks();
  return life;
}
