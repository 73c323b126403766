import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { Tentative } from './deviceCells';

export interface Pacing<T> {
  /** For the log. */
  name: string;
  /** `isFirst`: of its run. */
  write: (value: T, isFirst: boolean) => Promise<void>;
  /** Shows a value from the moment of its request, while it waits for its turn as well. */
  show?: (value: T) => Tentative;
  /** How long the device needs before it takes the next value. */
  pauseMs?: number | (() => number);
  /** Otherwise a failed write ends the run at once, and the waiting value with it. */
  goesOnAfterFailure?: boolean;
}

export interface PacedWrites<T> {
  /**
   * The call that starts a run ends with it and gets its last failure. A call during a run only leaves
   * its value, in place of the one that waited.
   */
  request(value: T): Promise<void>;
  isRunning(): boolean;
  waiting(): T | undefined;
  dropWaiting(): void;
  /** Waits for the run under way, if there is one, and gets its last failure too. */
  ended(): Promise<void>;
  /** For a new connection: a run that is still under way writes nothing more and holds nobody up. */
  reset(): void;
}

interface Run<T> {
  waiting?: { value: T; deviceId: string | undefined; shown: Tentative | undefined };
  end?: Promise<void>;
}

const connectedId = () => getConnectedDevice()?.deviceId;

/** Brings the values of a slider to a device: one write in flight, and only the latest value waits. */
export function pacedWrites<T>({
  name,
  write,
  show,
  pauseMs = 0,
  goesOnAfterFailure = false,
}: Pacing<T>): PacedWrites<T> {
  // The slot belongs to its run, so no value outlives the run and arrives after a newer one.
  let current: Run<T> | undefined;

  async function writeAll(run: Run<T>): Promise<void> {
    let failure: { error: unknown } | undefined;
    try {
      for (let isFirst = true; run.waiting; isFirst = false) {
        const { value, deviceId, shown } = run.waiting;
        run.waiting = undefined;
        if (deviceId !== connectedId()) break;
        try {
          await write(value, isFirst);
        } catch (error) {
          failure = { error };
          if (!goesOnAfterFailure) break;
        } finally {
          shown?.takeBack();
        }
        const ms = typeof pauseMs === 'function' ? pauseMs() : pauseMs;
        if (ms > 0) await sleep_promise(ms);
      }
    } finally {
      run.waiting?.shown?.takeBack();
      if (current === run) current = undefined;
    }
    if (failure) throw failure.error;
  }

  function dropWaiting(): void {
    current?.waiting?.shown?.takeBack();
    if (current) current.waiting = undefined;
  }

  return {
    async request(value) {
      const waiting = { value, deviceId: connectedId(), shown: show?.(value) };
      if (current) {
        dropWaiting();
        current.waiting = waiting;
        logDebug(`${name}: blocking ${JSON.stringify(value)}`);
        return;
      }
      current = { waiting };
      current.end = writeAll(current);
      await current.end;
    },
    isRunning: () => current !== undefined,
    waiting: () => current?.waiting?.value,
    dropWaiting,
    ended: async () => current?.end,
    reset() {
      dropWaiting();
      current = undefined;
    },
  };
}
