import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Text } from '../../Components/Text';
import { TimerIconSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import type { BudsTimerParam } from '../../Transports/CommandTransport';
import { Caption } from './Caption';
import { RemainingTime } from './RemainingTime';

interface Props {
  /** In the order of their slots. */
  ids: string[];
  timerList: BudsTimerParam[];
  onPress: (timerId: string) => void;
}

/** The device's two slots, while at least one is taken. */
export function RunningTimers({ ids, timerList, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { paddingBottom: 16 + bottom }]}>
      <Caption icon={TimerIconSvg} text={messages.ACTIVE_TIMER} />
      {ids.map((timerId) => (
        <PressableOpacity key={timerId} onPress={() => onPress(timerId)} style={styles.slot}>
          <Text numberOfLines={1} style={styles.label}>
            {timerList.find((timer) => timer.timerId === timerId)?.labelName}
          </Text>
          <RemainingTime timer={{ timerId, time: 0 }} style={styles.time} />
        </PressableOpacity>
      ))}
      {ids.length === 1 && <View style={[styles.slot, styles.free]} />}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  panel: { gap: 8, paddingTop: 12, paddingHorizontal: 20, backgroundColor: '$backgroundSecondary' },
  slot: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '$textSecondary',
    backgroundColor: '$backgroundPrimary',
  },
  free: { borderStyle: 'dashed', opacity: 0.6, backgroundColor: 'transparent' },
  label: { flex: 1, fontSize: 15, color: '$textPrimary' },
  time: { fontSize: 20, color: '$textPrimary' },
});
