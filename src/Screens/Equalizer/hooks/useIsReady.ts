import { useEffect, useState } from 'react';
import { phone } from '../../../Native/phone';

/** False at the first draw, so that a screen begins to move in before its heavy part is drawn. */
export function useIsReady(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const { timers } = phone();
    const timer = timers.setTimeout(() => setReady(true), 5);
    return () => timers.clearTimeout(timer);
  }, []);
  return isReady;
}
