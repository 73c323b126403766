import type { NativeModules } from '../../Native/modules';
import { nativeModule } from '../../Native/phone';
import { DEFALUT_COMMAND_TIMEOUT_MS, isIOS } from '../../Utils/Constants';
import { limitNativeCall } from '../nativeCall';

/** More than other protocols need: the native modules queue their calls. */
const CALL_TIMEOUT_MS = DEFALUT_COMMAND_TIMEOUT_MS + 3000;

// A call that hangs would block all that stand behind it in the native queues.
function clearNativeQueues(timeoutMs: number): void {
  if (isIOS) {
    nativeModule('RtkModule').clearLockStateIos();
    return;
  }
  nativeModule('RtkModule').removeCommandQueueIfTimeoutAndroid(timeoutMs);
  nativeModule('RtkEqModule').removeCommandQueueIfTimeoutAndroid(timeoutMs);
}

/** For the update module, which has no such queue; `name` stands in the error. */
export const limited = <T>(call: () => Promise<T>, name?: string, timeoutMs = CALL_TIMEOUT_MS) =>
  limitNativeCall(call, { name, timeoutMs, onTimeout: () => clearNativeQueues(timeoutMs) });

/** Each sends a call that has no answer yet; the oldest comes first, as in the native queues. */
let unanswered: (() => void)[] = [];

/** Those of a link that has ended must not reach the next device. */
export function forgetUnanswered(): void {
  unanswered = [];
}

/** Runs a native call under a time-out, and sends it again when it was lost behind one that hung. */
export async function timed<T>(
  call: () => Promise<T>,
  name?: string,
  timeoutMs = CALL_TIMEOUT_MS,
): Promise<T> {
  let send = () => {};
  const answer = new Promise<T>((resolve, reject) => {
    send = () => void (async () => call())().then(resolve, reject);
  });
  unanswered.push(send);
  const onTimeout = () => {
    const behind = unanswered.slice(unanswered.indexOf(send) + 1);
    clearNativeQueues(timeoutMs);
    // An iPhone only lets the next one through.
    if (!isIOS) for (const sendAgain of behind) sendAgain();
  };
  send();
  try {
    return await limitNativeCall(() => answer, { name, timeoutMs, onTimeout });
  } finally {
    unanswered = unanswered.filter((other) => other !== send);
  }
}

type NativeMethod = (...args: unknown[]) => Promise<unknown>;
type Operation = (...args: never[]) => Promise<unknown>;
type OperationsOf<M> = { [K in keyof M as M[K] extends Operation ? K : never]: M[K] };

const passingOnTo =
  <N extends 'RtkModule' | 'RtkEqModule'>(module: N) =>
  <M extends keyof OperationsOf<NativeModules[N]> & string>(
    method: M,
    name?: string,
    timeoutMs?: number,
  ) => {
    const operation = (...args: unknown[]) =>
      timed(
        async () => {
          const native = nativeModule(module) as unknown as Record<M, NativeMethod>;
          return native[method](...args);
        },
        name,
        timeoutMs,
      );
    return operation as unknown as OperationsOf<NativeModules[N]>[M];
  };

/** An operation that a native method answers as it is. */
export const main = passingOnTo('RtkModule');
export const equalizer = passingOnTo('RtkEqModule');

/** The same, with the method's name in the time-out error. */
export const named = <M extends Parameters<typeof main>[0]>(method: M) => main(method, method);
