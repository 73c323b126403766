/** Simulated time: one clock for phone and devices, which tests move by hand. */
import type { Timers } from '../src/Native/facilities/Timers';

export type Clock = Timers;

interface Entry {
  at: number;
  callback: () => void;
  every?: number;
}

/** Lets everything run that is ready now: promises, and what they start. */
const turn = () => new Promise<void>((done) => setImmediate(done));

export interface ManualClock extends Clock {
  /**
   * Runs all that falls due within the next `ms` milliseconds, in order, without real waiting. Time
   * stands still during each `settle`.
   */
  advance(ms: number, settle?: () => Promise<void>): Promise<void>;
  /** The phone is busy for so long: time passes, and nothing runs. */
  stall(ms: number): void;
  /** Without any timer, back to the start or to another time. */
  reset(now?: number): void;
  /** Timers that still wait, for leak checks. */
  pending(): number;
}

export function manualClock(start = Date.UTC(2026, 0, 5, 9)): ManualClock {
  const entries = new Map<number, Entry>();
  let time = start;
  let lastId = 0;

  const add = (entry: Entry) => {
    lastId += 1;
    entries.set(lastId, entry);
    return lastId;
  };
  const earliest = () => {
    let found: [number, Entry] | undefined;
    for (const candidate of entries) {
      if (!found || candidate[1].at < found[1].at) found = candidate;
    }
    return found;
  };
  const remove = (id: number | undefined) => {
    if (id !== undefined) entries.delete(id);
  };

  return {
    now: () => time,
    setTimeout: (callback, ms) => add({ at: time + Math.max(0, ms || 0), callback }),
    clearTimeout: remove,
    setInterval: (callback, ms) => {
      const every = Math.max(1, ms || 0);
      return add({ at: time + every, callback, every });
    },
    clearInterval: remove,
    async advance(ms, settle = turn) {
      const end = time + ms;
      await settle();
      for (let next = earliest(); next && next[1].at <= end; next = earliest()) {
        const [id, entry] = next;
        time = Math.max(time, entry.at);
        if (entry.every) entry.at = time + entry.every;
        else entries.delete(id);
        entry.callback();
        await settle();
      }
      time = Math.max(time, end);
    },
    stall(ms) {
      time += ms;
    },
    reset(now = start) {
      entries.clear();
      time = now;
    },
    pending: () => entries.size,
  };
}

const FIRST_SCREEN_MS = 500;

/**
 * Real time, `speed` times as fast. Browsers slow the timers of a hidden tab down to one a minute;
 * those of a worker run on, as the native timers of a phone do.
 */
export function browserClock(speed = 1): Clock {
  const waiting = new Map<number, { callback: () => void; repeats: boolean }>();
  const expire = (id: number) => {
    const entry = waiting.get(id);
    if (!entry?.repeats) waiting.delete(id);
    entry?.callback();
  };

  let worker: Worker | undefined;
  const startWorker = () => {
    const source = `const t = {};
      onmessage = ({ data: { id, ms, repeats } }) => {
        if (ms === undefined) { clearInterval(t[id]); delete t[id]; return; }
        t[id] = (repeats ? setInterval : setTimeout)(() => postMessage(id), ms);
      };`;
    worker = new Worker(URL.createObjectURL(new Blob([source], { type: 'text/javascript' })));
    worker.onmessage = ({ data: id }: MessageEvent<number>) => expire(id);
    return worker;
  };

  const started = Date.now();
  let lastId = 0;
  const add = (callback: () => void, wanted: number, repeats: boolean) => {
    const id = ++lastId;
    const ms = Math.max(0, wanted || 0) / speed;
    waiting.set(id, { callback, repeats });
    // A worker takes long to start, which the page's first screen need not wait for.
    if (!worker && !repeats && Date.now() - started < FIRST_SCREEN_MS) setTimeout(expire, ms, id);
    else (worker ?? startWorker()).postMessage({ id, ms, repeats });
    return id;
  };
  const remove = (id: number | undefined) => {
    if (id !== undefined && waiting.delete(id)) worker?.postMessage({ id });
  };

  return {
    now: () => started + (Date.now() - started) * speed,
    setTimeout: (callback, ms) => add(callback, ms, false),
    clearTimeout: remove,
    setInterval: (callback, ms) => add(callback, ms, true),
    clearInterval: remove,
  };
}
