import { sleep_promise } from '../../Utils/BackgroundTimer';
import { TransferWatch } from '../run/TransferWatch';
import { ConfirmationType, cancelFwUpdate, sendUpdateConfirmation } from './GaiaV2UpgradeBridge';

const AFTER_ABORT_MS = 1000;

/** One upgrade of a GAIA v2 device, as far as all of them end alike. */
export class UpgradeWatch<Timer extends string> extends TransferWatch<Timer> {
  /** Some update modules report the abort as an error, which nobody must hear. */
  abort(): void {
    this.end();
    cancelFwUpdate();
  }

  async abortAndSettle(): Promise<void> {
    this.abort();
    await sleep_promise(AFTER_ABORT_MS);
  }

  /** The device repeats a phase that it has passed: its version tells how far it really is. */
  refuseRepetition(): Promise<void> {
    sendUpdateConfirmation(ConfirmationType.IN_PROGRESS, false);
    return this.abortAndSettle();
  }
}
