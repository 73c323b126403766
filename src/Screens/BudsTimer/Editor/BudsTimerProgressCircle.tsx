import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor, isDark } from '../../../Logics/Theme/Theme';
import type { BudsTimerParam } from '../../../Transports/CommandTransport';
import { useRemainingTime } from '../../accessors/useBudsTimer';
import { remainTimerCircleString } from '../timerTimes';

const LINE = 10;

export function BudsTimerProgressCircle({ selectedTimer }: { selectedTimer: BudsTimerParam }) {
  const remaining = useRemainingTime(selectedTimer.timerId) ?? 0;
  const size = useAppSize().width / 2;
  const middle = size / 2;
  const ring = { cx: middle, cy: middle, r: middle - LINE / 2, strokeWidth: LINE, fill: 'none' };
  const round = 2 * Math.PI * ring.r;
  const [arc, track] = isDark()
    ? (['$surfaceTertiary', '$componentSecondary'] as const)
    : (['$componentSecondary', '$surfaceTertiary'] as const);

  return (
    <View role="timer" style={styles.centre}>
      <Svg aria-hidden width={size} height={size}>
        <Circle {...ring} stroke={getColor(track)} />
        <Circle
          {...ring}
          stroke={getColor(arc)}
          strokeDasharray={[(round * remaining) / Math.max(1, selectedTimer.time), round]}
          transform={`rotate(-90 ${middle} ${middle})`}
        />
      </Svg>
      <Text style={styles.time}>{remainTimerCircleString(remaining)}</Text>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  time: {
    position: 'absolute',
    fontSize: 22,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: '$textPrimary',
  },
});
