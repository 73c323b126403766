/** All that a transport can ask its device, by the names of the operations. */
export const questionsOf = (transport: object | null): string[] =>
  transport
    ? [
        ...Object.getOwnPropertyNames(transport),
        ...questionsOf(Object.getPrototypeOf(transport)),
      ].filter((name) => name.startsWith('get'))
    : [];
