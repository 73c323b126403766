/** Dialogs that show something else for a moment, mostly while they fade away. */
import { StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { clock, phone } from '../../testing/phone';
import type { Run } from './Run';
import { isShown, textOf } from './views';

/** Nobody reads what shows for less than this, unless it belongs to what came before. */
const MOMENT_MS = 150;
/** After a change of the connection's status its screens go, with all that lies over them. */
const SCREENS_GO_MS = 500;

interface Shown {
  text: string;
  since: number;
  /** It came while the dialog was fading away. */
  isLate: boolean;
}

export class FlashWatch {
  private readonly dialogs = new Map<TestInstance, Shown[]>();
  private statusChangedAt = 0;

  constructor(private readonly run: Run) {}

  watch(dialog: TestInstance): void {
    if (!this.dialogs.has(dialog)) this.dialogs.set(dialog, []);
  }

  statusChanged(): void {
    this.statusChangedAt = clock.now();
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
      // A dialog that fades away takes no touch.
      const isLate =
        dialog.props.style && StyleSheet.flatten(dialog.props.style).pointerEvents === 'box-only';
      if (history.at(-1)?.text !== text) history.push({ text, since: now, isLate });
    }
  };

  /** A lost link, or a system that needs the memory, takes a dialog away whatever it has just begun to show. */
  private isCutOff(now: number): boolean {
    return !phone.facilities.shown.appOpen || now - this.statusChangedAt < SCREENS_GO_MS;
  }

  private judge(history: readonly Shown[], goneAt: number): void {
    const [before, last] = history.slice(-2);
    if (!before || !last) return;
    const isBrief = goneAt - last.since < MOMENT_MS && !this.isCutOff(goneAt);
    if (!last.isLate && !isBrief) return;
    this.run.problems.push(`The dialog "${before.text}" showed "${last.text}" while it went`);
  }
}
