/** Counts what the app holds on to: its timers, and its subscriptions to phone, events and cells. */
import { getDefaultStore } from 'jotai';
import { eventBus } from '../../../src/Utils/events';
import { clock, phone } from '../../testing/phone';

export type Holdings = Record<string, number>;

/** The store is the library's, and so the same in every run. */
const store = getDefaultStore();

/** Before the app loads. */
export function countHoldings() {
  let timersOfPhone = 0;
  const later = phone.later.bind(phone);
  phone.later = (action, ms) => {
    timersOfPhone += 1;
    later(() => {
      timersOfPhone -= 1;
      action();
    }, ms);
  };

  const native = new Set<{ name: string }>();
  const { addListener } = phone.port;
  phone.port.addListener = (module, event, listener) => {
    const subscription = addListener(module, event, listener);
    const entry = { name: `${module}.${event}` };
    native.add(entry);
    return {
      remove() {
        native.delete(entry);
        subscription.remove();
      },
    };
  };

  const cells = new Set<() => void>();
  const { sub } = store;
  store.sub = (cell, listener) => {
    const unsubscribe = sub(cell, listener);
    cells.add(unsubscribe);
    return () => {
      cells.delete(unsubscribe);
      unsubscribe();
    };
  };

  return {
    now(): Holdings {
      const holdings: Holdings = {
        timers: clock.pending() - timersOfPhone,
        "listeners to the phone's facilities": phone.facilities.listenerCount(),
        'listeners to cells': cells.size,
      };
      for (const { name } of native) holdings[name] = (holdings[name] ?? 0) + 1;
      for (const [name, { length }] of eventBus.all) holdings[String(name)] = length;
      return holdings;
    },
    stop() {
      store.sub = sub;
    },
  };
}
