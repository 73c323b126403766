import { useEffect } from 'react';
import { phone } from '../../Native/phone';

/** For what the user waits for without a touch: a phone that locks itself puts the app to sleep. */
export function useKeepAwakeWhile(isWaiting: boolean): void {
  useEffect(() => {
    if (!isWaiting) return;
    phone().window.keepAwake(true);
    return () => phone().window.keepAwake(false);
  }, [isWaiting]);
}
