import { getDefaultStore, type PrimitiveAtom, type SetStateAction } from 'jotai';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';

const store = getDefaultStore();

/** A value that a cell shows before the device has it. */
export interface Tentative {
  /** The device has taken it. */
  confirm?(): void;
  /** The device has told its own value since. */
  forget?(): void;
  /** As if it had never been made: earlier and later changes of the cell stay. */
  takeBack(): void;
}

interface Step<T> {
  apply(value: T): T;
  isConfirmed: boolean;
}

/** The changes of a cell that overlap, in their order: the value before the second is not the device's. */
interface History<T> {
  start: T;
  steps: Set<Step<T>>;
  shown: T;
  transport: object | undefined;
}

const histories = new WeakMap<object, History<unknown>>();

function historyOf<T>(cell: PrimitiveAtom<T>): History<T> {
  const held = store.get(cell);
  const transport = getConnectedDevice()?.transport;
  const last = histories.get(cell) as History<T> | undefined;
  const isOpen = last && [...last.steps].some(({ isConfirmed }) => !isConfirmed);
  if (isOpen && last.shown === held && last.transport === transport) return last;
  const fresh = { start: held, steps: new Set<Step<T>>(), shown: held, transport };
  histories.set(cell, fresh);
  return fresh;
}

/** A change that was made while a question to the device was open. */
interface Crossing {
  read(): unknown;
  /** Makes it again, unless it has failed. */
  repeat(): void;
}

const openQuestions = new Set<Crossing[]>();

function change<T>(
  cell: PrimitiveAtom<T>,
  value: SetStateAction<T>,
  crossed: Iterable<Crossing[]>,
): Required<Tentative> {
  let history = historyOf(cell);
  const show = (shown: T) => {
    history.shown = shown;
    store.set(cell, shown);
  };
  const step = { apply: value instanceof Function ? value : () => value, isConfirmed: false };
  const make = () => {
    history.steps.add(step);
    show(step.apply(history.shown));
  };
  const repeat = () => {
    if (!history.steps.delete(step)) return;
    history = historyOf(cell);
    make();
  };
  for (const crossings of crossed) crossings.push({ read: () => store.get(cell), repeat });
  make();
  return {
    confirm() {
      step.isConfirmed = true;
    },
    forget: () => history.steps.delete(step),
    takeBack() {
      history.steps.delete(step);
      if (histories.get(cell) !== history || store.get(cell) !== history.shown) return;
      show([...history.steps].reduce((before, { apply }) => apply(before), history.start));
    },
  };
}

/** Puts a new value into a cell at once. A function changes one key or bank and leaves the rest. */
export const tentatively = <T>(cell: PrimitiveAtom<T>, value: SetStateAction<NoInfer<T>>) =>
  change(cell, value, openQuestions);

/** The device answers in turn: its reply knows nothing of the changes made since, so these stay. */
export async function takeReply<T>(asked: Promise<T>, take: (reply: T) => void): Promise<void> {
  const crossings: Crossing[] = [];
  openQuestions.add(crossings);
  try {
    const reply = await asked;
    const changes = crossings.map((crossing) => ({ ...crossing, before: crossing.read() }));
    take(reply);
    for (const { repeat } of changes.filter(({ read, before }) => read() !== before)) repeat();
  } finally {
    openQuestions.delete(crossings);
  }
}

/** The device's own word, which no earlier change takes back, even if the cell showed just that. */
export const setAsTold = <T>(cell: PrimitiveAtom<T>, value: SetStateAction<NoInfer<T>>): void =>
  change(cell, value, []).confirm();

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
