/** Plays one seed in a process of its own, and collects whatever goes wrong in it. */
import { format } from 'node:util';
import type { PhoneState } from '../../phone/PhoneState';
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

export async function playSeed(
  seed: number,
  os: PhoneState['os'],
  plot: 'monkey' | 'plain',
  leavesOut?: number,
) {
  const load = newProcess();
  const { startPhone } = load<typeof import('../../testing/phone')>(
    require.resolve('../../testing/phone'),
  );
  const certified360ra = os === 'android' && seed % 5 === 0;
  startPhone({ seed, state: { os, osVersion: osVersionOf(seed, os), certified360ra } });
  const counter = load<typeof import('./holdings')>(require.resolve('./holdings')).countHoldings();
  const run = new (load<typeof import('./Run')>(require.resolve('./Run')).Run)(seed, leavesOut);
  readLog(load(require.resolve('../../../src/Utils/log')), run);
  const { live, allRoutes } = load<typeof import('./monkeyRun')>(require.resolve('./monkeyRun'));

  const { error, warn } = console;
  const onWarning = (...line: unknown[]) => run.noting('Warning')(format(...line));
  Object.assign(console, { error: onWarning, warn: onWarning });
  const stopListening = outside.onUnhandledRejection(run.noting('Unhandled'));
  const holdings = await live(plot, run, counter.now).catch(run.noting('Failed'));
  stopListening();
  Object.assign(console, { error, warn });

  counter.stop();
  playedMs = performance.now();
  clock.reset();
  // They remember each call with its arguments, and so every run.
  jest.clearAllMocks();
  const { problems, story, routes, blindTaps } = run;
  return { seed, problems, story, routes, blindTaps, holdings, allRoutes: allRoutes() };
}
