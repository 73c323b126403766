import type { Timers } from '../../src/Native/facilities/Timers';
import type { Clock } from '../clock';

/** The app's ordinary timers. What falls due while the script stands still runs when it goes on. */
export function appTimers(clock: Clock, standsStill: () => boolean) {
  const running = new Map<number, number>();
  const held = new Map<number, () => void>();
  let lastId = 0;

  const start = (
    callback: () => void,
    ms: number,
    clockStart: (callback: () => void, ms: number) => number,
    once: boolean,
  ) => {
    lastId += 1;
    const id = lastId;
    const due = () => {
      if (standsStill()) {
        held.set(id, due);
        return;
      }
      if (once) running.delete(id);
      callback();
    };
    running.set(id, clockStart(due, ms));
    return id;
  };
  const clear = (id: number | undefined) => {
    if (id === undefined) return;
    clock.clearTimeout(running.get(id));
    running.delete(id);
    held.delete(id);
  };

  const timers: Timers = {
    now: clock.now,
    setTimeout: (callback, ms) => start(callback, ms, clock.setTimeout, true),
    clearTimeout: clear,
    setInterval: (callback, ms) => start(callback, ms, clock.setInterval, false),
    clearInterval: clear,
  };
  const goOn = () => {
    const due = [...held.values()];
    held.clear();
    for (const callback of due) callback();
  };
  return { timers, goOn };
}
