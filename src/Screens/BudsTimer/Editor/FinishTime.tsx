import { useEffect, useState } from 'react';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../../Native/phone';
import type { BudsTimerParam } from '../../../Transports/CommandTransport';
import { useRemainingTime } from '../../accessors/useBudsTimer';
import { createEndTime, displayEndTime } from '../timerTimes';

/** When the alarm will sound. For a timer that has not started, that moves on with the clock. */
export function FinishTime({ timer, isHeld }: { timer: BudsTimerParam; isHeld: boolean }) {
  const remaining = useRemainingTime(timer.timerId);
  const followsClock = remaining === undefined && !isHeld;
  const [, redrawAtMinute] = useState(-1);
  useEffect(() => {
    if (!followsClock) return;
    const { timers } = phone();
    const check = timers.setInterval(() => redrawAtMinute(createEndTime(0).getMinutes()), 1000);
    return () => timers.clearInterval(check);
  }, [followsClock]);

  return (
    <Text style={styles.text}>
      {`${messages.TIMER_FINISH_TIME} ${displayEndTime(remaining ?? timer.time)}`}
    </Text>
  );
}

const styles = EStyleSheetWrapper.create({
  text: { marginBottom: 12, fontSize: 13, textAlign: 'center', color: '$textSecondary' },
});
