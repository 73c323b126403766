import {
  type BudsTimerParam,
  type BudsTimerSlot,
  operations,
} from '../../../Transports/CommandTransport';
/** The device's two timer slots: it counts them down itself, and the cell only mirrors them. */

import { getDefaultStore } from 'jotai';
import { BudsTimerStateType } from '../../../Models/DeviceSettingTypes';
import { setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting, supportingDevice } from '../settingAccess';
import { BudsTimerState, DEFAULT_TIMER_ID } from './BudsTiemrState';
import { BudsTimerUtils } from './BudsTimerUtils';

const store = getDefaultStore();
const { isSupport } = BudsTimerUtils;
const { Enabled, Disabled } = BudsTimerStateType;

const SLOT_INDICES = [0, 1];
const NO_TIMER: BudsTimerParam = { timerId: DEFAULT_TIMER_ID, labelName: '', sound: 0, time: 0 };

export const getRefBudsTimer = () => store.get(BudsTimerState);

const indexOf = (timerId: string) =>
  getRefBudsTimer().findIndex(({ param }) => param.timerId === timerId);

const noSuchSlot = (index: number) => new Error(`BudsTimer: no slot ${index}`);

/** A change of one slot; it changes nothing where the list has no such slot. */
export const inSlot =
  (index: number, change: (slot: BudsTimerSlot) => Partial<BudsTimerSlot>) =>
  (slots: readonly BudsTimerSlot[]) =>
    slots.map((slot, at) => (at === index ? { ...slot, ...change(slot) } : slot));

/** Some devices go on calling a timer enabled that has run out. */
const correctInvalidState = (slot: BudsTimerSlot): BudsTimerSlot =>
  slot.state.state === Enabled && slot.state.remainingTime === 0
    ? { ...slot, state: { state: Disabled, remainingTime: 0 } }
    : slot;

/** The slots are read in their order, so that the list never has a hole. */
function checkReadable(index: number): void {
  if (!SLOT_INDICES.includes(index) || index > getRefBudsTimer().length) throw noSuchSlot(index);
}

export async function queryParametersWithIndex(index: number): Promise<void> {
  if (!supportingDevice(operations.getBudsTimerParameters, isSupport)) return;
  checkReadable(index);
  const take = (reported: BudsTimerSlot) => {
    // The list is emptied when the device connects anew meanwhile.
    checkReadable(index);
    const stored = correctInvalidState(reported);
    setAsTold(BudsTimerState, (slots) => [
      ...slots.slice(0, index),
      stored,
      ...slots.slice(index + 1),
    ]);
    return `getBudsTimerParameters: ${index} ${JSON.stringify(reported)} -> ${JSON.stringify(stored)}`;
  };
  await readSetting(operations.getBudsTimerParameters, isSupport, take, index);
}

export async function queryParameters(): Promise<void> {
  for (const index of SLOT_INDICES) await queryParametersWithIndex(index);
}

export async function mutateParametersWithIndex(
  index: number,
  param: BudsTimerParam,
): Promise<void> {
  if (!supportingDevice(operations.setBudsTimerParameters, isSupport)) return;
  if (!getRefBudsTimer()[index]) throw noSuchSlot(index);
  await changeSetting(operations.setBudsTimerParameters, isSupport, [index, param], {
    set: () =>
      tentatively(
        BudsTimerState,
        inSlot(index, () => ({ param: { ...param } })),
      ),
    reread: () => queryParametersWithIndex(index),
    line: `setBudsTimerParameters: ${index} ${JSON.stringify(param)}`,
  });
}

/** Writes a timer into the first free slot, and takes it out of the other one. */
export async function mutateParameters(param: BudsTimerParam): Promise<void> {
  const slots = getRefBudsTimer();
  const free = slots.findIndex(({ state }) => state.state === Disabled);
  const holding = indexOf(param.timerId);
  if (free < 0) throw new Error("setBudsTimerParameters: can't set params");
  if (holding >= 0 && slots[holding]?.state.state !== Disabled) {
    throw new Error(`setBudsTimerParameters: timer ${param.timerId} is not disabled`);
  }
  if (holding > free) await mutateParametersWithIndex(holding, NO_TIMER);
  await mutateParametersWithIndex(free, param);
}

/** Starts or stops a timer; either way it has its full length again. */
export async function mutateState(timerId: string, state: BudsTimerStateType): Promise<void> {
  if (!supportingDevice(operations.setBudsTimerState, isSupport)) return;
  const index = indexOf(timerId);
  if (index < 0) throw new Error(`setBudsTimerState: timer ${timerId} doesn't exist`);
  await changeSetting(operations.setBudsTimerState, isSupport, [index, state], {
    set: () =>
      tentatively(
        BudsTimerState,
        inSlot(index, ({ param }) => ({ state: { state, remainingTime: param.time } })),
      ),
    reread: () => queryParametersWithIndex(index),
    line: `setBudsTimerState: ${index} ${state}`,
  });
}

export async function deleteBudsTimerId(timerId: string): Promise<void> {
  const index = indexOf(timerId);
  if (index >= 0) await mutateParametersWithIndex(index, NO_TIMER);
}
