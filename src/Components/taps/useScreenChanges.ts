import { useEffect } from 'react';
import { navigationRef } from '../../Utils/navigation';
import { sceneChanges } from '../../Utils/oneTap';

export function useScreenChanges(): void {
  useEffect(() => {
    let inFront: string | undefined;
    return navigationRef.addListener('state', () => {
      // Not for new parameters, which leave the screen where it is.
      const key = navigationRef.getCurrentRoute()?.key;
      if (key !== inFront) sceneChanges(true);
      inFront = key;
    });
  }, []);
}
