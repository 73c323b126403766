import type { EqParameter } from '../../Models/EqParameter';

const toTenth = (value: number) => Math.round(value * 10) / 10;

/** The device's Q factors grow with the gain of their band; the app's do not. */
const scale = (gain = 0) => 10 ** (Math.abs(gain) / 40);

export const toDeviceQ = (q: number, gain: number | undefined) => toTenth(q * scale(gain));

const perBand = (
  { bandNum = 0, q }: Partial<EqParameter>,
  convert: (q: number, band: number) => number,
) => q?.map((value, band) => (band < bandNum ? convert(value, band) : 1));

export const toDevice = (parameters: EqParameter): EqParameter => ({
  ...parameters,
  q: perBand(parameters, (q, band) => toDeviceQ(q, parameters.gains[band])),
});

/** A list that the device does not give stays out. */
export function fromDevice(native: Partial<EqParameter>): EqParameter {
  const gains = native.gains?.map(toTenth);
  const q = perBand(native, (factor, band) => toTenth(factor / scale(gains?.[band])));
  return { ...native, gains, q, globalGain: toTenth(native.globalGain ?? 0) } as EqParameter;
}
