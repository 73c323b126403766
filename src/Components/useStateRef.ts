import { type SetStateAction, useState } from 'react';

/** `useState` with a reader for timers and late steps, which gives the value set last, drawn or not. */
export function useStateRef<T>(initial: T) {
  const [value, setValue] = useState(initial);
  const [{ set, get }] = useState(() => {
    let latest = initial;
    return {
      set(next: SetStateAction<T>): void {
        latest = next instanceof Function ? next(latest) : next;
        setValue(latest);
      },
      get: () => latest,
    };
  });
  return [value, set, get] as const;
}
