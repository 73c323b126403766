/** Lets a loop await events one at a time: the n-th value put reaches the n-th taker. */
export class BlockingQueue<T> {
  private readonly values: T[] = [];
  private readonly takers: Array<(value: T | undefined) => void> = [];
  isClosed = false;

  /** Does nothing once the queue is closed. */
  put(value: T): void {
    if (this.isClosed) return;
    const taker = this.takers.shift();
    if (taker) taker(value);
    else this.values.push(value);
  }

  /** Gives nothing when the queue is closed during the wait. */
  take(): Promise<T | undefined> {
    if (this.isClosed) throw new Error('queue is closed');
    if (this.values.length > 0) return Promise.resolve(this.values.shift());
    return new Promise((taker) => this.takers.push(taker));
  }

  /** What nobody has taken is lost. */
  close(): void {
    this.isClosed = true;
    this.values.length = 0;
    for (const taker of this.takers.splice(0)) taker(undefined);
  }
}
