import { AppState } from 'react-native';
import type { Timers } from '../facilities/Timers';

type NativeTimer = ReturnType<typeof setTimeout>;

const timerId = (id: unknown) => id as number;

export const androidTimers: Timers = {
  now: Date.now,
  setTimeout: (callback, ms) => timerId(setTimeout(callback, ms)),
  clearTimeout: (id) => clearTimeout(id),
  setInterval: (callback, ms) => timerId(setInterval(callback, ms)),
  clearInterval: (id) => clearInterval(id),
};

interface Waiting {
  native: NativeTimer;
  endsAt: number;
  start(ms: number): NativeTimer;
}

/**
 * An iPhone's timers end at a time of day: once the clock is set back, all that wait would stand still
 * until the old time comes round. They are started anew, for what each had left.
 */
export function iosTimers(): Timers {
  const waiting = new Map<number, Waiting>();
  let lastId = 0;
  let lastSeen = Date.now();

  function lookAtClock(): void {
    const now = Date.now();
    const backMs = lastSeen - now;
    lastSeen = now;
    if (backMs <= 0) return;
    for (const timer of waiting.values()) {
      clearTimeout(timer.native);
      timer.endsAt -= backMs;
      timer.native = timer.start(Math.max(0, timer.endsAt - now));
    }
  }

  function add(start: Waiting['start'], ms: number): number {
    lookAtClock();
    lastId += 1;
    waiting.set(lastId, { native: start(ms), endsAt: lastSeen + ms, start });
    return lastId;
  }

  function clear(id: number | undefined): void {
    if (id === undefined) return;
    clearTimeout(waiting.get(id)?.native);
    waiting.delete(id);
  }

  // Its user comes back from the system's settings.
  AppState.addEventListener('change', lookAtClock);

  return {
    now: Date.now,
    setTimeout(callback, ms) {
      const end = () => {
        clear(id);
        callback();
      };
      const id = add((leftMs) => setTimeout(end, leftMs), ms);
      return id;
    },
    clearTimeout: clear,
    setInterval: (callback, ms) => add(() => setInterval(callback, ms), ms),
    clearInterval: clear,
  };
}
