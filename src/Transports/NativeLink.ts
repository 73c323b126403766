import { phone } from '../Native/phone';

/** How late a phone may report an end that the app itself has brought about. */
const REPORT_MS = 1000;

/**
 * The one native link of a protocol, which all its transports share: the report of one's end may arrive in
 * the middle of the next one's connect, where it looks like a lost link or a refused pairing.
 */
export class NativeLink {
  private isOpen = false;
  private endedAt = Number.NEGATIVE_INFINITY;

  opened(): void {
    this.isOpen = true;
  }

  /** The app is about to end it. */
  end(): void {
    if (this.isOpen) this.endedAt = phone().timers.now();
    this.isOpen = false;
  }

  /** The phone tells of an end. True when the device or the phone has brought it about. */
  isLost(): boolean {
    const isOwn = !this.isOpen && phone().timers.now() - this.endedAt <= REPORT_MS;
    this.isOpen = false;
    this.endedAt = Number.NEGATIVE_INFINITY;
    return !isOwn;
  }
}
