/** One equalizer setting as the device receives it: dB and Hz, one value per band. */
export interface EqParameter {
  bandNum: number;
  gains: number[];
  freq: number[];
  q?: number[];
  globalGain: number;
}

export const EqV2PresetType = { BUILTIN: 'built-in', CUSTOMIZE: 'customize' } as const;
export type EqV2PresetType = (typeof EqV2PresetType)[keyof typeof EqV2PresetType];

export const EqMode = { GEQ: 'GEQ', PEQ: 'PEQ' } as const;
export type EqMode = (typeof EqMode)[keyof typeof EqMode];

/** A preset of the second equalizer generation, or an entry of the user's library (with `id`). */
export interface EqV2Entity {
  id?: string;
  name: string;
  param: EqParameter;
  type: EqV2PresetType;
}

/** The unaltered sound. */
export const EQ_ORIGINAL_BANK_PARAM: EqParameter = {
  bandNum: 5,
  gains: [0, 0, 0, 0, 0],
  freq: [80, 250, 1000, 4000, 12500],
  q: [0.83, 0.67, 0.67, 0.67, 0.83],
  globalGain: 0,
};
