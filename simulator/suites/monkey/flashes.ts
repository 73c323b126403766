/** Dialogs that show something else for a moment, mostly while they fade away. */
import type { TestInstance } from 'test-renderer';
import { clock } from '../../testing/phone';
import type { Run } from './Run';
import { isShown, textOf } from './views';

/** A dialog fades away for so long, and what it shows first then was never meant. */
const FADING_MS = 150;

interface Shown {
  text: string;
  since: number;
}

export class FlashWatch {
  private readonly dialogs = new Map<TestInstance, Shown[]>();

  constructor(private readonly run: Run) {}

  watch(dialog: TestInstance): void {
    if (!this.dialogs.has(dialog)) this.dialogs.set(dialog, []);
  }

  /** After each drawing. */
  look = (): void => {
    const now = clock.now();
    for (const [dialog, history] of this.dialogs) {
      if (!isShown(dialog)) {
        this.dialogs.delete(dialog);
        this.judge(history, now);
        continue;
      }
      // Progress is meant to go on to the end.
      const text = textOf(dialog)
        .replace(/\s+/g, ' ')
        .replace(/[\d.,]+/g, '#');
      if (history.at(-1)?.text !== text) history.push({ text, since: now });
    }
  };

  private judge(history: readonly Shown[], goneAt: number): void {
    const [before, last] = history.slice(-2);
    if (!before || !last || goneAt - last.since >= FADING_MS) return;
    this.run.problems.push(`The dialog "${before.text}" showed "${last.text}" while it went`);
  }
}
