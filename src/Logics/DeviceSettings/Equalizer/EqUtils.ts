import { getDefaultStore } from 'jotai';
import type { EqParameter } from '../../../Models/EqParameter';
import {
  EQ_ORIGINAL_BANK_PARAM,
  EqMode,
  type EqV1BankInfo,
  type EqV2Entity,
} from '../../../Models/Equalizer';
import { assert } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { offers, primaryFirmware } from '../../DeviceUtils/DeviceUtils';
import { CodecModeState } from '../CodecMode/CodecModeState';

const featuresOf = (device: NkDevice | null) => device?.modelInfo.supportFeatures;

/** Several banks, edited band by band. */
export const isEqV1 = (device: NkDevice | null) => featuresOf(device)?.eqVersion === 'V1';
/** One bank, which can be switched off, bypassed and named. */
export const isEqV2 = (device: NkDevice | null) => featuresOf(device)?.eqVersion === 'V2';

export function getEqV1Info(device: NkDevice): readonly EqV1BankInfo[] {
  const info = featuresOf(device)?.eqInfo;
  assert(info, 'getEqInfo: eqInfo == null');
  return info;
}

export function getEqV1OriginalParam(device: NkDevice): EqParameter {
  const original = featuresOf(device)?.eqOriginal;
  assert(original, 'getOriginalParam: eqOriginal == null');
  return original;
}

export function getEqV2Bank(device: NkDevice): number {
  const bank = featuresOf(device)?.eqV2Bank;
  assert(bank !== undefined, 'getDefaultBank: eqV2Bank == null');
  return bank;
}

const V2_DEFAULT = { name: 'Original', param: { ...EQ_ORIGINAL_BANK_PARAM, globalGain: -6 } };

const defaultPreset = (device: NkDevice) => featuresOf(device)?.eqV2Presets?.geq[0] ?? V2_DEFAULT;

export const getEqV2DefaultParam = (device: NkDevice): EqParameter => defaultPreset(device).param;
export const getEqV2DefaultName = (device: NkDevice): string => defaultPreset(device).name;

export const EqUtils = {
  canSetEqualizer: offers((features) => features.eq),
  supportsOnlyPresetEq: offers((features) => features.eqOnlyPreset),
  supportsEqV2Peq: offers((features) => features.eqV2Peq),
  supportsEqV2Easy: offers((features) => features.eqV2Easy),
  supportsEqV2Sharing: offers((features) => features.eqV2Sharing),

  /** Switching the equalizer on or off makes the device form its audio link anew. */
  needReconnect: (): boolean =>
    featuresOf(getConnectedDevice())?.eqV2NeedReconnect?.(
      getDefaultStore().get(CodecModeState),
      primaryFirmware(),
    ) ?? false,

  getEqV1BankInfo: (bank: number): EqV1BankInfo | null =>
    featuresOf(getConnectedDevice())?.eqInfo?.find((info) => info.bank === bank) ?? null,

  getAppPresets: (device: NkDevice | null, mode: EqMode): readonly EqV2Entity[] | null =>
    featuresOf(device)?.eqV2Presets?.[mode === EqMode.GEQ ? 'geq' : 'peq'] ?? null,
};
