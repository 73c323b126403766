import { useCallback, useEffect, useRef } from 'react';

/** For what follows a wait, and must not happen once the calling component has gone. */
export function useIsMounted(): () => boolean {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
}
