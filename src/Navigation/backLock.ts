import { atom, getDefaultStore, useAtomValue } from 'jotai';

const store = getDefaultStore();
const HoldersState = atom<readonly unknown[]>([]);

/**
 * While anybody holds it, every screen ignores Android's back key. A dialog passes itself as the
 * holder, so that closing it leaves the lock of another dialog alone.
 */
export function forceDisableBackButton(on: boolean, holder: unknown = 'app'): void {
  const others = store.get(HoldersState).filter((other) => other !== holder);
  store.set(HoldersState, on ? [...others, holder] : others);
}

export const isBackButtonDisabled = (): boolean => store.get(HoldersState).length > 0;

/** True while a dialog lies over the screens. */
export const useHasBackLock = (): boolean => useAtomValue(HoldersState).length > 0;
