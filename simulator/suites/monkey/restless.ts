/** Users who leave and return, and what must hold when they look again. */
import type { TestInstance } from 'test-renderer';
import { testId } from '../../../src/Components/testId';
import { messages } from '../../../src/Localization/messages';
import { getCurrentScreenName, navigationRef } from '../../../src/Utils/navigation';
import { phone } from '../../testing/phone';
import type { AppWindow } from './AppWindow';
import { type Move, type Offer, offerNow } from './moves';
import { changesBetween, type Picture, pictureOf } from './picture';
import { pass, type Run } from './Run';
import { textOf } from './views';
import { differences, worldNow } from './world';

/** Longer than the app waits for any answer to a change. Of a slider's drag, a second one may wait. */
const ANSWERED_MS = 9000;
/** The native modules through which changes go to a device. */
const CHIPS = /^(Gaia|Rtk|Airoha)/;
/** They begin anew each time, or keep a choice marked until it is confirmed. */
const UNSTEADY = 'AppSetupCollectDataAgreement|EqualizerPreset|VpUpdate|GfpsColorSetting';
/** Screens that begin with another of their parts than the one that was left. */
const BEGINS_ELSEWHERE = new RegExp(
  `^(${UNSTEADY}|OperationGuide|(Orb|Lun).*KeyAssign|.*Select(Key)?Function(V4)?)$`,
);
/** Those that keep a choice marked although the device has refused it. */
const KEEPS_REFUSED = new RegExp(`^(${UNSTEADY}|(Orb|Lun).*SelectFunction)$`);

const routeKey = () => (navigationRef.isReady() && navigationRef.getCurrentRoute()?.key) || '';

const isHandle = ({ props }: TestInstance) =>
  props.role === 'radio' && props.onMoveShouldSetResponder !== undefined;

/** A graph's handle that is picked shows its values below, and a screen begins with the first. */
const isAnotherPicked = (views: readonly TestInstance[]) =>
  views.filter(isHandle).findIndex(({ props }) => props['aria-checked']) > 0;

/** A developer's recording ends with its screen. */
const isRecording = (views: readonly TestInstance[]) =>
  views.some((view) => /^STOP (LOGGING|RECORDING)$/.test(textOf(view)));

/** A button between the keys' settings and their preview says which of them the list has been scrolled to. */
const isScrolledPast = (views: readonly TestInstance[]) =>
  views.some((view) => textOf(view) === messages.OP_40_02);

const isTap = ({ name }: Move) => name.startsWith('tap');

export function restlessUser(window: AppWindow, run: Run) {
  /** By the key of each open screen, what the user tapped to get there. */
  const openers = new Map<string, Move>();

  const wayBack = ({ moves }: Offer) =>
    moves.find(({ testID = '' }) => [testId.back, testId.close].includes(testID));

  const opener = ({ moves }: Offer, { name, testID }: Move) =>
    moves.find((move) => move.name === name && move.testID === testID);

  /** Gives the screen that it was, or nothing where the way is barred. */
  async function leaveAndReturn(awayMs: number): Promise<boolean> {
    const [key, name] = [routeKey(), getCurrentScreenName()];
    const opened = openers.get(key);
    const back = wayBack(await offerNow(window, run));
    if (!opened || !back) return false;
    run.tell(`  leaves for ${awayMs} ms`);
    await back.make();
    await pass(awayMs);
    const offer = await offerNow(window, run);
    const again = offer.cover ? undefined : opener(offer, opened);
    await again?.make();
    await pass(1000);
    if (!again || getCurrentScreenName() !== name) return false;
    openers.set(routeKey(), opened);
    return true;
  }

  const showsSettings = (unsteady: RegExp) =>
    !unsteady.test(getCurrentScreenName()) &&
    !isScrolledPast(window.look().views) &&
    pictureOf(window.look().views).some(({ state }) => state !== undefined);

  /** Nothing while something lies over the screen. */
  async function lookWhen(ms: number): Promise<Picture | undefined> {
    await pass(ms);
    const { cover } = await offerNow(window, run);
    return cover ? undefined : pictureOf(window.look().views);
  }

  /** What rests is the same at a second look. */
  async function lookAtRest(): Promise<Picture | undefined> {
    const [first, second] = [await lookWhen(3000), await lookWhen(3000)];
    return first && second && changesBetween(first, second).length === 0 ? second : undefined;
  }

  async function mustShow(before: Picture, when: string, isStillSo = () => true): Promise<void> {
    const now = await lookWhen(ANSWERED_MS);
    const changes = now && isStillSo() ? changesBetween(before, now) : [];
    if (changes.length === 0) return;
    run.tell(`  DIFFERS ${when}`);
    run.problems.push(`${getCurrentScreenName()} differs ${when}: ${changes.join(' | ')}`);
  }

  return {
    /** After each move. */
    remember(move: Move, keyBefore: string): void {
      const key = routeKey();
      if (key !== keyBefore && !openers.has(key) && isTap(move)) openers.set(key, move);
    },
    routeKey,
    leaveAtOnce: () => leaveAndReturn(run.pick([350, 500, 900])),

    /** A screen shows the same when it is opened again. */
    async compareOpenedAgain(): Promise<void> {
      if (!showsSettings(BEGINS_ELSEWHERE) || !openers.has(routeKey())) return;
      const before = await lookAtRest();
      const { views } = window.look();
      if (isAnotherPicked(views) || isRecording(views)) return;
      if (before && (await leaveAndReturn(2500))) await mustShow(before, 'when opened again');
    },

    /** After a change that the device refuses, the screen shows the same as before. */
    async compareRefused(): Promise<void> {
      const name = getCurrentScreenName();
      const [device] = phone.linkedDevices();
      const before = showsSettings(KEEPS_REFUSED) ? await lookAtRest() : undefined;
      if (!before || !device) return;
      const settings = before.filter(({ state }) => state !== undefined);
      const { moves } = await offerNow(window, run);
      // To drag a handle also chooses it, which no device needs to agree to.
      const isHandle = ({ name: text }: Move) => /^(drag|nudge|step)/.test(text);
      const changes = moves.filter((move) =>
        settings.some(
          (setting) =>
            move.name.endsWith(` "${setting.name}"`) &&
            !(isHandle(move) && setting.state === 'false'),
        ),
      );
      if (changes.length === 0) return;
      const change = run.pick(changes);
      const fault = run.pick([{ refuse: true }, { silent: true }]);
      run.tell(`  ${Object.keys(fault)}: ${change.name}`);
      const world = worldNow(run.devices);
      const callsBefore = phone.calls.length;
      device.fault(fault);
      await change.make();
      await pass(ANSWERED_MS);
      device.fault({ refuse: undefined, silent: undefined });
      const { shown } = phone.facilities;
      while (shown.alerts.length > 0) {
        shown.alerts.at(-1)?.press(shown.alerts.at(-1)?.buttons[0]?.text);
        await pass(500);
      }
      const wasSent = phone.calls.slice(callsBefore).some(({ module }) => CHIPS.test(module));
      // The phone may have taken it, or the app for itself, or the device what was sent after its silence.
      const isRefused = () => wasSent && differences(world, worldNow(run.devices)).length === 0;
      if (isRefused() && getCurrentScreenName() === name)
        await mustShow(before, `after the refused ${change.name}`, isRefused);
    },
  };
}
