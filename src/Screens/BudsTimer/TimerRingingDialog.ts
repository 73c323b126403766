import { useEffect } from 'react';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { BudsTimerFunc } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import { logDebugError } from '../../Utils/log';

const followTimers = () =>
  void import('./ringingAlert').then((alert) => alert.followTimers()).catch(logDebugError);

/** Draws nothing itself: it speaks through the app's dialog host, over whatever screen is open. */
export function TimerRingingDialog() {
  useEffect(() => {
    const look = () => {
      const slots = BudsTimerFunc.getRefBudsTimer();
      if (slots.some(({ state }) => state.state === BudsTimerStateType.Ringing)) followTimers();
    };
    // It may have begun to ring while Android kept the app without screens.
    look();
    const stopListening = BudsTimerFunc.setOnBudsTimerState(followTimers);
    // A connection silences one timer; the other may ring on.
    const stopWatchingLink = ConnectionManagerFunc.setOnConnected(look);
    return () => {
      stopListening();
      stopWatchingLink();
    };
  }, []);
  return null;
}
