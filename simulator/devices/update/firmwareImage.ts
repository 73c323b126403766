/** The files that simulated devices take as firmware: a first line that says for whom, and filling. */
import { toBytes, toText } from '../../phone/fileSystem';

export interface FirmwareImage {
  /** As in the catalogue, such as "NKP-LUN6". */
  model: string;
  version: number;
  /** Of an edition with firmware of its own. */
  colorId?: number;
  /** Where each bud has a file of its own. */
  bud?: 'L' | 'R';
  voicePrompts?: number;
}

const SIZE = 640_000;
const NEW_LINE = 10;

const made = new Map<string, Uint8Array>();

export function imageBytes(image: FirmwareImage): Uint8Array {
  const line = JSON.stringify(image);
  const known = made.get(line);
  if (known) return known;
  const bytes = new Uint8Array(SIZE).fill(0xff);
  bytes.set([...toBytes(line), NEW_LINE]);
  made.set(line, bytes);
  return bytes;
}

/** Nothing for a file that is no firmware, is not whole, or has a single byte changed. */
export function readImage(bytes: Uint8Array): FirmwareImage | undefined {
  try {
    const image: FirmwareImage = JSON.parse(toText(bytes.slice(0, bytes.indexOf(NEW_LINE))));
    const whole = imageBytes(image);
    const isWhole = whole === bytes || whole.every((byte, at) => byte === bytes[at]);
    return isWhole ? image : undefined;
  } catch {
    return undefined;
  }
}
