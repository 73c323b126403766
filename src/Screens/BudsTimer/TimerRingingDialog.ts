import { useEffect } from 'react';
import { BudsTimerFunc } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { logDebugError } from '../../Utils/log';

/** Draws nothing itself: it speaks through the app's dialog host, over whatever screen is open. */
export function TimerRingingDialog() {
  useEffect(
    () =>
      BudsTimerFunc.setOnBudsTimerState((change) => {
        import('./ringingAlert')
          .then(({ onTimerState }) => onTimerState(change))
          .catch(logDebugError);
      }),
    [],
  );
  return null;
}
