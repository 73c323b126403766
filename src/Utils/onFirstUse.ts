/**
 * A table that makes each value when it is read. What nobody reads yet costs nothing, since a module
 * loads only when its code is first used.
 */
export function onFirstUse<T extends object>(makers: { [K in keyof T]: () => T[K] }): T {
  const getters = Object.entries<() => unknown>(makers).map(
    ([name, get]) => [name, { get, enumerable: true }] as const,
  );
  return Object.defineProperties({} as T, Object.fromEntries(getters));
}
