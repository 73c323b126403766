import { useEffect, useRef } from 'react';

/** Runs the action once, after the component is first on the screen. */
export function useMountEffect(action: () => void): void {
  const hasRun = useRef(false);
  useEffect(() => {
    if (hasRun.current) return;
    hasRun.current = true;
    action();
  });
}
