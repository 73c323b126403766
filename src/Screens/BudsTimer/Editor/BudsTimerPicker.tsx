import { StyleSheet, View } from 'react-native';
import { Wheel } from '../../../Components/Wheel/Wheel';
import { messages } from '../../../Localization/messages';
import type { BudsTimerParam } from '../../../Transports/CommandTransport';
import { isAndroid } from '../../../Utils/Platform';
import { time2Hour, time2Minute } from '../timerTimes';

const MOST_HOURS = 5;

/** From one minute to five hours. */
const totalSeconds = (hours: number, minutes: number) =>
  Math.max(1, hours * 60 + (hours === MOST_HOURS ? 0 : minutes)) * 60;

interface Props {
  selectedTimer: BudsTimerParam;
  onUpdateTimer: (timer: BudsTimerParam) => void;
  onTurning: (isTurning: boolean) => void;
}

export function BudsTimerPicker({ selectedTimer, onUpdateTimer, onTurning }: Props) {
  const hours = time2Hour(selectedTimer.time);
  const minutes = time2Minute(selectedTimer.time);
  const pick = (time: number) => onUpdateTimer({ ...selectedTimer, time });
  return (
    <View key={selectedTimer.timerId} style={styles.wheels}>
      <Wheel
        min={0}
        max={MOST_HOURS}
        value={hours}
        unit={isAndroid() && hours >= 2 ? messages.OP_10_03 : messages.OP_10_02}
        onChange={(picked) => pick(totalSeconds(picked, minutes))}
        onTurning={onTurning}
      />
      <Wheel
        min={isAndroid() && hours === 0 ? 1 : 0}
        max={59}
        value={minutes}
        unit={messages.OP_10_01}
        disabled={hours === MOST_HOURS}
        onChange={(picked) => pick(totalSeconds(hours, picked))}
        onTurning={onTurning}
      />
    </View>
  );
}

const styles = StyleSheet.create({ wheels: { flexDirection: 'row', gap: 20 } });
