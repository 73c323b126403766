import type { Subscription } from '../../Native/Subscription';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';

let latest: { end(): void } | undefined;

/** The subscriptions and the time-outs of one transfer, which end together. */
export class TransferWatch<Timer extends string> {
  private subscriptions: Subscription[] = [];
  private readonly timers = new Map<Timer, number>();

  /** An earlier transfer that was stopped and never ended must not answer the events of this one. */
  listen(...subscriptions: Subscription[]): void {
    if (latest !== this) latest?.end();
    latest = this;
    this.subscriptions.push(...subscriptions);
  }

  /** Anew, if it runs already. */
  arm(timer: Timer, ms: number, onExpiry: () => void): void {
    this.clear(timer);
    const expire = () => {
      this.timers.delete(timer);
      onExpiry();
    };
    this.timers.set(timer, BackgroundTimer.setTimeout(expire, ms));
  }

  isArmed(timer: Timer): boolean {
    return this.timers.has(timer);
  }

  clear(timer: Timer): void {
    BackgroundTimer.clearTimeout(this.timers.get(timer));
    this.timers.delete(timer);
  }

  clearTimers(): void {
    for (const timer of this.timers.keys()) this.clear(timer);
  }

  end(): void {
    this.clearTimers();
    for (const subscription of this.subscriptions.splice(0)) subscription.remove();
  }
}
