import { atom, useAtomValue } from 'jotai';
import { BudsTimerState } from '../../Logics/DeviceSettings/BudsTimer/BudsTiemrState';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import type { BudsTimerSlot } from '../../Transports/CommandTransport';

const runningOf = (slots: readonly BudsTimerSlot[]) =>
  slots
    .filter(({ state }) => state.state !== BudsTimerStateType.Disabled)
    .map(({ param, state }) => ({ timerId: param.timerId, remainingTime: state.remainingTime }));

const useBudsTimer = () => useAtomValue(BudsTimerState);

/** The timers that run or ring, in the order of their slots. Redraws every second while one runs. */
const useBudsTimerRemainingTimes = () => runningOf(useBudsTimer());

/** Nothing while the timer does not run. */
export const useRemainingTime = (id: string): number | undefined =>
  useBudsTimerRemainingTimes().find(({ timerId }) => timerId === id)?.remainingTime;

// Texts, which stay equal while the seconds pass: these two do not redraw with them

const RunningIds = atom((get) =>
  runningOf(get(BudsTimerState))
    .map(({ timerId }) => timerId)
    .join(),
);

const SoonestId = atom(
  (get) =>
    runningOf(get(BudsTimerState)).sort((a, b) => a.remainingTime - b.remainingTime)[0]?.timerId,
);

export const useRunningTimerIds = (): string[] =>
  useAtomValue(RunningIds).split(',').filter(Boolean);
export const useSoonestTimerId = (): string | undefined => useAtomValue(SoonestId);
