/** Holds one callback, for one source or for all; a new one takes its place. */
export class CallbackSlot<Values extends unknown[]> {
  private held: { callback: (...values: Values) => void; address?: string } | undefined;

  /** Whichever callback the slot holds by then. */
  readonly empty = (): void => {
    this.held = undefined;
  };

  /** Returns the function that empties the slot. */
  fill(callback: (...values: Values) => void, address?: string): () => void {
    this.held = { callback, address };
    return this.empty;
  }

  call(address: string, ...values: Values): void {
    if (!this.held) return;
    const { callback, address: wanted = address } = this.held;
    if (wanted === address) callback(...values);
  }
}
