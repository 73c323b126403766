import { getDefaultStore, type PrimitiveAtom, type SetStateAction } from 'jotai';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';

const store = getDefaultStore();

/** A value that a cell shows before the device has it. */
export interface Tentative {
  /** The device has taken it. */
  confirm?(): void;
  /** The device has told its own value since. */
  forget?(): void;
  /** Back to the last value that the device is known to have, unless a newer one stands there. */
  takeBack(): void;
}

/** Shared by the changes of a cell that overlap: the value before the second is not the device's. */
interface Unconfirmed<T> {
  known: T;
  shown: T;
  latest?: Tentative;
  transport: object | undefined;
}

const unconfirmed = new WeakMap<object, Unconfirmed<unknown>>();

function unconfirmedOf<T>(cell: PrimitiveAtom<T>): Unconfirmed<T> {
  const held = store.get(cell);
  const transport = getConnectedDevice()?.transport;
  const open = unconfirmed.get(cell) as Unconfirmed<T> | undefined;
  if (open?.latest && open.shown === held && open.transport === transport) return open;
  const fresh = { known: held, shown: held, transport };
  unconfirmed.set(cell, fresh);
  return fresh;
}

/** Puts a new value into a cell at once. */
export function tentatively<T>(
  cell: PrimitiveAtom<T>,
  value: SetStateAction<NoInfer<T>>,
): Required<Tentative> {
  const open = unconfirmedOf(cell);
  store.set(cell, value);
  const shown = store.get(cell);
  const forget = () => {
    if (open.latest === change) open.latest = undefined;
  };
  const change = {
    confirm() {
      open.known = shown;
      forget();
    },
    forget,
    takeBack() {
      if (open.latest !== change) return;
      open.latest = undefined;
      if (unconfirmed.get(cell) === open && store.get(cell) === shown) store.set(cell, open.known);
    },
  };
  Object.assign(open, { shown, latest: change });
  return change;
}

/** The device's own word, which no earlier change takes back, even if the cell showed just that. */
export function setAsTold<T>(cell: PrimitiveAtom<T>, value: NoInfer<T>): void {
  unconfirmed.delete(cell);
  store.set(cell, value);
}

/**
 * Asks the device for the truth. When it does not answer that either, the changes are taken back: few
 * settings are reported by the device itself, so nothing else would put the cells right.
 */
export async function rereadOrTakeBack(
  reread: () => Promise<void>,
  ...changes: Tentative[]
): Promise<void> {
  const transport = getConnectedDevice()?.transport;
  try {
    await reread();
  } catch (error) {
    if (getConnectedDevice()?.transport === transport) {
      for (const change of changes) change.takeBack();
    }
    throw error;
  }
  for (const change of changes) change.forget?.();
}
