import { logDebug } from '../../Utils/log';

/** Stops all requests and transfers of one run. Once cancelled it stays so. */
export class CancelSource {
  private readonly controller = new AbortController();
  readonly abortSignal = this.controller.signal;

  get isCanceled(): boolean {
    return this.abortSignal.aborted;
  }

  /** Calls `stop` on cancellation, at once if that is past. Gives the way to take it back. */
  onCancel(stop: () => void): () => void {
    if (this.isCanceled) stop();
    this.abortSignal.addEventListener('abort', stop);
    return () => this.abortSignal.removeEventListener('abort', stop);
  }

  cancel(reason = 'Requests have been canceled'): void {
    this.controller.abort(reason);
    logDebug('CancelSource: canceld');
  }
}
