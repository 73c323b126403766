export const SAMPLE_RATE = 22050;

const HEADER_BYTES = 44;
const ascii = (text: string) => Array.from(text, (sign) => sign.charCodeAt(0));

/** One channel of 16 bits, from samples between -1 and 1. */
export function wavOf(samples: Float32Array): Uint8Array {
  const bytes = new Uint8Array(HEADER_BYTES + samples.length * 2);
  const view = new DataView(bytes.buffer);
  bytes.set(ascii('RIFF'), 0);
  view.setUint32(4, bytes.length - 8, true);
  bytes.set(ascii('WAVEfmt '), 8);
  view.setUint32(16, 16, true); // length of the format
  view.setUint16(20, 1, true); // plain samples
  view.setUint16(22, 1, true); // channels
  view.setUint32(24, SAMPLE_RATE, true);
  view.setUint32(28, SAMPLE_RATE * 2, true); // bytes per second
  view.setUint16(32, 2, true); // bytes per sample
  view.setUint16(34, 16, true); // bits per sample
  bytes.set(ascii('data'), 36);
  view.setUint32(40, samples.length * 2, true);
  for (let at = 0; at < samples.length; at += 1) {
    view.setInt16(HEADER_BYTES + at * 2, Math.round((samples[at] ?? 0) * 32767), true);
  }
  return bytes;
}
