/** Timers that are started while their wheel still runs: the user means the time that it comes to. */
import type { TestInstance } from 'test-renderer';
import { messages } from '../../../src/Localization/messages';
import { phone } from '../../testing/phone';
import type { AppWindow } from './AppWindow';
import { scroll } from './gestures';
import { scrollStateOf } from './kit';
import { offerNow } from './moves';
import { pass, type Run } from './Run';
import { isScrollView, textOf, wayUp } from './views';

const STARTED_MS = 3000;

/** With the longest time of all, it cannot be turned. */
const isWheelOfMinutes = (view: TestInstance) =>
  isScrollView(view) &&
  view.props.scrollEnabled !== false &&
  wayUp(view).some(({ props }) => props['aria-label'] === messages.OP_10_01);

const numbersOf = (wheel: TestInstance) => textOf(wheel).split(/\s+/).map(Number);

function runningMinutes(): number[] {
  const [device] = phone.linkedDevices();
  const running = device?.state.timers.filter(({ state }) => state === 'running') ?? [];
  return running.map(({ seconds }) => Math.floor(seconds / 60) % 60);
}

/** Does nothing where no timer is open. */
export async function startRunningWheel(window: AppWindow, run: Run): Promise<void> {
  const wheel = window.look().views.find(isWheelOfMinutes);
  if (!wheel) return;
  const spot = await window.find(wheel);
  const { moves } = await offerNow(window, run);
  const start = moves.find(({ name }) => name === `tap "${messages.TIMER_START}"`);
  if (!spot || !start) return;
  const before = runningMinutes();
  run.tell('  turns the wheel, and starts the timer');
  await scroll(wheel, run, window, spot);
  const numbers = numbersOf(wheel);
  const rolling = scrollStateOf(wheel);
  await pass(run.pick([0, 60, 200]));
  await start.make();
  await pass(STARTED_MS);
  const places: number[] = wheel.props.snapToOffsets ?? [];
  const minutes = numbers[places.indexOf(rolling?.offset.y ?? 0)];
  const now = runningMinutes();
  // Without hours, an iPhone's wheel turns on from 0 to the shortest time.
  const isMeant = now.some((each) => each === minutes || (minutes === 0 && each === 1));
  if (now.length > before.length && !isMeant) {
    run.problems.push(`The wheel came to ${minutes} min, and the timer runs for ${now.at(-1)}`);
  }
}
