/** What the personalization and the optimization of noise cancelling have in common. */
import { NcSystemResult, NcSystemResultReason } from '../../../Models/SoundTypes';
import { BackgroundTimer } from '../../../Utils/BackgroundTimer';
import { BudsInfoFunc } from '../BudsInfo/BudsInfoFunc';
import { CallStateFunc } from '../CallState/CallStateFunc';

/** The result is an `NcSystemResult`, as the device tells it. */
export type Outcome = readonly [result: number, reason: NcSystemResultReason];

const TIMEOUT_MS = 30_000;

/** Waits for the result that the device reports when it has measured. */
export class Measurement {
  readonly outcome: Promise<Outcome>;
  isOver = false;

  private resolve: (outcome: Outcome) => void = () => {};
  private timer: number | undefined;

  constructor() {
    this.outcome = new Promise((resolve) => {
      this.resolve = resolve;
    });
    this.giveUpIn(TIMEOUT_MS, [NcSystemResult.FAILED, NcSystemResultReason.TIMEOUT]);
  }

  /** Only the first outcome counts. */
  end(outcome: Outcome): void {
    this.isOver = true;
    BackgroundTimer.clearTimeout(this.timer);
    this.resolve(outcome);
  }

  /** Takes the place of the time-out so far. */
  giveUpIn(ms: number, outcome: Outcome): void {
    BackgroundTimer.clearTimeout(this.timer);
    if (!this.isOver) this.timer = BackgroundTimer.setTimeout(() => this.end(outcome), ms);
  }
}

/** A device that refuses to begin does not say why; the likely reason is told from its state. */
export function refusedStart(otherwise: NcSystemResultReason): Outcome {
  const { FAILED } = NcSystemResult;
  if (CallStateFunc.getRefCallIsActive()) return [FAILED, NcSystemResultReason.IN_CALLING];
  if (BudsInfoFunc.getRefIsSecondaryConnected()) return [FAILED, otherwise];
  return [FAILED, NcSystemResultReason.NO_SECONDARY];
}
