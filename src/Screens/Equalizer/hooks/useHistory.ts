import { useState } from 'react';
import { logDebug } from '../../../Utils/log';

/** Five steps back. */
export const HISTORY_CAPACITY = 6;

/** Whole values in a line; the caller writes the one that it gets back to the device. */
export function useHistory<T>(initial: T, capacity: number, isSame: (a: T, b: T) => boolean) {
  const [flags, setFlags] = useState({ isUndoable: false, isRedoable: false });

  const [operations] = useState(() => {
    let entries = [initial];
    let position = 0;

    function moveTo(next: number): T | null {
      const entry = entries[next];
      if (entry === undefined) return null;
      position = next;
      setFlags({ isUndoable: next > 0, isRedoable: next < entries.length - 1 });
      return entry;
    }

    return {
      addHistory(entry: T, dedupe = true): void {
        const current = entries[position];
        if (dedupe && current !== undefined && isSame(entry, current)) {
          logDebug('addHistory: data', JSON.stringify(entry));
          logDebug('addHistory: current', JSON.stringify(current));
          return;
        }
        entries = [...entries.slice(0, position + 1), entry].slice(-capacity);
        moveTo(entries.length - 1);
        logDebug(`useHistory: addHistory pos=${position} len=${entries.length}`, entry);
      },
      undoData: () => moveTo(position - 1),
      redoData: () => moveTo(position + 1),
      resetHistory(entry: T): void {
        entries = [entry];
        moveTo(0);
      },
    };
  });

  return { ...operations, ...flags };
}
