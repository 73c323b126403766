import { isIOS } from '../Native/facts';
import { nativeEvents, phone } from '../Native/phone';

const callbacks = new Map<number, () => void>();
let lastId = 0;

/** The native timer cannot be cancelled: its event for a forgotten id runs nothing. */
function expire(timerId: number): void {
  const callback = callbacks.get(timerId);
  callbacks.delete(timerId);
  callback?.();
}

const nativeTimer = isIOS ? undefined : phone().module('BackgroundTimerModule');
if (nativeTimer) {
  nativeEvents('BackgroundTimerModule').addListener('onBackgroundTimerTimeout', ({ timerId }) =>
    expire(timerId),
  );
}

function startOnAndroid(callback: () => void, ms: number): number {
  lastId += 1;
  const timerId = lastId;
  callbacks.set(timerId, callback);
  if (nativeTimer) nativeTimer.setTimeout(timerId, ms);
  // Late in the background, but a wait that never ends would leave the connection hanging.
  else phone().timers.setTimeout(() => expire(timerId), ms);
  return timerId;
}

/**
 * One-shot timers for waits and time-outs. The ordinary timers of an Android app stand still while it
 * is in the background, where the connection has to go on.
 */
export const BackgroundTimer = {
  setTimeout: (callback: () => void, ms: number): number =>
    isIOS ? phone().timers.setTimeout(callback, ms) : startOnAndroid(callback, ms),

  clearTimeout(timerId: number | undefined): void {
    if (isIOS) phone().timers.clearTimeout(timerId);
    else if (timerId !== undefined) callbacks.delete(timerId);
  },
};

export const sleep_promise = (ms: number): Promise<void> =>
  new Promise((resolve) => {
    BackgroundTimer.setTimeout(resolve, ms);
  });

export interface CancellableSleep {
  promise: Promise<void>;
  /** Ends the wait at once. */
  cancel(): void;
  isActive(): boolean;
}

export function cancellableSleep(ms: number): CancellableSleep {
  let isActive = true;
  let cancel = () => {};
  const promise = new Promise<void>((resolve) => {
    cancel = () => {
      isActive = false;
      BackgroundTimer.clearTimeout(timer);
      resolve();
    };
    const timer = BackgroundTimer.setTimeout(cancel, ms);
  });
  return { promise, cancel, isActive: () => isActive };
}

/**
 * Waits until a listener calls `end`, or for as long as the time allows. `listen` returns the function
 * that ends its subscription, which happens either way. A result may be a rejected promise: the wait
 * fails then.
 */
export function listenFor<T>(
  listen: (end: (result: T | Promise<T>) => void) => () => void,
  timeoutMs: number,
  onTimeout: () => T | Promise<T>,
): Promise<T> {
  return new Promise((resolve) => {
    const end = (result: T | Promise<T>) => {
      BackgroundTimer.clearTimeout(timer);
      stop();
      resolve(result);
    };
    const timer = BackgroundTimer.setTimeout(() => end(onTimeout()), timeoutMs);
    const stop = listen(end);
  });
}

/**
 * A one-shot timer for the screen. Timers of the same name run side by side.
 * @kept For a timer that need not end with its screen.
 */
export const setTimeOut = (_name: string, callback: () => void, ms: number): void => {
  phone().timers.setTimeout(callback, ms);
};
