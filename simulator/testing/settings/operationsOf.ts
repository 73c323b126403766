/** The names of all operations that a transport has. */
export const operationsOf = (transport: object | null): string[] =>
  transport
    ? [...Object.getOwnPropertyNames(transport), ...operationsOf(Object.getPrototypeOf(transport))]
    : [];
