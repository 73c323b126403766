import { format } from 'node:util';
import { getCurrentScreenName } from '../../../src/Utils/navigation';
import type { SimulatedDevice } from '../../devices/SimulatedDevice';
import { pick, seededRandom } from '../../random';
import { clock } from '../../testing/phone';
import type { Errand } from './errands';
import { outside } from './outside';
import type { World } from './world';

/** Lets time pass, with the screen drawn anew after all that happens in it. */
export const pass = (ms: number) =>
  clock.advance(ms, async () => {
    if (await outside.untilIdle()) look();
  });

let look = () => {};

/** To see also what shows for a moment only. */
export function onDrawn(listener: () => void): void {
  look = listener;
}

/** A second tap that met another control than the first one. */
export interface BlindTap {
  /** Which of the life's second taps it was. */
  number: number;
  told: string;
  /** A moment later. */
  world: World;
}

/** One run: its dice, and what it has to tell. */
export class Run {
  readonly story: string[] = [];
  readonly problems: string[] = [];
  readonly routes = new Set(['Splash']);
  readonly devices: SimulatedDevice[] = [];
  /** The user has come for newer firmware, and hardly ever says no. */
  wantsUpdate = false;
  errand: Errand | undefined;
  /** How often the user taps a second time. */
  haste = 0;
  /** Those that a control took. */
  readonly blindTaps: BlindTap[] = [];
  isOver = false;
  /** How the app starts again after its process has ended in the middle of things, if it does. */
  startsAgain: 'by the user' | 'unseen' | undefined;
  private blindTapsCounted = 0;
  private readonly random: () => number;
  private readonly start = clock.now();

  /** `leavesOut` is a blind tap that this life goes without, and with which it ends. */
  constructor(
    readonly seed: number,
    readonly leavesOut?: number,
  ) {
    this.random = seededRandom(seed);
  }

  countBlindTap = (): number => this.blindTapsCounted++;

  chance = (share: number): boolean => this.random() < share;

  between = (least: number, most: number): number => least + this.random() * (most - least);

  pick = <T>(choices: readonly T[]): T => pick(this.random, choices);

  weighted<T>(choices: readonly T[], weightOf: (choice: T) => number): T | undefined {
    const weights = choices.map(weightOf);
    let left = this.random() * weights.reduce((sum, weight) => sum + weight, 0);
    return choices.find((_, at) => {
      left -= weights[at] ?? 0;
      return left < 0;
    });
  }

  /** More often a blink than a while. */
  moment = (mostMs: number): number => Math.floor(this.random() ** 3 * mostMs);

  /** Takes down what went wrong, with the top of its stack. */
  noting =
    (kind: string) =>
    (error: unknown): undefined => {
      const lines = `${kind}: ${format(error)}`.split('\n');
      this.tell(lines[0] ?? '');
      this.problems.push(lines.slice(0, 6).join('\n'));
    };

  tell(text: string): void {
    this.story.push(`${clock.now() - this.start} [${getCurrentScreenName()}] ${text}`);
  }
}
