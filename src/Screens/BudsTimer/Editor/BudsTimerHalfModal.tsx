import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FunctionTextButton } from '../../../Components/Buttons/FunctionTextButton';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Divider } from '../../../Components/Divider';
import { HANDLE_HEIGHT, HalfModal } from '../../../Components/HalfModal/HalfModal';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { useReaderInside } from '../../../Components/useReaderInside';
import { whileHeld } from '../../../Components/whileHeld';
import { A2dpIconSvg, LabelIconSvg, TimerIconSvg, VArrowSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../../Native/phone';
import type { BudsTimerParam } from '../../../Transports/CommandTransport';
import { getNavigationDefaultHeaderHeight } from '../../../Utils/Platform';
import { useRunningTimerIds } from '../../accessors/useBudsTimer';
import { alarmSoundLabels } from '../alarmSounds';
import { Caption } from '../Caption';
import { BudsTimerPicker } from './BudsTimerPicker';
import { BudsTimerProgressCircle } from './BudsTimerProgressCircle';
import { FinishTime } from './FinishTime';

/** Handle, title and both buttons. */
const FRAME_HEIGHT = 238;
const CLOSE_HEIGHT = 60;
const SHORTEST_TIME = 60;

/** A small phone does without "Close", and a smaller one scrolls as well. */
function useSheetLayout(screenHeight: number) {
  const { width, height: windowHeight, height_body: body } = useAppSize();
  const { top, bottom } = useSafeAreaInsets();
  const height =
    Math.min(screenHeight, windowHeight - getNavigationDefaultHeaderHeight() - top) - 5;
  const room = height - (FRAME_HEIGHT + bottom);
  const need = 80 + (width / 2 + 35) + 84;
  const scrolls = need >= room + CLOSE_HEIGHT;
  return { width, height, body, bottom, hasClose: room > need, scrolls };
}

/** No wheel that has been let go runs longer. */
const LONGEST_RUN_MS = 4000;

/** Whoever lets a wheel run means the time that it comes to: what is pressed meanwhile waits for it. */
function useWheels(start: () => void, isClosing: boolean) {
  const [turning, setTurning] = useState(0);
  const [isStartWaiting, setStartWaiting] = useState(false);
  const startNow = useEffectEvent(start);
  const isAwaited = turning > 0 && (isStartWaiting || isClosing);
  useEffect(() => {
    if (!isAwaited) return;
    // Android tells no end of a drag that the system takes away.
    const { timers } = phone();
    const timer = timers.setTimeout(() => setTurning(0), LONGEST_RUN_MS);
    return () => timers.clearTimeout(timer);
  }, [isAwaited]);
  useEffect(() => {
    if (!isStartWaiting || turning > 0) return;
    setStartWaiting(false);
    startNow();
  }, [isStartWaiting, turning]);
  return {
    isTurning: turning > 0,
    onTurning: (isTurning: boolean) =>
      setTurning((count) => Math.max(0, count + (isTurning ? 1 : -1))),
    startAtRest: () => setStartWaiting(true),
  };
}

interface RowProps {
  caption: ReactNode;
  /** Absent while the timer runs. */
  onPress: (() => void) | undefined;
  children: ReactNode;
}

const Row = ({ caption, onPress, children }: RowProps) => (
  <PressableOpacity disabled={!onPress} onPress={onPress} style={styles.row}>
    {caption}
    <View style={styles.value}>{children}</View>
  </PressableOpacity>
);

interface Props {
  selectedTimer: BudsTimerParam;
  isShowModal: boolean;
  /** What the header leaves, which is less than usual under a tall one. */
  screenHeight: number;
  onRenameDialogShow: (isShown: boolean) => void;
  onSoundDialogShow: (isShown: boolean) => void;
  onChangeShowModal: (isShown: boolean) => void;
  onStartTimer: () => void;
  onStopTimer: (timer: BudsTimerParam) => void;
  onUpdateTimer: (timer: BudsTimerParam) => void;
}

/** One timer: its editor, or its details while it runs. */
export function BudsTimerHalfModal({
  selectedTimer: timer,
  isShowModal,
  screenHeight,
  ...on
}: Props) {
  const { width, height, body, bottom, hasClose, scrolls } = useSheetLayout(screenHeight);
  const isRunning = useRunningTimerIds().includes(timer.timerId);
  const [isHeld, setHeld] = useState(false);
  const { isTurning, onTurning, startAtRest } = useWheels(on.onStartTimer, !isShowModal);
  const button = { height: 44, width: width - 100 };
  const close = () => on.onChangeShowModal(false);
  const readerStart = useReaderInside(isShowModal);
  const whenEditable = (show: (isShown: boolean) => void) =>
    isRunning ? undefined : () => show(true);

  return (
    <HalfModal
      height={height}
      upperLimit={height}
      isShow={isShowModal || isTurning}
      lockPanResponder={isHeld}
      onMove={(up) => height + up < body / 4 && close()}
      onEndMove={(up, speed) =>
        on.onChangeShowModal(Math.abs(speed) > 1 ? speed < 0 : height + up > body * 0.75)
      }
      onPressHandle={hasClose ? undefined : close}
      aria-label={hasClose ? undefined : messages.BU_23}
    >
      {/* Keeps its height, and slides out at the bottom when the sheet is drawn down. */}
      <View
        style={[styles.content, { height: height - HANDLE_HEIGHT, paddingBottom: 16 + bottom }]}
      >
        <Text {...readerStart} role="heading" style={styles.title}>
          {isRunning ? messages.ACTIVE_HALFMODAL_TITLE : messages.HALFMODAL_TITLE}
        </Text>
        <Divider />
        <View {...(scrolls && whileHeld(setHeld))} style={styles.middle}>
          <ScrollView
            scrollEnabled={scrolls}
            fadingEdgeLength={scrolls ? 40 : 0}
            contentContainerStyle={styles.rows}
          >
            <Row
              caption={<Caption icon={LabelIconSvg} text={messages.HALFMODAL_TIMERLABEL} />}
              onPress={whenEditable(on.onRenameDialogShow)}
            >
              <Text numberOfLines={1} style={[styles.text, !isRunning && styles.editable]}>
                {timer.labelName}
              </Text>
            </Row>
            <Divider />
            <View style={styles.timeCaption}>
              <Caption
                icon={TimerIconSvg}
                text={isRunning ? messages.HALFMODAL_REMAINTIME : messages.HALFMODAL_SETTINGTIME}
              />
            </View>
            <View style={[styles.time, { minHeight: width / 2 + 16 }]}>
              {isRunning ? (
                <BudsTimerProgressCircle selectedTimer={timer} />
              ) : (
                <View {...whileHeld(setHeld)}>
                  <BudsTimerPicker
                    selectedTimer={timer}
                    onUpdateTimer={on.onUpdateTimer}
                    onTurning={onTurning}
                  />
                </View>
              )}
            </View>
            <FinishTime timer={timer} isHeld={isHeld} />
            <Divider />
            <Row
              caption={<Caption icon={A2dpIconSvg} text={messages.ALARM} />}
              onPress={whenEditable(on.onSoundDialogShow)}
            >
              <Text numberOfLines={1} style={styles.text}>
                {alarmSoundLabels()[timer.sound]?.trim()}
              </Text>
              {!isRunning && <VArrowSvg rotate={270} size={20} />}
            </Row>
          </ScrollView>
        </View>
        <View style={styles.buttons}>
          <FunctionTextButton
            {...button}
            type="secondary"
            title={isRunning ? messages.REC_STOP : messages.TIMER_START}
            enabled={isRunning || timer.time >= SHORTEST_TIME}
            onPress={() => (isRunning ? on.onStopTimer(timer) : startAtRest())}
          />
          {hasClose && (
            <FunctionTextButton
              {...button}
              type="secondaryLowTone"
              title={messages.BU_23}
              onPress={close}
            />
          )}
        </View>
      </View>
    </HalfModal>
  );
}

const styles = EStyleSheetWrapper.create({
  content: { width: '100%' },
  title: {
    marginBottom: 14,
    fontSize: 16,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '$textPrimary',
  },
  middle: { flex: 1 },
  rows: { flexGrow: 1, paddingHorizontal: 20 },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 16 },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  text: { flexShrink: 1, fontSize: 16, color: '$textPrimary' },
  editable: { textDecorationLine: 'underline' },
  timeCaption: { paddingTop: 14 },
  time: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: { gap: 16, paddingTop: 12 },
});
