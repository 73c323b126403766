/** In a browser, keys begin a press as a finger does. */
export const untouched = (_press: () => void) => (): void => {};
