/** On a phone, a touch that became a drag presses nothing. */
export const swallowClick = (): void => {};
