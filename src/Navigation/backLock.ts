const holders = new Set<unknown>();

/**
 * While anybody holds it, every screen ignores Android's back key. A dialog passes itself as the
 * holder, so that closing it leaves the lock of another dialog alone.
 */
export function forceDisableBackButton(on: boolean, holder: unknown = 'app'): void {
  if (on) holders.add(holder);
  else holders.delete(holder);
}

export const isBackButtonDisabled = (): boolean => holders.size > 0;
