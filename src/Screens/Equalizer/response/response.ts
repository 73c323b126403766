import type { EqParameter } from '../../../Models/EqParameter';
import { range } from '../../../Utils/Converters';
import { fullReferenceTable } from './frequencyTables';

export interface Band {
  freq: number;
  gain: number;
  qFactor: number;
}

/** Decibels at each frequency of `fullReferenceTable`. */
export type Response = readonly number[];

/** Decibels from the bottom of the graph to its top. */
export const GAIN_RANGE = 12;
/** One step of a parametric band's gain. */
export const GAIN_INTERVAL = 0.2;
/** Above this sum of the bands, the sound may distort. */
export const CLIPPING_GAIN = 7.5;

const SAMPLE_RATE = 48000;
const USUAL_Q = 0.67;

const PHI = fullReferenceTable.map((freq) => 4 * Math.sin((Math.PI * freq) / SAMPLE_RATE) ** 2);
const SILENT: Response = PHI.map(() => 0);

/** The squared magnitude of a polynomial of the second order, as a function of phi. */
const power = (c0: number, c1: number, c2: number) => (phi: number) =>
  (c0 + c1 + c2) ** 2 + (c0 * c2 * phi - (c1 * (c0 + c2) + 4 * c0 * c2)) * phi;

/** The response of one band as a peaking filter. */
export function calcBiquadFilter({ freq, gain, qFactor }: Band): Response {
  if (gain === 0 || qFactor === 0) return SILENT;
  const w0 = (2 * Math.PI * freq) / SAMPLE_RATE;
  const alpha = Math.sin(w0) / (2 * qFactor);
  const amplitude = 10 ** (gain / 40);
  const middle = -2 * Math.cos(w0);
  const zeros = power(1 + alpha * amplitude, middle, 1 - alpha * amplitude);
  const poles = power(1 + alpha / amplitude, middle, 1 - alpha / amplitude);
  return PHI.map((phi) => 10 * Math.log10(zeros(phi) / poles(phi)));
}

export const sumOf = (responses: readonly Response[]): Response =>
  SILENT.map((_, point) => responses.reduce((sum, band) => sum + (band[point] ?? 0), 0));

/** Of a whole setting, without its global gain. */
export const responseOf = ({ bandNum, freq, gains, q }: EqParameter): Response =>
  sumOf(
    range(bandNum).map((band) =>
      calcBiquadFilter({
        freq: freq[band] ?? 0,
        gain: gains[band] ?? 0,
        qFactor: q?.[band] ?? USUAL_Q,
      }),
    ),
  );
