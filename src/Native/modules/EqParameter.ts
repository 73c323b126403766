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
