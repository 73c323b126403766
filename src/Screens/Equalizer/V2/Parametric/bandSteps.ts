/** What a step of the plus and minus buttons makes of a band's value; `steps` is negative for minus. */
import { DeviceModelType } from '../../../../Models/ProductIds';
import { frequencyStepTable, nearestIndex } from '../../response/frequencyTables';
import { GAIN_INTERVAL, GAIN_RANGE } from '../../response/response';

export const MAX_GAIN = GAIN_RANGE / 2;

const Q_VALUES = [0.4, 0.47, 0.56, 0.67, 0.82, 1.04, 1.41, 1.9, 2.87, 4.32, 5.76, 7.2, 8.65];

/** The widths that a model takes. */
export const qTable = (modelType: DeviceModelType): readonly number[] =>
  modelType === DeviceModelType.NKP_WDN1 ? Q_VALUES.filter((q) => q <= 2.87) : Q_VALUES;

export const nearestQ = (q: number, table: readonly number[]) => table[nearestIndex(table, q)] ?? q;

const within = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

export function stepFrequency(freq: number, steps: number): number {
  const index = nearestIndex(frequencyStepTable, freq) + steps;
  return frequencyStepTable[within(index, 0, frequencyStepTable.length - 1)] ?? freq;
}

/** Plus 0: a gain that comes up to zero must not read "-0.0". */
export const gainAfter = (gain: number, steps: number) =>
  Math.round((gain + steps * GAIN_INTERVAL) * 10) / 10 + 0;

export const stepGain = (gain: number, steps: number) =>
  within(gainAfter(gain, steps), -MAX_GAIN, MAX_GAIN);

/** One entry at a time, however fast the button repeats. */
export const stepQ = (q: number, steps: number, table: readonly number[]) =>
  table[nearestIndex(table, q) + Math.sign(steps)] ?? q;
