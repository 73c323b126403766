/** A base class whose instances have the operations of a table, and no others. */
export function offering<Operations extends object>(operations: Operations): new () => Operations {
  class Offering {}
  Object.assign(Offering.prototype, operations);
  return Offering as new () => Operations;
}

/** An operation that callers find, though no device of this protocol answers it. */
export const stub = (message: string) => async (): Promise<never> => {
  throw new Error(message);
};
