/** Operations that need simulated time, which does not pass while a test merely awaits them. */
import { wait } from './phone';

export async function done<T>(operation: Promise<T>, ms = 100): Promise<T> {
  await Promise.all([operation, wait(ms)]);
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
