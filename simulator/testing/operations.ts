/** Operations that need simulated time, which does not pass while a test merely awaits them. */
import { wait } from './phone';

const LIMIT_MS = 600_000;

/** Lets that much time pass, and more for an operation that takes longer. */
export async function done<T>(operation: Promise<T>, ms = 100): Promise<T> {
  let isOver = false;
  const end = () => {
    isOver = true;
  };
  operation.then(end, end);
  await wait(ms);
  for (let more = 0; !isOver; more += 100) {
    if (more > LIMIT_MS) throw new Error('The operation never ends');
    await wait(100);
  }
  return operation;
}

/** An operation's error, or nothing, once even a silent device has had its time. */
export async function failureOf(
  operation: Promise<unknown>,
  ms = 12_000,
): Promise<Error | undefined> {
  const failure = operation.then(
    () => undefined,
    (error: Error) => error,
  );
  await wait(ms);
  return failure;
}

/** Whether it holds within a second, in which the native answers that are on their way arrive. */
export async function soon(holds: () => boolean): Promise<boolean> {
  for (let ms = 0; !holds() && ms < 1000; ms += 100) await wait(100);
  return holds();
}
