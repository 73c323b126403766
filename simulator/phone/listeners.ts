import type { Subscription } from '../../src/Native/Subscription';

export function listeners<T = void>() {
  const set = new Set<(value: T) => void>();
  return {
    add(listener: (value: T) => void): Subscription {
      set.add(listener);
      return { remove: () => void set.delete(listener) };
    },
    call(value: T) {
      for (const listener of [...set]) listener(value);
    },
    count: () => set.size,
  };
}
