/** A page allows a value of its own only to what is turned. */
export const withValue = (name: string, value: string) => ({ 'aria-label': `${name}: ${value}` });
