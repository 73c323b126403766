/** A line of operations: each begins when the one before has ended, however it ended. */
export function takingTurns(): <T>(operation: () => T | Promise<T>) => Promise<T> {
  let last: Promise<unknown> = Promise.resolve();
  return (operation) => {
    const done = last.then(operation);
    last = done.catch(() => {});
    return done;
  };
}
