/** The bands of one equalizer setting. */
export interface EqParameter {
  bandNum: number;
  /** dB, one per band. */
  gains: number[];
  /** Hz, one per band. */
  freq: number[];
  q?: number[];
  globalGain?: number;
}
