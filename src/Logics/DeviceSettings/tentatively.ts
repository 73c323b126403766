import { getDefaultStore, type PrimitiveAtom } from 'jotai';
import type { SettingChange } from './settingAccess';

const store = getDefaultStore();

/**
 * For a setting that the device never tells by itself. When it answers neither the change nor the
 * question afterwards, the cell goes back to its former value: nothing would ever put it right.
 */
export function tentatively<T>(
  cell: PrimitiveAtom<T>,
  change: (held: T) => NoInfer<T>,
  query: () => Promise<void>,
): Pick<SettingChange, 'set' | 'reread'> {
  let undo = () => {};
  return {
    set() {
      const before = store.get(cell);
      const after = change(before);
      store.set(cell, after);
      undo = () => store.set(cell, (held) => (held === after ? before : held));
    },
    reread: () =>
      query().catch((error: unknown) => {
        undo();
        throw error;
      }),
  };
}
