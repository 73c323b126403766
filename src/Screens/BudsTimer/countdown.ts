/** Counts the device's slots down on the phone, so that the device is never asked for the time left. */
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { BudsTimerFunc } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import { phone } from '../../Native/phone';
import type { BudsTimerSlot } from '../../Transports/CommandTransport';
import { logDebug } from '../../Utils/log';
import { sec2Msec } from './timerTimes';

/** Milliseconds since 1970, by timer id. */
type EndTimes = Map<string, number>;

/** A device begins to count so much later than it was told to. */
const correctionMs = () =>
  getConnectedDevice()?.modelInfo.supportFeatures.budsTimerCorrectedValueMsec ?? 0;

/** Those that count; one that rings does not. */
export const enabledSlots = (): BudsTimerSlot[] =>
  BudsTimerFunc.getRefBudsTimer().filter(({ state }) => state.state === BudsTimerStateType.Enabled);

/** What the device reports needs no correction, so the one that each tick adds is taken off. */
const endTimeOf = ({ state }: BudsTimerSlot, now: number) =>
  now + sec2Msec(state.remainingTime) - correctionMs();

export function takeEndTimesFromSlots(endTimes: EndTimes): EndTimes {
  const now = phone().timers.now();
  endTimes.clear();
  for (const slot of enabledSlots()) endTimes.set(slot.param.timerId, endTimeOf(slot, now));
  return endTimes;
}

/** Writes a slot only when its whole seconds have changed. */
export function updateRemainingTimes(endTimes: EndTimes): void {
  const now = phone().timers.now();
  BudsTimerFunc.getRefBudsTimer().forEach((slot, index) => {
    const { param, state } = slot;
    const endTime = endTimes.get(param.timerId);
    if (endTime === undefined || state.state === BudsTimerStateType.Disabled) return;
    // Adding 0 turns -0 into 0.
    const remaining = Math.round((endTime - now + correctionMs()) / 1000) + 0;
    if (remaining < 0 || remaining > param.time + 1) {
      // The phone's clock was set: what shows is counted on.
      endTimes.set(param.timerId, endTimeOf(slot, now));
      return;
    }
    // The correction makes it a second more at first.
    if (remaining > param.time || remaining === state.remainingTime) return;
    logDebug(`budsTimer: ${param.timerId} now: ${now} end: ${endTime} remaining: ${remaining}`);
    BudsTimerFunc.setDangerouslyRemainingTimeWithIndex(index, remaining);
    if (remaining === 0) endTimes.delete(param.timerId);
  });
}
