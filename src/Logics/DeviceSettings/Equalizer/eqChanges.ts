import { getDefaultStore } from 'jotai';
import type { EqParameter } from '../../../Models/EqParameter';
import type { EqV2Entity } from '../../../Models/Equalizer';
import { ServiceType } from '../../../Models/ServiceType';
import { operations } from '../../../Transports/CommandTransport';
import { deepCopy, int2Hex } from '../../../Utils/Converters';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { incrementAppReviewCounter } from '../../AppReview/AppReview';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { tentatively } from '../deviceCells';
import { changeSetting } from '../settingAccess';
import { isSameCurve, noteHeldCurve } from './curves';
import {
  EqAppParameterIdState,
  EqCurrentBankState,
  EqIsEnabledState,
  EqSelectedEntityState,
} from './EqState';
import { EqUtils, isEqV1, isEqV2 } from './EqUtils';
import { isBypassed, queryBypass, saveParams, updateRemembered } from './eqBypass';
import {
  defaultName,
  defaultParam,
  getRefCurrentBank,
  getRefCurrentParam,
  getRefNickname,
  noLouderThanEdited,
  showGain,
  showNickname,
  showParams,
  storeParams,
  usersCurve,
} from './eqCells';
import {
  queryAppParameterId,
  queryBank,
  queryIsEnabled,
  queryNickname,
  queryParams,
} from './eqQueries';

const store = getDefaultStore();
const { canSetEqualizer, supportsEqV2Easy } = EqUtils;

/** Binds a query to the device of this moment. */
function reading(query: (device: NkDevice) => Promise<void>): () => Promise<void> {
  const device = getConnectedDevice();
  return async () => {
    if (device) await query(device);
  };
}

const canSwitch = (device: NkDevice) => canSetEqualizer(device) && isEqV2(device);

export const mutateIsEnabled = (on: boolean) =>
  changeSetting(operations.setEqState, canSwitch, [on ? 1 : 0], {
    set: () => tentatively(EqIsEnabledState, on),
    reread: reading(queryIsEnabled),
    line: `setEqState: ${on}`,
    service: ServiceType.Equalizer,
  });

export const mutateBank = (bank: number) =>
  changeSetting(operations.setEqBank, canSetEqualizer, [bank], {
    set: () => tentatively(EqCurrentBankState, bank),
    reread: reading(queryBank),
    line: `setEqBank: ${bank}`,
    report: () => incrementAppReviewCounter(),
  });

export function changeParams(param: EqParameter): Promise<void> {
  const bank = getRefCurrentBank();
  const copy = deepCopy(noLouderThanEdited(param));
  return changeSetting(operations.setEqParams, canSetEqualizer, [bank, copy], {
    set: () => {
      updateRemembered(bank, copy);
      return showParams(bank, copy);
    },
    reread: reading((device) => (isBypassed() ? queryBypass : queryParams)(device, bank)),
    line: `setEqParams: bank=${bank} ${JSON.stringify(copy)}`,
    report: () => noteHeldCurve(copy),
    service: ServiceType.Equalizer,
  });
}

/** `band` counts from 0. */
export function changeGain(band: number, gain: number): Promise<void> {
  const bank = getRefCurrentBank();
  const param = getRefCurrentParam();
  return changeSetting(
    operations.setEqGain,
    isEqV1,
    [bank, band, gain, param.freq[band] ?? 0, param.q?.[band]],
    {
      set: () => showGain(bank, band, gain),
      reread: reading((device) => queryParams(device, bank)),
      line: `setEqGain: bank=${bank} band=${band} ${gain}`,
    },
  );
}

/** One entry per band; null leaves the band as it is. */
export async function changeGains(gains: readonly (number | null)[]): Promise<void> {
  if (!isEqV1(getConnectedDevice())) return;
  const changes = gains.flatMap((gain, band) => (gain === null ? [] : [{ band, gain }]));
  logDebug('setEqGains', getRefCurrentBank(), gains, changes.length);
  const [first, second] = changes;
  if (!first) return;
  if (!second) return changeGain(first.band, first.gain);
  const param = getRefCurrentParam();
  await changeParams({
    ...param,
    gains: gains.map((gain, band) => gain ?? param.gains[band] ?? 0),
  });
}

export function mutateNickname(name: string): Promise<void> {
  const bank = getRefCurrentBank();
  return changeSetting(operations.setEqNickName, canSetEqualizer, [bank, name], {
    set: () => showNickname(bank, name),
    reread: reading((device) => queryNickname(device, bank)),
    line: `setEqNickName: bank=${bank} ${name}`,
  });
}

export const mutateAppParameterId = (id: number) =>
  changeSetting(operations.setEqAppParameterId, supportsEqV2Easy, [id], {
    set: () => tentatively(EqAppParameterIdState, id),
    reread: reading(queryAppParameterId),
    line: `setEqAppParameterId: ${int2Hex(id)}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setEqAppParameterId, id),
  });

export async function resetParamsToOriginal(): Promise<void> {
  if (!isEqV2(getConnectedDevice())) return;
  updateSelectedEq(null);
  await changeParams(defaultParam());
  await mutateNickname(defaultName());
  await saveParams();
}

export function updateSelectedEq(entity: EqV2Entity | null): void {
  store.set(EqSelectedEntityState, entity);
  logDebug(`updateSelectedEq: ${JSON.stringify(entity)}`);
}

/** Selects the entry that has the name and the curve of the device's equalizer, and shows its own values. */
export function selectPlaying(entries: readonly EqV2Entity[]): void {
  const [name, param] = [getRefNickname(), getRefCurrentParam()];
  // A curve that the device has yet to take does not play.
  const isCertain = isSameCurve(usersCurve(), param);
  const playing =
    isCertain && entries.find((entry) => entry.name === name && isSameCurve(entry.param, param));
  if (playing) {
    noteHeldCurve(playing.param);
    storeParams(getRefCurrentBank(), param);
  }
  updateSelectedEq(playing || null);
}
