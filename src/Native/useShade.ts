import { useEffect, useState } from 'react';

/** Most changes of a setting are over by then. */
const DARKENS_AFTER_MS = 300;
/** Longer than the pause between two steps that each show the overlay. */
const CLEARS_AFTER_MS = 200;

/**
 * When an overlay that takes the touches also darkens the app: not for a short wait, which would flash,
 * and without a gap between two waits.
 */
export function useShade(isShown: boolean): boolean {
  const [isDark, setDark] = useState(false);
  useEffect(() => {
    const ms = isShown ? DARKENS_AFTER_MS : CLEARS_AFTER_MS;
    const timer = setTimeout(() => setDark(isShown), ms);
    return () => clearTimeout(timer);
  }, [isShown]);
  return isDark;
}
