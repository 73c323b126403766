import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** An app in the background must let go of the camera. */
export function useIsAppActive(): boolean {
  const [isActive, setActive] = useState(AppState.currentState === 'active');
  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) => setActive(state === 'active'));
    return () => changes.remove();
  }, []);
  return isActive;
}
