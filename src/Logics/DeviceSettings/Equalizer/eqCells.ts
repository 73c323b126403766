/** The equalizer as the app holds it: what a new connection begins with, and the ways in and out. */

import { getDefaultStore } from 'jotai';
import { messages } from '../../../Localization/messages';
import { type EqParameter, isEqParameter } from '../../../Models/EqParameter';
import { EQ_ORIGINAL_BANK_PARAM } from '../../../Models/Equalizer';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { getDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { exactCurve, forgetHeldCurves, latestHeldCurve, noteHeldCurve } from './curves';
import {
  EqAppParameterIdState,
  EqCurrentBankState,
  EqIsBypassedState,
  EqIsEnabledState,
  EqNicknamesState,
  EqParametersState,
  EqSelectedEntityState,
} from './EqState';
import { EqUtils, getEqV2Bank, getEqV2DefaultName, getEqV2DefaultParam, isEqV2 } from './EqUtils';

const store = getDefaultStore();

/** Null under the first generation, whose defaults are the same for every model. */
let modelDefaults: { param: EqParameter; name: string } | null = null;

export const defaultParam = () => modelDefaults?.param ?? EQ_ORIGINAL_BANK_PARAM;
export const defaultName = () => modelDefaults?.name ?? messages.ORIGINAL_EQ;

/**
 * A stranger's 2D code can bring any global gain, and with it any loudness into the user's ears. The
 * editors leave the model's own as it is, so with that much a curve is no louder than they can make it.
 */
export function noLouderThanEdited(param: EqParameter): EqParameter {
  const { globalGain: most = 0 } = defaultParam();
  const isLouder = (param.globalGain ?? most) > most;
  return isLouder && EqUtils.supportsEqV2Sharing(getConnectedDevice())
    ? { ...param, globalGain: most }
    : param;
}

let lastDeviceId: string | undefined;

/** Also for a model without an equalizer: some screens ask whether one is on, whatever the model. */
export function resetCells(device: NkDevice): void {
  resetCell(EqIsEnabledState);
  resetCell(EqCurrentBankState);
  resetCell(EqParametersState);
  resetCell(EqNicknamesState);
  resetCell(EqIsBypassedState);
  resetCell(EqAppParameterIdState);
  // A lost link can cut off an edit, which goes on belonging to the entry that was selected.
  if (device.deviceId !== lastDeviceId) store.set(EqSelectedEntityState, null);
  lastDeviceId = device.deviceId;
  forgetHeldCurves();
  const saved = getDeviceAppSetting('savedEq');
  if (saved && isEqParameter(saved)) noteHeldCurve(saved);
  modelDefaults = null;
  if (!isEqV2(device)) return;
  const bank = getEqV2Bank(device);
  modelDefaults = { param: getEqV2DefaultParam(device), name: getEqV2DefaultName(device) };
  resetCell(EqCurrentBankState, bank);
  resetCell(EqParametersState, { [bank]: defaultParam() });
  resetCell(EqNicknamesState, { [bank]: defaultName() });
}

export const getRefIsEnabled = () => store.get(EqIsEnabledState);
export const getRefCurrentBank = () => store.get(EqCurrentBankState);
export const getRefAppParameterId = () => store.get(EqAppParameterIdState);
export const getRefParams = (bank: number): EqParameter | undefined =>
  store.get(EqParametersState)[bank];
export const getRefCurrentParam = () => getRefParams(getRefCurrentBank()) ?? defaultParam();
/** The user's, as far as the device is known to have taken it: the cell may show a change before that. */
export const usersCurve = () => latestHeldCurve() ?? getRefCurrentParam();
export const getRefNickname = () =>
  store.get(EqNicknamesState)[getRefCurrentBank()] ?? defaultName();

/** As the device tells them. */
export function storeParams(bank: number, told: EqParameter): void {
  const param = exactCurve(told);
  noteHeldCurve(param);
  setAsTold(EqParametersState, (banks) => ({ ...banks, [bank]: param }));
}

export const storeNickname = (bank: number, name: string) =>
  setAsTold(EqNicknamesState, (banks) => ({ ...banks, [bank]: name }));

/** Before the device has them. */
export const showParams = (bank: number, param: EqParameter) =>
  tentatively(EqParametersState, (banks) => ({ ...banks, [bank]: param }));

export const showGain = (bank: number, band: number, gain: number) =>
  tentatively(EqParametersState, (banks) => {
    const param = banks[bank] ?? defaultParam();
    const gains = param.gains.map((old, index) => (index === band ? gain : old));
    return { ...banks, [bank]: { ...param, gains } };
  });

export const showNickname = (bank: number, name: string) =>
  tentatively(EqNicknamesState, (banks) => ({ ...banks, [bank]: name }));
