/** The names of all operations that a transport has. */
export const operationsOf = (transport: object | null): string[] =>
  transport
    ? [...Object.getOwnPropertyNames(transport), ...operationsOf(Object.getPrototypeOf(transport))]
    : [];

/** All that a transport can ask its device. */
export const questionsOf = (transport: object | null): string[] =>
  operationsOf(transport).filter((name) => name.startsWith('get'));
