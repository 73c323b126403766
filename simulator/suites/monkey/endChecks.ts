/** What must hold when all trouble is over. Each check throws what it finds. */
import { AppScreen } from '../../../src/Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { DeviceLoadingFunc } from '../../../src/Logics/DeivceLoading/DeviceLoadingFunc';
import { isBackButtonDisabled } from '../../../src/Navigation/backLock';
import { getCurrentScreenName, navigationRef } from '../../../src/Utils/navigation';
import type { SimulatedDevice } from '../../devices/SimulatedDevice';
import { takeOut } from '../../devices/update/singleBuds';
import { phone } from '../../testing/phone';
import { wrongCells } from '../../testing/settings/wrongCells';
import type { AppWindow } from './AppWindow';
import { type Move, offerNow } from './moves';
import { pass, type Run } from './Run';

/** Longer than any time-out of the app, that of a stalled update included. */
const PATIENCE_MS = 400_000;
const MOST_MOVES = 250;
/** Whatever a screen has set going has ended by then. */
const QUIET_MS = 15_000;

/** A device that is too old for the app has no other home. */
const HOMES = ['DeviceHome', 'ForceFwUpdate'];

const NORMAL_MODE = 1;

const status = ConnectionStatusFunc.getRefStatus;

function unlinkAll(): void {
  for (const code of phone.state.links) phone.unlink(code);
}

/** Takes whatever seems to lead out, and tries the other controls where that does not help. */
async function findWayTo(
  goal: string,
  isThere: () => boolean,
  window: AppWindow,
  run: Run,
  onTheWay?: () => Promise<void>,
) {
  const tried = new Map<string, number>();
  let [moves, idleMs, quietMs] = [0, 0, 0];
  while (quietMs < QUIET_MS) {
    const { cover, moves: offered } = await offerNow(window, run);
    const place = `${getCurrentScreenName()}, ${cover ?? status()}`;
    if (moves > MOST_MOVES || idleMs > PATIENCE_MS)
      throw new Error(`No way to ${goal} from ${place}`);
    await onTheWay?.();
    if (!cover && isThere()) {
      quietMs += QUIET_MS / 3;
      await pass(QUIET_MS / 3);
      continue;
    }
    quietMs = 0;
    const timesTried = ({ name }: Move) => tried.get(`${place} ${name}`) ?? 0;
    const useful = offered.filter(
      (move) =>
        !/^(hold|double|scroll|step|refuse)/.test(move.name) &&
        (move.name !== 'back key' || timesTried(move) < 3),
    );
    // The app is on its way by itself.
    const isBusy =
      !cover &&
      idleMs < 20_000 &&
      ['CONNECTING', 'SYNCHRONIZING', 'DETECTING_MODEL_TYPE', 'PAUSED'].includes(status());
    const move = isBusy
      ? undefined
      : run.weighted(useful, (each) => (each.leadsOut ? 500 : each.weight) / 8 ** timesTried(each));
    if (move) {
      run.tell(move.name);
      tried.set(`${place} ${move.name}`, timesTried(move) + 1);
      await move.make();
      moves += 1;
    }
    // What was tried before gets more and more time.
    const ms = move ? Math.min(1000 * timesTried(move) ** 2, 20_000) : 2000;
    idleMs = move ? 0 : idleMs + ms;
    await pass(ms);
  }
}

export async function reachHome(window: AppWindow, run: Run): Promise<void> {
  let awayMs = 0;
  let last = Date.now();
  const isHome = () => HOMES.includes(getCurrentScreenName()) && status() === 'SYNCHRONIZED';

  /** The user's part: a reset device is linked anew, a single bud gets its partner. */
  async function lookAfterDevice(): Promise<void> {
    const [device = run.pick(run.devices)] = phone.linkedDevices();
    // As the update's last dialog asks: a computer's socket ends the update mode of an STV1.
    const inUpdateMode = run.devices.find(({ state }) => state.bootMode !== NORMAL_MODE);
    if (status() !== 'PAUSED') inUpdateMode?.change({ bootMode: NORMAL_MODE });
    // The left bud of older earbuds is not offered on an iPhone: its partner has to come.
    const isNotFound = device.state.pairName !== null && status() === 'DETECTION_FAILURE';
    const isAway = phone.state.links.length === 0 || isNotFound;
    awayMs = isAway ? awayMs + Date.now() - last : 0;
    last = Date.now();
    if (awayMs < 5000) return;
    awayMs = 0;
    run.tell(`links ${device.code} anew, in ${status()}`);
    unlinkAll();
    // An iPhone looks for its audio routes every three seconds.
    await pass(4000);
    if (device.state.pairName) takeOut(phone, device, 'both');
    else phone.link(device.code);
    await pass(5000);
    last = Date.now();
  }

  await findWayTo('the home', isHome, window, run, lookAfterDevice);
  if (DeviceLoadingFunc.getIsLoading()) throw new Error('Still busy with a change');
  if (isBackButtonDisabled()) throw new Error('The back key stays locked');
  if (!AppScreen.modalDialogView?.canAcquireDialogId()) throw new Error('The dialog stays taken');
}

/** The home asks anew for what not every device reports, such as the levels of the batteries. */
async function leaveAppAndReturn(): Promise<void> {
  phone.background();
  await pass(100);
  phone.foreground();
  await pass(1000);
}

function heldDevice(): SimulatedDevice {
  const id = getConnectedDevice()?.connectionId ?? '';
  const held = phone.linkedDevices().find((device) => device.hasConnectionId(id));
  if (!held) throw new Error('Connected to a device that is not linked');
  return held;
}

/** An iPhone connects a few models whether they play its sound or not: their user links them again. */
function linkUncheckedDevice(run: Run): void {
  const { modelInfo, connectionId = '' } = getConnectedDevice() ?? {};
  if (phone.os !== 'ios' || !modelInfo?.noNeedA2dpCheckOnIos) return;
  const held = run.devices.find((device) => device.hasConnectionId(connectionId));
  if (held) phone.link(held.code);
}

export async function compareCells(window: AppWindow, run: Run): Promise<void> {
  linkUncheckedDevice(run);
  await leaveAppAndReturn();
  // An update whose screens were taken goes on in the device, which may restart just now.
  if (phone.linkedDevices().length === 0) {
    await pass(1000);
    await reachHome(window, run);
    await leaveAppAndReturn();
  }
  const device = heldDevice();
  // While it is on, the ambience is suspended and cannot be read.
  if (device.state.talkThrough.on) {
    device.change({ talkThrough: { on: false } });
    await pass(3000);
  }
  const wrong = Object.entries(wrongCells(device.state)).map(([name, shown]) => `${name} ${shown}`);
  if (wrong.length > 0) throw new Error(`The app shows ${wrong.join('; ')}`);
}

export async function putAway(window: AppWindow, run: Run): Promise<void> {
  run.tell('the devices go');
  unlinkAll();
  await pass(QUIET_MS);
  await findWayTo('rest', () => getCurrentScreenName() === 'NoA2dpConnection', window, run);
  await pass(60_000);
  if (status() !== 'NO_A2DP_CONNECTION') throw new Error(`Without a device in ${status()}`);
  if (getConnectedDevice()) throw new Error('Holds a device that has gone');
  const left = navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
  if (left.length > 1) throw new Error(`Screens are left over: ${left}`);
}
