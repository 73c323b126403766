import { AppState } from 'react-native';
import { clock } from '../../../simulator/testing/phone';
import { iosTimers } from './deviceTimers';

/** As on an iPhone: a timer is due when the clock shows its time. */
interface Due {
  at: number;
  callback: () => void;
  every?: number;
}

test('timers that wait go on when the clock of an iPhone is set back', () => {
  let now = clock.now();
  const due = new Map<number, Due>();
  const add = (entry: Due) => due.set(due.size + 1, entry).size;
  const natives = {
    setTimeout: (callback: () => void, ms = 0) => add({ at: now + ms, callback }),
    setInterval: (callback: () => void, every = 0) => add({ at: now + every, callback, every }),
    clearTimeout: (id: number) => due.set(id, { at: Number.POSITIVE_INFINITY, callback() {} }),
  };
  const { setTimeout, setInterval, clearTimeout } = globalThis;
  Object.assign(globalThis, natives);
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const states = jest.spyOn(AppState, 'addEventListener');
  const timers = iosTimers();
  const enter = (state: 'background' | 'active') => states.mock.calls[0]?.[1](state);
  const pass = (seconds: number) => {
    for (let second = 0; second < seconds; second += 1) {
      now += 1000;
      for (const entry of [...due.values()].filter(({ at }) => at <= now)) {
        entry.at = entry.every ? now + entry.every : Number.POSITIVE_INFINITY;
        entry.callback();
      }
    }
  };

  const rung: string[] = [];
  timers.setTimeout(() => rung.push('once'), 8000);
  timers.clearTimeout(timers.setTimeout(() => rung.push('never'), 8000));
  const polling = timers.setInterval(() => rung.push('polled'), 3000);
  pass(4);
  expect(rung).toEqual(['polled']);
  enter('background');
  now -= 600_000;
  pass(1);
  enter('active');
  pass(4);
  expect(rung).toEqual(['polled', 'polled', 'once']);
  timers.clearInterval(polling);
  pass(700);
  expect(rung).toHaveLength(3);

  Object.assign(globalThis, { setTimeout, setInterval, clearTimeout });
  jest.restoreAllMocks();
});
