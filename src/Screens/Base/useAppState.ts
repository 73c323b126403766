import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { phone } from '../../Native/phone';
import { logDebug } from '../../Utils/log';

export interface AppStateEvents {
  onAppForeground?: () => void;
  onAppBackground?: () => void;
}

/** Tells the screen in front when the app goes to the background and comes back. */
export function useAppState({ onAppForeground, onAppBackground }: AppStateEvents = {}): void {
  const lastState = useRef(phone().app.state);
  const latest = useRef({ onAppForeground, onAppBackground });
  latest.current = { onAppForeground, onAppBackground };

  useFocusEffect(
    useCallback(() => {
      const subscription = phone().app.addListener((state) => {
        // From "inactive" too: on iOS a system sheet or an incoming call had been in front.
        if (lastState.current !== 'active' && state === 'active') {
          logDebug('appBecomeForeground');
          latest.current.onAppForeground?.();
        } else if (state === 'background') {
          logDebug('appEnterBackground');
          latest.current.onAppBackground?.();
        }
        lastState.current = state;
      });
      return () => subscription.remove();
    }, []),
  );
}
