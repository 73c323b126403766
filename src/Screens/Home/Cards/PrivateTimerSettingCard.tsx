import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { ToggleSwitch } from '../../../Components/ToggleSwitch/ToggleSwitch';
import { testId } from '../../../Components/testId';
import { PrivateTimerSvg, VArrowSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { tapSettingCardOpenClose } from '../../../Logics/Analytics/HomeEvents';
import { logDeviceEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { timerWithSoundscape } from '../../../Logics/Analytics/SoundscapeEvents';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { DeviceFunctionType } from '../../../Models/HomeFunctions';
import { phone } from '../../../Native/phone';
import type { BudsTimerParam } from '../../../Transports/CommandTransport';
import { navigate } from '../../../Utils/navigation';
import { useRunningTimerIds, useSoonestTimerId } from '../../accessors/useBudsTimer';
import { RemainingTime } from '../../BudsTimer/RemainingTime';
import { startTimer, stopTimer } from '../../BudsTimer/timerRules';
import { useBudsTimerUseCase } from '../../BudsTimer/useBudsTimerUseCase';
import { SettingCard } from './SettingCard';
import { useSettingCardOpenState } from './useSettingCardOpenState';

const TIMER_EMPTY_HMS_TEXT = '-- : -- : --';
const OPENING_MS = 300;

const openScreen = () => navigate('BudsTimer');

/** Follows the card once it has finished moving. */
function useSettled(isOpen: boolean): boolean {
  const [settled, setSettled] = useState(isOpen);
  useEffect(() => {
    const { timers } = phone();
    const timer = timers.setTimeout(() => setSettled(isOpen), OPENING_MS);
    return () => timers.clearTimeout(timer);
  }, [isOpen]);
  return settled;
}

interface CellProps {
  timer: BudsTimerParam;
  isOn: boolean;
  onToggleSwitch: () => void;
}

const TimerCell = ({ timer, isOn, onToggleSwitch }: CellProps) => (
  <View style={styles.cell} testID={testId.budsTimerCell}>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.label}>
        {timer.labelName}
      </Text>
      <RemainingTime timer={timer} style={styles.time} />
    </View>
    <ToggleSwitch
      aria-label={timer.labelName}
      isSwitchOn={isOn}
      onChangeSwitch={onToggleSwitch}
      style={null}
    />
  </View>
);

const NoTimerCell = () => (
  <PressableOpacity
    aria-label={messages.RELAX_TIMER}
    onPress={openScreen}
    style={styles.cell}
    testID={testId.budsTimerCell}
  >
    <View style={styles.texts}>
      <Text style={styles.time}>{TIMER_EMPTY_HMS_TEXT}</Text>
      <Text style={styles.label}>{messages.RELAX_TIMER}</Text>
    </View>
    <VArrowSvg rotate={270} />
  </PressableOpacity>
);

const FooterTime = ({ timer }: { timer: BudsTimerParam | undefined }) =>
  timer ? (
    <View style={styles.footer}>
      <Text numberOfLines={1} style={styles.footerLabel}>
        {timer.labelName}
      </Text>
      <RemainingTime timer={timer} style={styles.footerTime} />
    </View>
  ) : (
    <Text style={styles.footerTime}>{TIMER_EMPTY_HMS_TEXT}</Text>
  );

/** The timers that run, or else the one used last, ready to start. */
export function PrivateTimerSettingCard() {
  const [isOpen, setOpen] = useSettingCardOpenState(DeviceFunctionType.PrivateTimer);
  const hasHeaderSwitch = !useSettled(isOpen);
  const timers = useBudsTimerUseCase();
  const runningIds = useRunningTimerIds();
  const soonestId = useSoonestTimerId();
  const isRunning = soonestId !== undefined;

  const saved = (id: string) => timers.timerList.find(({ timerId }) => timerId === id);
  const recent = saved(timers.recentTimerId) ?? timers.timerList[0];
  const running = (timerId: string) =>
    saved(timerId) ?? { timerId, labelName: '', time: 0, sound: 0 };
  const foremost = isRunning ? running(soonestId) : recent;
  const cells = isRunning ? runningIds.map(running) : recent && [recent];

  function report(method: 'start' | 'stop'): void {
    if (!getConnectedDevice() || !recent) return;
    const activeTimerLength = runningIds.length;
    logDeviceEvent('SetTimerOnHome', { settingTime: recent.time, method, activeTimerLength });
  }

  function toggle(timer: BudsTimerParam | undefined): void {
    if (!timer || !saved(timer.timerId)) return;
    if (isRunning) {
      stopTimer(timers, timer);
      report('stop');
    } else {
      startTimer(timers, timer, () => {
        report('start');
        timerWithSoundscape();
      });
    }
  }

  return (
    <SettingCard
      title={messages.PRIVATETIMER_TITLE}
      icon={<PrivateTimerSvg />}
      testId={testId.privateTimerSettingCard}
      isOpen={isOpen}
      onPressOpenClose={(open) => {
        setOpen(open);
        tapSettingCardOpenClose(open, 'PrivateTimer');
      }}
      onPressSetting={openScreen}
      toggle={
        hasHeaderSwitch && (
          <ToggleSwitch
            isSwitchOn={isRunning}
            onChangeSwitch={() => toggle(foremost)}
            style={null}
          />
        )
      }
      footerTitle={<FooterTime timer={foremost} />}
    >
      {cells?.map((timer) => (
        <TimerCell
          key={timer.timerId}
          timer={timer}
          isOn={isRunning}
          onToggleSwitch={() => toggle(timer)}
        />
      )) ?? <NoTimerCell />}
    </SettingCard>
  );
}

const styles = EStyleSheetWrapper.create({
  cell: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 12, color: '$textSecondary' },
  time: { fontSize: 22, color: '$textPrimary' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  footerLabel: { flexShrink: 1, maxWidth: '60%', fontSize: 14, color: '$textPrimary' },
  footerTime: { fontSize: 14, color: '$textSecondary' },
});
