/** One life of the app, from its start: a user who presses anything, on a phone where anything fails. */

import { testId } from '../../../src/Components/testId';
import { messages } from '../../../src/Localization/messages';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { screens } from '../../../src/Screens/screens';
import { getCurrentScreenName, navigationRef } from '../../../src/Utils/navigation';
import { allowBluetooth, pickLinkedDevice } from '../../testing/connection';
import { passSetUp } from '../../testing/passSetUp';
import { phone } from '../../testing/phone';
import { AppWindow } from './AppWindow';
import { compareCells, putAway, reachHome } from './endChecks';
import { FlashWatch } from './flashes';
import { type Move, offerNow } from './moves';
import { onDrawn, pass, type Run } from './Run';
import { restlessUser } from './restless';
import { setScene } from './setScene';
import { troubleMaker } from './troubles';
import { startRunningWheel } from './wheels';

export const allRoutes = () => Object.keys(screens);

/** Controls that a run takes where it meets them. Left to chance, few would get to the deeper screens. */
const AIMS: readonly string[][] = [
  [],
  [],
  [testId.menu],
  [testId.menu],
  ...Array.from({ length: 5 }, () => [testId.customize]),
  ...[
    testId.customizeAmbienceControl,
    testId.customizeEqualizer,
    testId.customizeEqualizer,
    testId.customizeKeyAssign,
    testId.customizeKeyAssign,
    testId.customizeMultipointManagement,
    testId.customizeProductInfo,
    testId.customizeRudi360Ra,
    testId.customizeVoicePrompt,
  ].map((row) => [testId.customize, row]),
];

/** The screens that come by themselves, and go by themselves. */
const PASSING = ['', 'Splash', 'DeviceDetection', 'DeviceConnection'];

/** Mostly time to see what happens; now and then none, or much. */
const pause = (run: Run, isCalm: boolean) => {
  if (run.chance(run.haste / 3)) return run.pick([0, 60, 200]);
  return isCalm ? 1500 : run.pick([0, 50, 300, 600, 600, 1200, 1200, 3000, 9000]);
};

/** Draws a user's habits, and gives the function by which that user chooses among moves. */
function chooser(run: Run): (moves: Move[]) => Move | undefined {
  const aim = run.wantsUpdate || run.errand ? [] : run.pick(AIMS);
  const wayOutShare = run.wantsUpdate ? 0.05 : run.pick([0.05, 0.4, 1]);
  const skipsOnboarding = run.wantsUpdate || run.errand || run.chance(0.85);
  const timesMade = new Map<string, number>();
  const placeOf = ({ name }: Move) => `${getCurrentScreenName()} ${name}`;
  // Else a dialog whose only button is Cancel would never get to its end.
  const wait: Move = { name: 'wait', weight: 0.5, make: () => pass(run.pick([3000, 20_000])) };

  function weightOf(move: Move): number {
    const times = timesMade.get(placeOf(move)) ?? 0;
    if (move === wait) return move.weight;
    if (move.testID === testId.fwUpdate) return run.wantsUpdate ? 1000 : 5;
    if (move.testID && aim.includes(move.testID)) return times ? 5 : 1000;
    if (move.unfolds && !times) return getCurrentScreenName() === 'Customize' ? 15 : 2;
    if (skipsOnboarding && placeOf(move) === `Onboarding tap "${messages.BU_28}"`) return 1000;
    return (move.weight * (move.leadsOut ? wayOutShare : 1)) / (1 + times);
  }

  let stepsLeft = run.errand?.steps ?? [];
  let timesWaited = 0;

  /** The nearest step that is offered. Where none is, it may yet come: a countdown runs, or a request. */
  function onErrand(moves: Move[]): Move | undefined {
    const at = stepsLeft.slice(0, 4).findIndex((step) => moves.some(step));
    const move = moves.find((each) => stepsLeft[at]?.(each));
    timesWaited = move ? 0 : timesWaited + 1;
    stepsLeft = stepsLeft.slice(at + 1);
    const isUnderWay = stepsLeft.length > 0 && stepsLeft.length < (run.errand?.steps.length ?? 0);
    return move ?? (isUnderWay && timesWaited <= 3 ? wait : undefined);
  }

  return (moves) => {
    const step = onErrand(moves);
    if (step) return step;
    const awaitsBar =
      run.wantsUpdate &&
      moves.some(({ testID }) => testID === testId.customize) &&
      !moves.some(({ testID }) => testID === testId.fwUpdate);
    const move = awaitsBar && run.chance(0.8) ? wait : run.weighted([...moves, wait], weightOf);
    if (move) timesMade.set(placeOf(move), (timesMade.get(placeOf(move)) ?? 0) + 1);
    return move;
  };
}

