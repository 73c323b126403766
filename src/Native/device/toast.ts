/** Only Android has toasts. */
export function toast(_text: string): void {}
