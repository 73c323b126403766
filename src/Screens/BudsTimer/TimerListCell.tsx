import { Animated, View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Pressable } from '../../Components/pressables';
import { Text } from '../../Components/Text';
import { ToggleSwitch } from '../../Components/ToggleSwitch/ToggleSwitch';
import { A2dpIconSvg, DeleteIconSvg, TimerIconSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { alert_01 } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import type { BudsTimerParam } from '../../Transports/CommandTransport';
import { alarmSoundLabels } from './alarmSounds';
import { Caption } from './Caption';
import { time2Hour, time2Minute } from './timerTimes';
import { useSwipe } from './useSwipe';

export const CELL_HEIGHT = 76;
const DELETE_WIDTH = 72;

/** Such as "1hr30min". */
function lengthText(time: number): string {
  const hours = time2Hour(time);
  const hoursText = `${hours}${hours >= 2 ? messages.OP_10_03 : messages.OP_10_02}`;
  return `${hours > 0 ? hoursText : ''}${time2Minute(time)}${messages.OP_10_01}`;
}

interface Props {
  data: BudsTimerParam;
  isSwitchOn: boolean;
  onChangeSwitch: (isOn: boolean) => void;
  onPressDeleteTimer: () => void;
  onPressEdit: () => void;
}

export function TimerListCell({ data, isSwitchOn, ...on }: Props) {
  const { shift, isOpen, setOpen, panHandlers } = useSwipe(DELETE_WIDTH);
  return (
    <View style={styles.cell}>
      <Animated.View
        {...panHandlers}
        style={[styles.slide, { transform: [{ translateX: shift }] }]}
      >
        <Pressable
          role="button"
          onPress={() => (isOpen ? setOpen(false) : on.onPressEdit())}
          style={styles.texts}
        >
          <Text numberOfLines={1} style={styles.label}>
            {data.labelName}
          </Text>
          <View style={styles.details}>
            <Caption icon={TimerIconSvg} text={lengthText(data.time)} />
            <Caption icon={A2dpIconSvg} text={alarmSoundLabels()[data.sound]?.trim() ?? ''} />
          </View>
        </Pressable>
        <ToggleSwitch
          aria-label={data.labelName}
          isSwitchOn={isSwitchOn}
          onChangeSwitch={(isOn) => !isOpen && getConnectedDevice() && on.onChangeSwitch(isOn)}
        />
      </Animated.View>
      <PressableOpacity
        aria-label={`${messages.TIMER_DELETE_ALERT}: ${data.labelName}`}
        onPress={on.onPressDeleteTimer}
        // A keyboard cannot swipe.
        onFocus={() => setOpen(true)}
        onBlur={() => setOpen(false)}
        style={styles.delete}
      >
        <DeleteIconSvg />
      </PressableOpacity>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  cell: {
    height: CELL_HEIGHT,
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderColor: '$surfaceSecondary',
  },
  slide: { flex: 1, zIndex: 1, backgroundColor: '$backgroundPrimary' },
  texts: { flex: 1, justifyContent: 'center', gap: 6, paddingLeft: 20, paddingRight: 80 },
  label: { fontSize: 17, color: '$textPrimary' },
  details: { flexDirection: 'row', gap: 16 },
  delete: {
    position: 'absolute',
    top: 1,
    right: 1,
    bottom: 1,
    width: DELETE_WIDTH - 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: alert_01,
  },
});
