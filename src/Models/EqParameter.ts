/** The bands of one equalizer setting. Read-only, since model records hand out their own. */
export interface EqParameter {
  readonly bandNum: number;
  /** dB, one per band. */
  readonly gains: readonly number[];
  /** Hz, one per band. */
  readonly freq: readonly number[];
  readonly q?: readonly number[];
  readonly globalGain?: number;
}

/** For what was read from the phone's storage. */
export const isEqParameter = (value: Partial<EqParameter> | undefined): value is EqParameter =>
  typeof value?.bandNum === 'number' && Array.isArray(value.gains) && Array.isArray(value.freq);
