/** One life of the app, from its start: a user who presses anything, on a phone where anything fails. */

import { testId } from '../../../src/Components/testId';
import { messages } from '../../../src/Localization/messages';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { screens } from '../../../src/Screens/screens';
import { getCurrentScreenName, navigationRef } from '../../../src/Utils/navigation';
import { modelCodes } from '../../devices/newRecord';
import { OPTIONAL_APPS } from '../../phone/otherApps';
import { allowBluetooth, pickLinkedDevice } from '../connection';
import { passSetUp } from '../passSetUp';
import { phone } from '../phone';
import { AppWindow } from './AppWindow';
import { compareCells, putAway, reachHome } from './endChecks';
import type { Holdings } from './holdings';
import { type Move, offerNow } from './moves';
import { pass, type Run } from './Run';
import { LANGUAGES, troubleMaker } from './troubles';

export const allRoutes = () => Object.keys(screens);

/** Between them they have most screens, and come up more often. */
const RICH = ['ORB6', 'LUN7', 'LUN6', 'ORB8', 'OPA1'];

/** The screens that come by themselves, and go by themselves. */
const PASSING = ['', 'Splash', 'DeviceDetection', 'DeviceConnection'];

function setScene(run: Run): void {
  const codes = new Set([1, 2].map(() => run.pick(run.chance(0.4) ? RICH : modelCodes())));
  run.devices.push(...[...codes].map((code) => phone.device(code)));
  const isFirstStart = run.chance(0.05);
  if (!isFirstStart) {
    passSetUp();
    if (run.chance(0.02)) phone.storage.set('EulaAgreedVersionKey', '29');
    if (run.chance(0.97)) allowBluetooth();
  }
  phone.set({
    dark: run.chance(0.2),
    languages: [run.chance(0.8) ? 'en-US' : run.pick(LANGUAGES)],
    permissionAnswer: run.pick(['allow', 'ask']),
    installedApps: OPTIONAL_APPS.flatMap(({ id }) => (run.chance(0.5) && id[phone.os]) || []),
  });
  phone.facilities.pictures.addPhoto('a photo of a cat');
  for (const device of run.devices) {
    if (run.chance(0.15)) {
      const older = device.state.firmware.primary - run.pick([1, 1, 6]);
      device.change({ firmware: { primary: older, secondary: older } });
    }
    device.change({ media: { playing: run.chance(0.5) } });
    // A slow device leaves more time for things to overlap.
    device.fault({ delayMs: run.pick([0, 0, 100, 400]) });
  }
  const [first] = codes;
  run.tell(`${phone.os}, ${[...codes].join(' and ')}${isFirstStart ? ', first start' : ''}`);
  if (first && run.chance(0.95)) phone.link(first);
}

/** Mostly time to see what happens; now and then none, or much. */
const pause = (run: Run) => run.pick([0, 50, 300, 600, 600, 1200, 1200, 3000, 9000]);

async function wander(window: AppWindow, run: Run, makeTrouble: () => void): Promise<void> {
  const made = new Set<string>();
  const placeOf = ({ name }: Move) => `${getCurrentScreenName()} ${name}`;
  const aim = run.pick([testId.customize, testId.customize, testId.menu, undefined, undefined]);
  // One who hardly ever says no gets to the end of a long row of questions.
  const wayOutShare = run.pick([0.05, 0.4, 1]);
  const skipsGuide = run.chance(0.85);
  const weightOf = (move: Move) => {
    const isNew = !made.has(placeOf(move));
    if (move.testID === testId.fwUpdate) return 100;
    if (aim && move.testID === aim) return isNew ? 1000 : 10;
    if (skipsGuide && placeOf(move) === `Onboarding tap "${messages.BU_28}"`) return 1000;
    return move.weight * (move.leadsOut ? wayOutShare : 1) * (isNew ? 1 : 0.4);
  };

  // The first moves lead somewhere in peace, so that the trouble does not always meet the start.
  const calmMoves = run.pick([0, 2, 3, 4, 5, 7]);
  const moves = calmMoves + run.pick([6, 12, 24]);
  const troubleShare = run.pick([0.1, 0.3, 0.6]);
  await pass(2000);
  for (let count = 0; count < moves; count += 1) {
    const isCalm = count < calmMoves;
    let offer = offerNow(window, run);
    const isWaiting = () =>
      offer.moves.length === 0 || (!offer.cover && PASSING.includes(getCurrentScreenName()));
    for (let seconds = 0; isWaiting() && seconds < (isCalm ? 40 : 4); seconds += 2) {
      await pass(2000);
      offer = offerNow(window, run);
    }
    if (!isCalm && run.chance(troubleShare)) makeTrouble();
    const move = run.weighted(offer.moves, weightOf);
    if (move) {
      made.add(placeOf(move));
      run.tell(move.name);
      await move.make();
    }
    await pass(isCalm ? 1500 : pause(run));
  }
}

async function play(run: Run, window: AppWindow): Promise<void> {
  navigationRef.addListener('state', () => run.routes.add(getCurrentScreenName()));
  const troubles = troubleMaker(run);
  await wander(window, run, troubles.soon);
  run.tell('all is well again');
  troubles.endAll();
  phone.setPermissions('allow');
  await reachHome(window, run);
  await compareCells(window, run);
  await putAway(window, run);
}

/** What is set up before the app starts, and what happens then. */
const plots = {
  monkey: { setScene, play },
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

/** Gives what the app holds in the end, before its screens go. */
export async function live(
  plot: keyof typeof plots,
  run: Run,
  holdings: () => Holdings,
): Promise<Holdings> {
  plots[plot].setScene(run);
  pickLinkedDevice();
  ConnectionStatusFunc.setOnStatusChanged((status) => run.tell(`-> ${status}`));
  const window = new AppWindow(run.noting('Thrown while drawing'));
  try {
    await plots[plot].play(run, window);
    return holdings();
  } finally {
    window.close();
    await pass(1000);
  }
}
