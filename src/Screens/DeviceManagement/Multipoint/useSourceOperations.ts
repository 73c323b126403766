/** The steps that every operation on a source takes, on classic Bluetooth and on LE Audio. */

import { useRef, useState } from 'react';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import type { MultipointDevice } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { listenFor, sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug } from '../../../Utils/log';

const TIMEOUT_MS = 10000;

/** A source as its list has it; nothing when the list does not hold it. */
type Listed = MultipointDevice | undefined;

export interface SourceOperation {
  /** Begins its lines in the log and its errors. */
  name: string;
  source: () => Listed;
  /** Why the source is not one for this operation. */
  refusal: (source: Listed) => string | undefined;
  send: () => Promise<void>;
  /** Hears of the device's reports about the source. Returns the function that ends it. */
  listen: (onReport: () => void) => () => void;
  isDone: (source: Listed) => boolean;
  /** The error that a report stands for. */
  failure?: (source: MultipointDevice) => string | undefined;
  /** The device needs this long after its report before it takes the next operation. */
  settleMs?: number | undefined;
}

function report({ name, source, listen, isDone, failure }: SourceOperation): Promise<void> {
  const failWith = (message: string) => Promise.reject(new Error(message));
  return listenFor<void>(
    (end) =>
      listen(() => {
        const reported = source();
        const error = reported && failure?.(reported);
        if (error) end(failWith(error));
        else if (isDone(reported)) end();
      }),
    TIMEOUT_MS,
    () => failWith(`${name} timeout`),
  );
}

/** Runs one operation at a time, each until the device has reported its outcome. */
export function useSourceOperations() {
  const isBusy = useRef(false);
  const [isInProgress, setInProgress] = useState(false);

  /** For work that no report ends, and that keeps no operation back. */
  async function inProgress(work: () => Promise<void>): Promise<void> {
    if (!getConnectedDevice()) return;
    setInProgress(true);
    try {
      await work();
    } finally {
      setInProgress(false);
    }
  }

  async function run(operation: SourceOperation): Promise<void> {
    const { name, source, refusal, send, isDone, settleMs } = operation;
    if (isBusy.current) return logDebug(`${name} is blocking`);
    const reason = refusal(source());
    if (reason) return logDebug(`${name}: ${reason}`);
    isBusy.current = true;
    await inProgress(async () => {
      await send();
      // The report may have overtaken the reply.
      if (!isDone(source())) await report(operation);
      if (settleMs) await sleep_promise(settleMs);
    }).finally(() => {
      isBusy.current = false;
    });
  }

  return { isInProgress, inProgress, run };
}
