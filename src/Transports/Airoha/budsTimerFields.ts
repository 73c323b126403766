/*
 * Converts buds timer slots and states between device bytes and the app's types. Readers share one
 * cursor, so the order of the reads is the byte layout; the writers build the same timer fields as
 * a flat byte list, with the slot in front.
 */
import { BudsTimerStateType } from '../../Models/DeviceSettingTypes';
import { splitArray, to02dString, utf16ByteArrayToString } from '../../Utils/Converters';
import type { BudsTimerParam, BudsTimerSlot } from '../CommandTransport';
import { nickname } from '../deviceFields';
import { type Field, type Reading, uint8, uint24, type Writing } from '../fields';

export const flag: Writing<[on: boolean]> = { write: (on) => [on ? 1 : 0] };

const { Enabled, Disabled, Ringing } = BudsTimerStateType;

/** The device counts the states in another order. */
export const budsTimerStateConv: Field<number> = {
  // 0 is Disabled and 1 Enabled; a 2, or any higher byte, falls through to Ringing.
  read: (bytes) => [Disabled, Enabled][bytes.next()] ?? Ringing,
  write: (state) => [state === Ringing ? 2 : Number(state === Enabled)],
};

/** Twelve decimal digits, two to the byte. */
const timerId: Field<string> = {
  read: (bytes) => bytes.take(6).map(to02dString).join(''),
  // Each pair becomes a plain binary number, so '120500000000' goes out as 12, 5, 0, 0, 0, 0.
  write: (digits) => splitArray([...digits], 2).map((pair) => Number(pair.join(''))),
};

export const budsTimerSlot: Reading<BudsTimerSlot> = {
  read: (bytes) => {
    bytes.next(); // the slot that was asked for
    const timer = {
      timerId: timerId.read(bytes),
      sound: uint8.read(bytes),
      time: uint24.read(bytes),
    };
    const state = { state: budsTimerStateConv.read(bytes), remainingTime: uint24.read(bytes) };
    // The inner next() runs first and gives the label's length in bytes, not characters.
    const labelName = utf16ByteArrayToString(bytes.take(bytes.next()));
    return { param: { ...timer, labelName }, state };
  },
};

export const slotWithTimer: Writing<[slot: number, timer: BudsTimerParam]> = {
  write: (slot, timer) => {
    const label = nickname.write(timer.labelName);
    return [
      slot,
      ...timerId.write(timer.timerId),
      timer.sound,
      ...uint24.write(timer.time),
      label.length,
      ...label,
    ];
  },
};
