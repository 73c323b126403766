import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../../Components/Text';
import type { BudsTimerParam } from '../../Transports/CommandTransport';
import { useRemainingTime } from '../accessors/useBudsTimer';
import { remainTimeStringHms } from './timerTimes';

interface Props {
  timer: Pick<BudsTimerParam, 'timerId' | 'time'>;
  style: StyleProp<TextStyle>;
}

/** The time left, or the whole time of a timer that does not run. Nothing else redraws each second. */
export const RemainingTime = ({ timer, style }: Props) => (
  <Text style={[styles.digits, style]}>
    {remainTimeStringHms(useRemainingTime(timer.timerId) ?? timer.time)}
  </Text>
);

const styles = StyleSheet.create({ digits: { fontVariant: ['tabular-nums'] } });
