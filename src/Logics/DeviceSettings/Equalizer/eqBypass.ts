/**
 * A bypass puts flat gains into the device's one bank, so that for a while only the phone knows the
 * user's equalizer. Nothing may keep the flat curve or read it back in its place.
 */

import { getDefaultStore } from 'jotai';
import { type EqParameter, isEqParameter } from '../../../Models/EqParameter';
import { ServiceType } from '../../../Models/ServiceType';
import { operations } from '../../../Transports/CommandTransport';
import { range } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';
import { incrementAppReviewCounter } from '../../AppReview/AppReview';
import { getConnectedDevice, isHeld } from '../../ConnectedDevice/ConnectedDevice';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { noteHeldCurve } from './curves';
import { EqIsBypassedState } from './EqState';
import { isEqV2 } from './EqUtils';
import {
  getRefCurrentBank,
  getRefCurrentParam,
  noLouderThanEdited,
  storeParams,
  usersCurve,
} from './eqCells';
import { isSame, queryParams } from './eqQueries';

const store = getDefaultStore();

let isSaveOwed = false;

export const isBypassed = () => isEqV2(getConnectedDevice()) && store.get(EqIsBypassedState);

export function forgetOwedSave(): void {
  isSaveOwed = false;
}

/** Makes the device keep the current bank; during a bypass, as soon as that is over. */
export async function saveParams(): Promise<void> {
  const device = getConnectedDevice();
  if (!device) return;
  isSaveOwed = isBypassed();
  if (isSaveOwed) return;
  const bank = getRefCurrentBank();
  const param = getRefCurrentParam();
  await changeSetting(operations.saveEqParameter, isSame(device), [bank], {
    set: () => [],
    reread: async () => {},
    line: `saveEqParameter: bank=${bank}`,
    service: ServiceType.Equalizer,
  });
  incrementAppReviewCounter(2);
  if (!device.transport.eqAsTold || !isHeld(device)) return;
  saveDeviceAppSetting('savedEq', param).catch(logDebugError);
}

/** For the next connection, should this one end before the bypass does. */
function rememberBypassed(bank: number, parameters: EqParameter): void {
  saveDeviceAppSetting('bypassedEq', { bank, parameters }).catch(logDebugError);
}

/** What is written back later must be the user's latest. */
export function updateRemembered(bank: number, parameters: EqParameter): void {
  if (getDeviceAppSetting('bypassedEq')) rememberBypassed(bank, parameters);
}

/**
 * Once the device has taken the user's curve back, or a new connection finds a curve in it. Any other answer
 * may be older than the bypass.
 */
function onBypassEnded(): void {
  saveDeviceAppSetting('bypassedEq', undefined).catch(logDebugError);
  if (isSaveOwed) saveParams().catch(logDebugError);
}

const isFlat = ({ bandNum, gains }: EqParameter) => gains.slice(0, bandNum).every((gain) => !gain);

/**
 * After a failed write, the device's gains tell whether it is bypassed: not where the user's are flat, too.
 * A preset that it has missed is not the user's curve yet.
 */
export const queryBypass = (device: NkDevice, bank: number) =>
  readSetting(
    operations.getEqParams,
    isSame(device),
    (reply) => {
      const isOn = isFlat(reply) && !isFlat(usersCurve());
      setAsTold(EqIsBypassedState, isOn);
      if (isOn) updateRemembered(bank, usersCurve());
      else {
        storeParams(bank, reply);
        if (isSaveOwed) saveParams().catch(logDebugError);
      }
      return `getEqParams: bank=${bank} ${JSON.stringify(reply)}`;
    },
    bank,
  );

export async function bypass(on: boolean): Promise<void> {
  const device = getConnectedDevice();
  if (!device || !isEqV2(device) || on === isBypassed()) return;
  const bank = getRefCurrentBank();
  const param = noLouderThanEdited(getRefCurrentParam());
  const gains = on ? range(param.bandNum).map(() => 0) : param.gains;

  await changeSetting(operations.setEqParams, isEqV2, [bank, { ...param, gains }], {
    set: () => {
      if (on) rememberBypassed(bank, param);
      return tentatively(EqIsBypassedState, on);
    },
    reread: () => queryBypass(device, bank),
    line: `bypassEq: bank=${bank}`,
  });
  if (!on && isHeld(device) && !isBypassed()) onBypassEnded();
}

/**
 * Reads the bank's curve. Where the last connection ended in a bypass, the device gets the user's back;
 * as long as it refuses, it stays bypassed, and the next connection tries again.
 */
export async function queryCurve(device: NkDevice, bank: number): Promise<void> {
  const remembered = getDeviceAppSetting('bypassedEq');
  if (remembered?.bank !== bank || !isEqParameter(remembered.parameters)) {
    return queryParams(device, bank);
  }
  noteHeldCurve(remembered.parameters);
  storeParams(bank, remembered.parameters);
  // The last edit before the bypass may never have been kept.
  isSaveOwed = true;
  await queryBypass(device, bank);
  if (!isHeld(device)) return;
  if (isBypassed()) await bypass(false).catch(logDebugError);
  else onBypassEnded();
}
