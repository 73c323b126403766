/** When a timer may start, and what is reported of it: the same on the home and on the timers' screen. */
import { joinSentences } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { alertConfirm, showErrorPopup } from '../../Logics/Alerts/Alerts';
import { confirmSetting } from '../../Logics/Alerts/confirmSetting';
import { logDeviceEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { BatteryInfoFunc } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BudsTimerFunc } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import type { BudsTimerParam } from '../../Transports/CommandTransport';
import { createEndTime } from './timerTimes';
import type { BudsTimerUseCase } from './useBudsTimerUseCase';

const SLOTS = 2;
const DEFAULT_LOW_BATTERY_PERCENT = 30;

/** A battery that has not been read yet counts as low. */
function startTimerWithDeviceCheck(device: NkDevice, onStart: () => void): void {
  const low = device.modelInfo.lowBatteryPercent ?? DEFAULT_LOW_BATTERY_PERCENT;
  if (BatteryInfoFunc.getRefBatteryInfo().primaryLevel > low) {
    onStart();
    return;
  }
  void confirmSetting({
    message: joinSentences(messages.TIMER_LOWBATTERY_ALERT, messages.TIMER_POWEROFF_ALERT),
    yes: messages.BU_09,
    no: messages.BU_23,
    isNoFirst: true,
  }).then((isAgreed) => isAgreed && onStart());
}

/** `onTried` follows each start that has passed the checks, whether the device took it or not. */
export function startTimer(
  { start, isBlockUpdate }: BudsTimerUseCase,
  timer: BudsTimerParam,
  onTried: () => void,
): void {
  const device = getConnectedDevice();
  if (!device || isBlockUpdate) return;
  const running = BudsTimerFunc.getRefRemainingTimes();
  const report = () => {
    logDeviceEvent('StartTimer', {
      device: device.modelInfo.modelName,
      timerId: timer.timerId,
      settingTime: timer.time,
      settingSound: timer.sound + 1,
      settingLabel: timer.labelName === messages.NEW_TIMER_LABEL ? 'Not Changed' : 'Changed',
      currentTime: createEndTime(0).toString(),
    });
    onTried();
  };

  if (running.length >= SLOTS) alertConfirm(messages.ACTIBE_TwoTIMER);
  // The two would ring together.
  else if (running.some(({ state }) => Math.abs(state.remainingTime - timer.time) <= 1))
    showErrorPopup();
  else startTimerWithDeviceCheck(device, () => void start(timer).then(report));
}

export function stopTimer({ stop }: BudsTimerUseCase, timer: BudsTimerParam): void {
  const { timerId } = timer;
  const slot = BudsTimerFunc.getRefRemainingTimes().find(({ param }) => param.timerId === timerId);
  void stop(timer);
  logDeviceEvent('StopTimer', {
    timerId,
    ...(slot && { remainTime: slot.state.remainingTime }),
  });
}
