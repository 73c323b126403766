import { getDefaultStore } from 'jotai';
import { isEqaualArray } from '../../../Utils/Converters';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice, isHeld } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { BudsInfoState } from '../BudsInfo/BudsInfoState';
import { setAsTold } from '../deviceCells';
import { haveSameBands } from './curves';
import { EqIsEnabledState, EqSelectedEntityState } from './EqState';
import { EqUtils, getEqV1Info, getEqV1OriginalParam, isEqV1, isEqV2 } from './EqUtils';
import { bypass, forgetOwedSave, isBypassed, queryCurve, saveParams } from './eqBypass';
import {
  defaultParam,
  getRefAppParameterId,
  getRefCurrentBank,
  getRefCurrentParam,
  getRefIsEnabled,
  getRefNickname,
  getRefParams,
  noLouderThanEdited,
  resetCells,
  storeParams,
  usersCurve,
} from './eqCells';
import {
  changeGain,
  changeGains,
  changeParams,
  mutateAppParameterId,
  mutateBank,
  mutateIsEnabled,
  mutateNickname,
  resetParamsToOriginal,
  selectPlaying,
  updateSelectedEq,
} from './eqChanges';
import {
  queryAppParameterId,
  queryBank,
  queryIsEnabled,
  queryNickname,
  queryParams,
} from './eqQueries';

const store = getDefaultStore();

function onEqStateChanged(state: number): void {
  const isOn = state !== 0;
  if (setAsTold(EqIsEnabledState, isOn)) logDebug(`onEqStateChanged: ${isOn}`);
}

function init(): void {
  const device = getConnectedDevice();
  if (!device) return;
  resetCells(device);
  forgetOwedSave();
  if (isEqV2(device)) device.transport.setOnEqStateChanged?.(onEqStateChanged);
  if (isEqV1(device) || isEqV2(device)) logDebug('init: EQ');
}

async function queryV1(device: NkDevice): Promise<void> {
  const banks = getEqV1Info(device);
  storeParams(0, getEqV1OriginalParam(device));
  await queryBank(device);
  for (const { bank, type } of banks) {
    await queryParams(device, bank);
    if (type === 'Customize') await queryNickname(device, bank);
  }
}

/** Some models leave the factory on another bank, and with bands that are not the app's. */
async function leaveFactoryState(device: NkDevice, bank: number): Promise<void> {
  if (isHeld(device) && getRefCurrentBank() !== bank) await mutateBank(bank);
  const { bandNum, gains } = getRefCurrentParam();
  if (
    isHeld(device) &&
    !isBypassed() &&
    isEqaualArray(gains.slice(0, bandNum), defaultParam().gains)
  ) {
    await resetParamsToOriginal();
  }
}

async function queryV2(device: NkDevice): Promise<void> {
  const bank = getRefCurrentBank();
  await queryIsEnabled(device);
  await queryCurve(device, bank);
  await queryNickname(device);
  // Another phone has set its own meanwhile, which must not get the name of the entry selected here.
  const selected = store.get(EqSelectedEntityState);
  if (selected && selected.name !== getRefNickname()) updateSelectedEq(null);
  if (EqUtils.supportsEqV2Easy(device)) await queryAppParameterId(device);
  // One that was imported long ago, or by another phone. A bypass is about to write it anyway.
  const param = getRefCurrentParam();
  if (isHeld(device) && !isBypassed() && noLouderThanEdited(param) !== param) {
    await changeParams(param).then(saveParams).catch(logDebugError);
  }
  const { isTw, supportFeatures } = device.modelInfo;
  if (isTw && !store.get(BudsInfoState).isSecondaryConnected) return;
  if (!supportFeatures.eqv2NeedInitOnConnect) return;
  await queryBank(device);
  // A device that does not take it can be used all the same; the next connection tries again.
  await leaveFactoryState(device, bank).catch(logDebugError);
}

async function query(): Promise<void> {
  const device = getConnectedDevice();
  if (!device) return;
  if (isEqV1(device)) await queryV1(device);
  else if (isEqV2(device)) await queryV2(device);
}

/** The graphic mode changes only the gains of the model's default bands. */
function isGeqMode(): boolean {
  if (!EqUtils.supportsEqV2Peq(getConnectedDevice())) return true;
  // A change to those bands that the device has yet to take is no certain one.
  return [getRefCurrentParam(), usersCurve()].every((param) =>
    haveSameBands(param, defaultParam()),
  );
}

export const EqFunc = {
  init,
  getRefIsEnabled,
  getRefCurrentBank,
  getRefCurrentParam,
  getRefParams,
  getRefNickname,
  getRefAppParameterId,
  query,
  queryIsEnabled,
  queryParams,
  queryNickname,
  mutateIsEnabled,
  mutateBank,
  changeParams,
  changeGain,
  changeGains,
  resetParamsToOriginal,
  bypass,
  updateSelectedEq,
  selectPlaying,
  saveParams,
  mutateNickname,
  mutateAppParameterId,
  isGeqMode,
};
