import type { LocalImageKey } from '../Utils/LocalImages';
import type { EqParameter } from './EqParameter';

export const EqV2PresetType = { BUILTIN: 'built-in', CUSTOMIZE: 'customize' } as const;
export type EqV2PresetType = (typeof EqV2PresetType)[keyof typeof EqV2PresetType];

export const EqMode = { GEQ: 'GEQ', PEQ: 'PEQ' } as const;
export type EqMode = (typeof EqMode)[keyof typeof EqMode];

/** A built-in preset of the second equalizer generation, or an entry of the user's library. */
export interface EqV2Entity {
  /** Given by the library, from 1. */
  id?: number;
  name: string;
  param: EqParameter;
  type: EqV2PresetType;
  /** Easy equalizer only: the pair that the device keeps as one 16-bit number. */
  presetId?: number;
  parameterId?: number;
  image?: LocalImageKey;
}

export interface EasyEqPreset extends EqV2Entity {
  presetId: number;
  parameterId: number;
}

/** One intensity of the easy equalizer; `id` is the `parameterId` it stands for. */
export interface EasyEqParameterId {
  name: string;
  id: number;
}

/** A preset bank of the first equalizer generation. */
export interface EqV1BankInfo {
  name: string;
  bank: number;
  type: 'Preset' | 'Customize';
  description?: string;
}

/** The unaltered sound. */
export const EQ_ORIGINAL_BANK_PARAM: EqParameter = {
  bandNum: 5,
  gains: [0, 0, 0, 0, 0],
  freq: [80, 250, 1000, 4000, 12500],
  q: [0.83, 0.67, 0.67, 0.67, 0.83],
  globalGain: 0,
};
