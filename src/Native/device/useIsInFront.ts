import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** An app in the background must let go of the camera. */
export function useIsInFront(): boolean {
  const [isInFront, setInFront] = useState(AppState.currentState === 'active');
  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) => setInFront(state === 'active'));
    return () => changes.remove();
  }, []);
  return isInFront;
}
