import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStateRef } from '../../Components/useStateRef';
import { messages } from '../../Localization/messages';
import {
  getDeviceAppList,
  saveDeviceAppSetting,
} from '../../Logics/ConnectedDevice/DeviceAppSettings';
import { DEFAULT_TIMER_ID } from '../../Logics/DeviceSettings/BudsTimer/BudsTiemrState';
import { BudsTimerFunc } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import { phone } from '../../Native/phone';
import type { BudsTimerParam } from '../../Transports/CommandTransport';
import { logDebug, logDebugError, logDebugYellowBox } from '../../Utils/log';
import { useAppState } from '../Base/useAppState';
import { enabledSlots, takeEndTimesFromSlots, updateRemainingTimes } from './countdown';
import { createEndTime, msec2Sec } from './timerTimes';

const TICK_MS = 200;

/** A damaged one counts as absent. */
const isTimer = ({ timerId, labelName, time, sound }: Partial<BudsTimerParam>) =>
  typeof timerId === 'string' &&
  typeof labelName === 'string' &&
  Number.isFinite(time) &&
  Number.isFinite(sound);

const storedTimers = (): BudsTimerParam[] =>
  (getDeviceAppList('budsTimerData') ?? []).filter(isTimer);
const find = (list: BudsTimerParam[], id: string) => list.find(({ timerId }) => timerId === id);

/** Its id is the present second, in the twelve digits that a device can keep. */
const newTimer = (): BudsTimerParam => ({
  labelName: messages.NEW_TIMER_LABEL,
  timerId: `${DEFAULT_TIMER_ID}${msec2Sec(phone().timers.now())}`.slice(-DEFAULT_TIMER_ID.length),
  time: 300,
  sound: 0,
});

/** What runs on the device is as the device tells it, also a timer that another phone has set. */
function withRunning(saved: BudsTimerParam[]): BudsTimerParam[] {
  const running = enabledSlots().map(({ param }) => ({ ...param }));
  return [
    ...running.filter(({ timerId }) => !find(saved, timerId)),
    ...saved.map((timer) => find(running, timer.timerId) ?? timer),
  ];
}

export const stopPreview = () => void BudsTimerFunc.pauseBudsTimerSound().catch(logDebugError);

async function playSound(index: number): Promise<void> {
  try {
    await BudsTimerFunc.pauseBudsTimerSound();
    await BudsTimerFunc.playBudsTimerSound(index);
    logDebugYellowBox('Play Sound Executed!!');
  } catch (error) {
    logDebugError(error);
  }
}

const isActive = (timerId: string) =>
  BudsTimerFunc.getRefRemainingTimes().some(({ param }) => param.timerId === timerId);

/**
 * The user's timers, which may be more than the device's two slots. Only the use case of the screen in
 * front counts down. It does not redraw with the slots: their accessors do.
 */
export function useBudsTimerUseCase() {
  const [timerList, setTimerList] = useState<BudsTimerParam[]>([]);
  const [selectedId, setSelectedId] = useState(DEFAULT_TIMER_ID);
  const [recentId, setRecentId] = useState('');
  const [isBlockUpdate, setBlockUpdate] = useState(false);
  const [isSyncing, setSyncing, getIsSyncing] = useStateRef(true);
  // What is known of the slots serves when the device does not answer the first reload.
  const [endTimes] = useState(() => takeEndTimesFromSlots(new Map()));
  const [reload] = useState({ latest: Promise.resolve() });

  /** Card and screen each show a copy, but change the list as it is stored now. */
  const changeList = useCallback((change: (stored: BudsTimerParam[]) => BudsTimerParam[]) => {
    const list = change(storedTimers());
    setTimerList(list);
    return saveDeviceAppSetting('budsTimerData', list);
  }, []);

  const loadAppSavedTimer = useCallback(() => {
    setSyncing(true);
    setTimerList(storedTimers());
    setRecentId(BudsTimerFunc.getRefRecentTimerId());
    const takeSlots = () => {
      takeEndTimesFromSlots(endTimes);
      if (endTimes.size > 0) changeList(withRunning).catch(logDebugError);
    };
    const loading: Promise<void> = BudsTimerFunc.queryParameters()
      .then(takeSlots, logDebugError)
      .then(() => setSyncing(reload.latest !== loading));
    reload.latest = loading;
  }, [changeList, endTimes, reload, setSyncing]);

  useAppState({ onAppForeground: loadAppSavedTimer });
  useFocusEffect(
    useCallback(() => {
      loadAppSavedTimer();
      // Started at the earbuds or by another phone: the news tells neither which timer nor its time.
      const stopListening = BudsTimerFunc.setOnBudsTimerState(({ state }) => {
        if (state === BudsTimerStateType.Enabled) loadAppSavedTimer();
      });
      const { timers } = phone();
      const tick = timers.setInterval(() => {
        if (endTimes.size === 0) return;
        if (getIsSyncing()) logDebug('budsTimer: getIsSyncing() === true');
        else updateRemainingTimes(endTimes);
      }, TICK_MS);
      return () => {
        timers.clearInterval(tick);
        stopListening();
        stopPreview();
      };
    }, [loadAppSavedTimer, endTimes, getIsSyncing]),
  );

  async function update(param: BudsTimerParam): Promise<void> {
    if (!find(storedTimers(), param.timerId)) return;
    await changeList((list) => list.map((timer) => find([param], timer.timerId) ?? timer));
  }

  /** Tells of no failure: the slots show what the device has taken. */
  async function switchTimer(param: BudsTimerParam, isOn: boolean): Promise<void> {
    const { timerId } = param;
    setBlockUpdate(true);
    // The replies to a reload would overwrite the slot that is being written.
    if (getIsSyncing()) await reload.latest;
    const formerEnd = endTimes.get(timerId);
    update(param).catch(logDebugError);
    try {
      if (isOn) {
        endTimes.set(timerId, createEndTime(param.time).getTime());
        await BudsTimerFunc.mutateParameters(param);
      } else {
        endTimes.delete(timerId);
      }
      const { Enabled, Disabled } = BudsTimerStateType;
      await BudsTimerFunc.mutateState(timerId, isOn ? Enabled : Disabled);
      setRecentId(timerId);
      BudsTimerFunc.setRecentId(timerId);
    } catch (error) {
      logDebugError(error);
      if (formerEnd === undefined) endTimes.delete(timerId);
      else endTimes.set(timerId, formerEnd);
    } finally {
      setBlockUpdate(false);
    }
  }

  return {
    timerList,
    selectedTimer: find(timerList, selectedId) ?? newTimer(),
    isBlockUpdate,
    isSyncing,
    recentTimerId: find(timerList, recentId) ? recentId : '',
    update,
    playSound,
    isActive,
    start: (param: BudsTimerParam) => switchTimer(param, true),
    stop: (param: BudsTimerParam) => switchTimer(param, false),

    async add(): Promise<void> {
      const timer = newTimer();
      if (find(storedTimers(), timer.timerId)) throw new Error('duplicate timer id.');
      setSelectedId(timer.timerId);
      await changeList((list) => [...list, timer]);
    },

    async edit(timerId: string): Promise<void> {
      if (!find(timerList, timerId)) throw new Error('Set Selected Data Failed');
      setSelectedId(timerId);
    },

    async deleteData({ timerId }: BudsTimerParam): Promise<void> {
      await BudsTimerFunc.deleteBudsTimerId(timerId);
      await changeList((list) => list.filter((timer) => timer.timerId !== timerId));
    },
  };
}

export type BudsTimerUseCase = ReturnType<typeof useBudsTimerUseCase>;