async function wander(window: AppWindow, run: Run, makeTrouble: () => void): Promise<void> {
  const choose = chooser(run);
  // The first moves lead somewhere in peace, so that the trouble does not always meet the start.
  const way = run.errand ? Math.ceil(run.errand.steps.length * run.pick([0.5, 1, 1.4])) : 0;
  const calmMoves = way + run.pick([0, 3, 4, 5, 6, 8]) * (run.wantsUpdate ? 3 : 1);
  const moves = calmMoves + run.pick([6, 12, 24]);
  const troubleShare = run.pick([0.1, 0.3, 0.6]);
  const restless = restlessUser(window, run);
  if (calmMoves === 0) makeTrouble();
  await pass(2000);
  for (let count = 0; count < moves; count += 1) {
    const isCalm = count < calmMoves;
    let offer = await offerNow(window, run);
    const isWaiting = () =>
      offer.moves.length === 0 || (!offer.cover && PASSING.includes(getCurrentScreenName()));
    for (let seconds = 0; isWaiting() && seconds < (isCalm ? 40 : 4); seconds += 2) {
      await pass(2000);
      offer = await offerNow(window, run);
    }
    if (!isCalm && run.chance(troubleShare)) makeTrouble();
    const move = choose(offer.moves);
    const screen = restless.routeKey();
    if (move) run.tell(move.name);
    await move?.make();
    if (run.isOver) return;
    await pass(pause(run, isCalm));
    if (move) restless.remember(move, screen);
    if (run.chance(0.03)) await restless.leaveAtOnce();
    if (isCalm) await startRunningWheel(window, run);
    if (isCalm && run.chance(0.15)) await restless.compareOpenedAgain();
    if (isCalm && run.chance(0.15)) await restless.compareRefused();
  }
}

async function play(run: Run, window: AppWindow): Promise<void> {
  navigationRef.addListener('state', ({ data }) => {
    for (const { name } of data.state?.routes ?? []) run.routes.add(name);
  });
  const troubles = troubleMaker(run);
  await wander(window, run, troubles.soon);
  if (run.isOver) return;
  run.tell('all is well again');
  troubles.endAll();
  if (run.startsAgain) return;
  // What was refused is allowed in the phone's settings, from where the user comes back.
  if (ConnectionStatusFunc.getRefStatus() === 'NOT_PERMITTED') phone.background();
  phone.setPermissions('allow');
  await findAllWell(window, run);
}

async function findAllWell(window: AppWindow, run: Run): Promise<void> {
  // What is on its way to or from a device that was out of reach still arrives.
  const inReachAt = Math.max(...run.devices.map(({ stalledUntil }) => stalledUntil));
  await pass(Math.max(0, inReachAt - phone.clock.now()));
  await reachHome(window, run);
  await compareCells(window, run);
  await putAway(window, run);
}

/** The earbuds are put on, and wake an app that keeps the connection in the background. */
async function wake(run: Run): Promise<void> {
  const [code = run.pick(run.devices).code] = phone.state.links;
  phone.unlink(code);
  await pass(run.moment(5000));
  // An iPhone starts it with its screens, behind whatever is in front.
  if (phone.os === 'ios') phone.facilities.shown.appOpen = true;
  phone.link(code);
  await pass(run.pick([0, 2000, 30_000]));
  run.tell('the user opens the app');
  phone.foreground();
}

/** What is set up before the app starts, and what happens then. */
const plots = {
  monkey: { setScene, play },
  /** The next process after one that has ended in the middle of things. */
  next: {
    setScene(run: Run) {
      for (const code of Object.keys(phone.state.devices)) run.devices.push(phone.device(code));
      phone.setPermissions('allow');
    },
    async play(run: Run, window: AppWindow) {
      if (phone.port.app.state === 'background') await wake(run);
      await findAllWell(window, run);
    },
  },
  /** One connection and nothing else: what the app holds after it, it takes once and for good. */
  plain: {
    setScene(run: Run) {
      passSetUp();
      allowBluetooth();
      phone.link('ORB6');
      run.devices.push(phone.device('ORB6'));
    },
    async play(run: Run, window: AppWindow) {
      await reachHome(window, run);
      await putAway(window, run);
    },
  },
};

/** Gives how things are in the end, before the app's screens go. */
export async function live<End>(
  plot: keyof typeof plots,
  run: Run,
  atEnd: () => End,
): Promise<End> {
  plots[plot].setScene(run);
  pickLinkedDevice();
  const flashes = new FlashWatch(run);
  ConnectionStatusFunc.setOnStatusChanged((status) => {
    run.tell(`-> ${status}`);
    flashes.statusChanged();
  });
  onDrawn(flashes.look);
  const window = new AppWindow(run.noting('Thrown while drawing'), (dialog) =>
    flashes.watch(dialog),
  );
  try {
    await plots[plot].play(run, window);
    return atEnd();
  } finally {
    window.close();
    await pass(1000);
  }
}
