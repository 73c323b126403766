import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NameDialog as RenameDialog } from '../../Components/Dialog/NameDialog';
import { HeaderIconButton } from '../../Components/Header/HeaderIconButton';
import { HeaderDescription } from '../../Components/HeaderDescription';
import { Text } from '../../Components/Text';
import { PlusMinusSvg } from '../../Icons';
import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { alertConfirm } from '../../Logics/Alerts/Alerts';
import { confirmSetting } from '../../Logics/Alerts/confirmSetting';
import { logDeviceEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { BudsTimerFunc } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { Coverable } from '../../Navigation/Coverable';
import type { BudsTimerParam } from '../../Transports/CommandTransport';
import { logDebugError } from '../../Utils/log';
import { goBackSafe, useNavigation } from '../../Utils/navigation';
import { useRunningTimerIds } from '../accessors/useBudsTimer';
import { Page } from '../Base/Page';
import { useAppState } from '../Base/useAppState';
import { useHeaderBack } from '../Base/useHeaderBack';
import { useScreenBase } from '../Base/useScreenBase';
import { AlarmSoundDialog } from './AlarmSoundDialog';
import { BudsTimerHalfModal } from './Editor/BudsTimerHalfModal';
import { RunningTimers } from './RunningTimers';
import { CELL_HEIGHT, TimerListCell } from './TimerListCell';
import { startTimer, stopTimer } from './timerRules';
import { type BudsTimerUseCase, stopPreview, useBudsTimerUseCase } from './useBudsTimerUseCase';

const MOST_TIMERS = 10;

async function askToDelete(timers: BudsTimerUseCase, timer: BudsTimerParam): Promise<void> {
  if (timers.isActive(timer.timerId)) return alertConfirm(messages.TIMER_DELETE_ERROR);
  const isAgreed = await confirmSetting({
    message: withName(messages.TIMER_DELETE_CHECK, timer.labelName, 'xxx'),
    yes: messages.TIMER_DELETE_ALERT,
    no: messages.BU_23,
    isDestructive: true,
    isNoFirst: true,
  });
  if (isAgreed) await timers.deleteData(timer);
}

export function BudsTimerScreen() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const timers = useBudsTimerUseCase();
  const { timerList, selectedTimer, isSyncing } = timers;
  const runningIds = useRunningTimerIds();
  const [isSheetShown, showSheet] = useState(false);
  const [isRenaming, showRenameDialog] = useState(false);
  const [isChoosingSound, showSoundDialog] = useState(false);
  const [screenHeight, setScreenHeight] = useState(Infinity);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);

  const update = (timer: BudsTimerParam) => void timers.update(timer).catch(logDebugError);

  const start = (timer: BudsTimerParam) =>
    startTimer(timers, timer, () => {
      // The panel that comes with the first timer may cover its row.
      if (BudsTimerFunc.getRefRemainingTimes().length !== 1) return;
      list.current?.scrollTo({ y: timerList.indexOf(timer) * CELL_HEIGHT, animated: true });
    });

  function open(selecting: Promise<void>): void {
    selecting.catch(logDebugError);
    showSheet(true);
  }

  function add(): void {
    if (timerList.length < MOST_TIMERS) open(timers.add());
    else alertConfirm(messages.TIMER_ADD_ALERT1);
  }

  function back(): void {
    if (isSheetShown) {
      showSheet(false);
      return;
    }
    goBackSafe(navigation);
    logDeviceEvent('SavedTimerListLength', { length: timerList.length });
  }

  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: back } });
  useHeaderBack(back);
  useAppState({ onAppBackground: () => isChoosingSound && stopPreview() });
  useLayoutEffect(() =>
    navigation.setOptions({
      headerRight: () => (
        <HeaderIconButton name={messages.BU_41} disabled={isSheetShown || isSyncing} onPress={add}>
          <PlusMinusSvg type="plus" size={22} />
        </HeaderIconButton>
      ),
    }),
  );

  return (
    <Page title={messages.PRIVATETIMER_TITLE}>
      <View
        style={styles.fill}
        onLayout={({ nativeEvent }) => setScreenHeight(nativeEvent.layout.height)}
      >
        <Coverable isCovered={isSheetShown}>
          <HeaderDescription messages={messages.BUDSTIMER_DESCRIPTION} />
          {!isSyncing && (
            <ScrollView ref={list} style={styles.fill}>
              {timerList.length === 0 && <Text style={styles.none}>{messages.NO_TIMER}</Text>}
              {timerList.map((timer) => (
                <TimerListCell
                  key={timer.timerId}
                  data={timer}
                  isSwitchOn={runningIds.includes(timer.timerId)}
                  onChangeSwitch={(isOn) => (isOn ? start(timer) : stopTimer(timers, timer))}
                  onPressEdit={() => open(timers.edit(timer.timerId))}
                  onPressDeleteTimer={() => void askToDelete(timers, timer).catch(logDebugError)}
                />
              ))}
              <View style={{ height: bottom }} />
            </ScrollView>
          )}
          {!isSyncing && runningIds.length > 0 && (
            <RunningTimers
              ids={runningIds}
              timerList={timerList}
              onPress={(timerId) => open(timers.edit(timerId))}
            />
          )}
        </Coverable>
      </View>
      <BudsTimerHalfModal
        selectedTimer={selectedTimer}
        isShowModal={isSheetShown}
        screenHeight={screenHeight}
        onChangeShowModal={showSheet}
        onRenameDialogShow={showRenameDialog}
        onSoundDialogShow={showSoundDialog}
        onStartTimer={() => start(selectedTimer)}
        onStopTimer={(timer) => stopTimer(timers, timer)}
        onUpdateTimer={update}
      />
      <AlarmSoundDialog
        visible={isChoosingSound}
        sound={selectedTimer.sound}
        onChoose={(sound) => {
          update({ ...selectedTimer, sound });
          void timers.playSound(sound);
        }}
        onClose={() => {
          showSoundDialog(false);
          stopPreview();
        }}
      />
      <RenameDialog
        visible={isRenaming}
        title={messages.CHANGE_NAME_TITLE}
        inputPreText={selectedTimer.labelName}
        autoFocus
        onPressCancel={() => showRenameDialog(false)}
        onPressSave={(labelName) => {
          showRenameDialog(false);
          update({ ...selectedTimer, labelName });
        }}
      />
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  fill: { flex: 1 },
  none: { padding: 32, fontSize: 14, textAlign: 'center', color: '$textSecondary' },
});
