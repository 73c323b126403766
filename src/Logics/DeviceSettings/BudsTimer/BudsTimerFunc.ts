import { getDefaultStore } from 'jotai';
import { BudsTimerStateType } from '../../../Models/DeviceSettingTypes';
import { DeviceModelType } from '../../../Models/ProductIds';
import { operations } from '../../../Transports/CommandTransport';
import { eventOf } from '../../../Utils/events';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../ConnectionManager/ConnectionManagerFunc';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { supportingDevice } from '../settingAccess';
import { BudsTimerState, RecentTimerId } from './BudsTiemrState';
import { BudsTimerUtils } from './BudsTimerUtils';
import {
  deleteBudsTimerId,
  getRefBudsTimer,
  inSlot,
  mutateParameters,
  mutateParametersWithIndex,
  mutateState,
  queryParameters,
  queryParametersWithIndex,
} from './timerSlots';

const store = getDefaultStore();
const { Enabled, Disabled, Ringing } = BudsTimerStateType;

const stateChanged = eventOf<BudsTimerStateChange>('BudsTimerStateChanged');

export interface BudsTimerStateChange {
  index: number;
  /** Of `BudsTimerStateType`. */
  state: number;
}

// The alarm sound

async function sendSound(play: boolean, sound: number): Promise<void> {
  const device = supportingDevice(operations.playBudsTimerSound, BudsTimerUtils.isSupport);
  if (!device) return;
  const isSecondRunning = getRefBudsTimer()[1]?.state.state === Enabled;
  if (play && device.modelType === DeviceModelType.NKP_CUB2 && isSecondRunning) {
    logDebugError(
      'To avoid a CUB2 bug, playBudsTimerSound cannot be used when Timer B is enabled.',
    );
    return;
  }
  try {
    await device.transport.playBudsTimerSound?.(play, sound);
  } catch (error) {
    logDebugError(error);
    throw error;
  }
  logDebug(`playBudsTimerSound: ${play} ${sound}`);
}

const pauseBudsTimerSound = () => sendSound(false, 0);

// What the device does by itself

function onBudsTimerStateChanged(index: number, state: number): void {
  if (!getRefBudsTimer()[index]) return;
  logDebug(`onBudsTimerStateChanged: ${index} ${state}`);
  const isNews = setAsTold(
    BudsTimerState,
    inSlot(index, (slot) => ({ state: { ...slot.state, state } })),
  );
  if (isNews) stateChanged.emit({ index, state });
}

/** A timer that ran out while the app was away gets no dialog that could stop it. */
async function silenceRinging(device: NkDevice): Promise<void> {
  const ringing = getRefBudsTimer().find(({ state }) => state.state === Ringing);
  if (!ringing || !BudsTimerUtils.isSupport(device)) return;
  pauseBudsTimerSound().catch(logDebugError);
  await mutateState(ringing.param.timerId, Disabled);
}

let stopSilencing: (() => void) | undefined;

function init(): void {
  resetCell(BudsTimerState);
  store.set(RecentTimerId, getDeviceAppSetting('recentTimerId') ?? '');
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnBudsTimerStateChanged?.(onBudsTimerStateChanged);
  stopSilencing?.();
  stopSilencing = ConnectionManagerFunc.setOnConnected(() => {
    silenceRinging(device).catch(logDebugError);
  });
  logDebug('init: BudsTimerState');
}

/** Hears of every change of the slots. Returns the function that ends the subscription. */
const subscribeState = (listener: () => void) => store.sub(BudsTimerState, listener);

export const BudsTimerFunc = {
  init,
  queryParameters,
  queryParametersWithIndex,
  mutateParameters,
  mutateParametersWithIndex,
  mutateState,
  deleteBudsTimerId,
  playBudsTimerSound: (sound: number) => sendSound(true, sound),
  pauseBudsTimerSound,
  getRefBudsTimer,
  /** The slots that run or ring. */
  getRefRemainingTimes: () => getRefBudsTimer().filter(({ state }) => state.state !== Disabled),
  getRefRecentTimerId: () => store.get(RecentTimerId),
  subscribeState,

  setRecentId(timerId: string): void {
    saveDeviceAppSetting('recentTimerId', timerId).catch(logDebugError);
    store.set(RecentTimerId, timerId);
  },

  /** Hears only of what the device reports. Returns the function that ends the subscription. */
  setOnBudsTimerState: stateChanged.subscribe,

  /** For the countdown on the screen; the device is not told. */
  setDangerouslyRemainingTimeWithIndex(index: number, remainingTime: number): void {
    const count = inSlot(index, ({ state }) => ({ state: { ...state, remainingTime } }));
    tentatively(BudsTimerState, count).confirm();
  },
};
