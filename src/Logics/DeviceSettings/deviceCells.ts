/**
 * What the app knows of a device's settings. A cell keeps its latest changes in the order of the device:
 * a reply stands where its question was asked, so whatever the user or the device has changed since stays.
 */
import { type Atom, atom, getDefaultStore, type PrimitiveAtom, type SetStateAction } from 'jotai';

const store = getDefaultStore();

declare const ofDevice: unique symbol;

/**
 * A value that the device holds. Everyone may read it; only the functions of this file write it, and they
 * take no other atom.
 */
export interface DeviceCell<T> extends Atom<T> {
  readonly init: T;
  readonly [ofDevice]: true;
}

export const deviceCell = <T>(init: T) => atom(init) as unknown as DeviceCell<T>;

interface Step<T> {
  place: number;
  apply(value: T): T;
  /** What is only assumed gets no answer of its own: whatever the device tells from then on is newer. */
  kind: 'pending' | 'assumed' | 'written' | 'reply' | 'report';
  /** The device has told another value before it answered to this change. */
  isDoubtful?: boolean;
}

/** The steps since the value `start` that may still be taken back, or get a reply in front of them. */
interface History<T> {
  start: T;
  steps: Step<T>[];
}

const histories = new WeakMap<Atom<unknown>, History<unknown>>();

/** Numbers all questions and changes in their order. */
let lastPlace = 0;
function nextPlace(): number {
  lastPlace += 1;
  return lastPlace;
}

/** The places of the questions that wait for a reply, the oldest first. */
const openQuestions = new Set<number>();
/** The place of the question whose reply is being taken. */
let answered: number | undefined;

function historyOf<T>(cell: DeviceCell<T>): History<T> {
  const history = histories.get(cell) as History<T> | undefined;
  const [oldestQuestion = Number.POSITIVE_INFINITY] = openQuestions;
  const isSettled = ({ kind, place }: Step<T>) =>
    kind !== 'pending' && kind !== 'assumed' && place < oldestQuestion;
  while (history?.steps[0] && isSettled(history.steps[0])) {
    history.start = history.steps[0].apply(history.start);
    history.steps.shift();
  }
  if (history && history.steps.length > 0) return history;
  const fresh = { start: store.get(cell), steps: [] };
  histories.set(cell, fresh as History<unknown>);
  return fresh;
}

const isSame = (a: unknown, b: unknown) =>
  Object.is(a, b) || JSON.stringify(a) === JSON.stringify(b);

/** False when the value stays the same; then nobody is told. */
function write<T>(cell: DeviceCell<T>, value: T): boolean {
  if (isSame(value, store.get(cell))) return false;
  store.set(cell as unknown as PrimitiveAtom<T>, value);
  return true;
}

const valueAfter = <T>({ start, steps }: History<T>, count?: number): T =>
  steps.slice(0, count).reduce((value, { apply }) => apply(value), start);

const show = <T>(cell: DeviceCell<T>, history: History<T>) => write(cell, valueAfter(history));

/** True when the cell shows something else than before. */
function add<T>(cell: DeviceCell<T>, step: Step<T>): boolean {
  const history = historyOf(cell);
  const unanswered = history.steps.filter(
    ({ kind, place }) => kind === 'pending' && place < step.place,
  );
  const sort = () => history.steps.sort((a, b) => a.place - b.place);
  history.steps.push(step);
  sort();
  if (step.kind === 'reply' || step.kind === 'report') {
    const told = valueAfter(history, history.steps.indexOf(step) + 1);
    for (const change of unanswered) {
      change.isDoubtful ||= !isSame(change.apply(told), told);
      // The device answers in turn, so a change without an answer is still on its way there.
      change.place = step.place + 0.5;
    }
    sort();
  }
  return show(cell, history);
}

const toFunction = <T>(value: SetStateAction<T>) =>
  value instanceof Function ? value : () => value;

/** For a new connection: nothing of the last one counts any more. */
export function resetCell<T>(cell: DeviceCell<T>, value: T = cell.init): void {
  histories.delete(cell);
  write(cell, value);
}

/**
 * What the device tells, in a reply or by itself. A function changes one part and leaves the rest. True
 * when that is news; what is none must be told all the same, since the reply to an earlier question may come.
 */
export const setAsTold = <T>(cell: DeviceCell<T>, value: SetStateAction<NoInfer<T>>): boolean =>
  add(cell, {
    place: answered ?? nextPlace(),
    kind: answered === undefined ? 'report' : 'reply',
    apply: toFunction<T>(value),
  });

/**
 * Puts a question to the device, however many commands it takes, and hands over what came of it. Only
 * what `take` tells the cells counts as the reply.
 */
export async function ask<T>(question: () => Promise<T>, take: (reply: T) => void): Promise<void> {
  const place = nextPlace();
  openQuestions.add(place);
  try {
    const reply = await question();
    answered = place;
    take(reply);
  } finally {
    answered = undefined;
    openQuestions.delete(place);
  }
}

/** A value that a cell shows before the device has it. */
export interface Tentative {
  /** The device has taken it. False when it has told another value meanwhile, and must be asked. */
  confirm(): boolean;
  /** As if it had never been made: earlier and later changes of the cell stay. */
  takeBack(): void;
}

export function tentatively<T>(
  cell: DeviceCell<T>,
  value: SetStateAction<NoInfer<T>>,
  kind: 'pending' | 'assumed' = 'pending',
): Tentative {
  const step: Step<T> = { place: nextPlace(), kind, apply: toFunction<T>(value) };
  add(cell, step);
  return {
    confirm() {
      step.kind = 'written';
      return !step.isDoubtful;
    },
    takeBack() {
      const history = histories.get(cell) as History<T> | undefined;
      const at = history?.steps.indexOf(step) ?? -1;
      if (!history || at < 0) return;
      history.steps.splice(at, 1);
      show(cell, history);
    },
  };
}

/**
 * Asks the device for the truth about changes that it may not have taken. When it does not answer that
 * either, they are taken back: few settings are reported by the device, so nothing else would put them
 * right.
 */
export async function rereadOrTakeBack(
  reread: () => Promise<void>,
  ...changes: Tentative[]
): Promise<void> {
  try {
    await reread();
  } finally {
    for (const change of changes) change.takeBack();
  }
}
