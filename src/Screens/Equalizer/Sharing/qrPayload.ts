/**
 * The text of a shared setting: Base64 of a header and of records, each a type, a length and its data.
 * Other phones and other releases read it, so not even its rounding may change.
 */
import type { EqParameter } from '../../../Models/EqParameter';
import { EqMode } from '../../../Models/Equalizer';
import {
  byte2Int16,
  byte2Uint16,
  int16HighByte,
  int16LowByte,
  range,
  splitArray,
  stringToUtf16Codes,
  utf16ByteArrayToString,
} from '../../../Utils/Converters';

const NK_QR_HEADER = 'NK-Quellin';
const dataType = { EQ_PARAM: 0, EQ_NAME: 1 } as const;
/** Bytes before the bands, and of each band. */
const PARAM_HEAD_UNIT = 10;
const PARAM_BODY_UNIT = 7;

const BAND_COUNT = 5;
const FILLER = 0xff;
/** The longest even length that a record can have. */
const MAX_NAME_BYTES = 254;

export interface SharedEq {
  name: string;
  param: EqParameter;
}

const word = (value: number) => [int16HighByte(value), int16LowByte(value)];
const gain2Byte = (decibel = 0) => word(Math.trunc(decibel * 60));
const freq2Byte = (hertz = 0) => word(Math.trunc(hertz * 3));
const q2Byte = (q = 0) => word(Math.trunc(q * 4096));
const record = (type: number, data: number[]) => [type, data.length, ...data];

/** Empty for parameters that lack their widths or their global gain. */
export function encodeQrParam({ name, param }: SharedEq, productId: number, mode: EqMode): string {
  const { bandNum, gains, freq, q, globalGain } = param;
  if (!q || globalGain === undefined) return '';
  const head = [...word(productId), mode === EqMode.GEQ ? 0 : 1, bandNum, ...gain2Byte(globalGain)];
  const bands = range(bandNum).flatMap((band) => [
    ...gain2Byte(gains[band]),
    ...freq2Byte(freq[band]),
    ...q2Byte(q[band]),
    FILLER,
  ]);
  const bytes = [
    ...record(dataType.EQ_PARAM, [...head, FILLER, FILLER, FILLER, FILLER, ...bands]),
    ...record(dataType.EQ_NAME, stringToUtf16Codes(name).slice(0, MAX_NAME_BYTES)),
  ];
  return btoa(NK_QR_HEADER + String.fromCharCode(...bytes));
}

function check(holds: unknown, problem: string): asserts holds {
  if (!holds) throw new Error(`EQ Import: ${problem}`);
}

function within(value: number, min: number, max: number, problem: string): number {
  check(value >= min && value <= max, `${problem} value=${value}`);
  return value;
}

const payload2Gain = (high?: number, low?: number) => byte2Int16(high, low) / 60;
const payload2Freq = (high?: number, low?: number) => byte2Uint16(high, low) / 3;
const payload2Q = (high?: number, low?: number) =>
  Math.round((byte2Uint16(high, low) / 4096) * 100) / 100;

function readParam(data: number[], productId: number): EqParameter {
  check(byte2Uint16(data[0], data[1]) === productId, 'Product unmatched');
  const isWhole = data.length === PARAM_HEAD_UNIT + BAND_COUNT * PARAM_BODY_UNIT;
  check(data[3] === BAND_COUNT && isWhole, 'Invalid param length');
  // The code may be a stranger's, and this is the loudness in the user's ears.
  const globalGain = payload2Gain(data[4], data[5]);
  check(globalGain >= -6 && globalGain <= 12, 'Invalid global gain params');
  const bands = splitArray(data.slice(PARAM_HEAD_UNIT), PARAM_BODY_UNIT).map((band) => ({
    gain: within(payload2Gain(band[0], band[1]), -6, 6, 'Invalid gain params '),
    freq: within(payload2Freq(band[2], band[3]), 20, 20000, 'Invalid freq params'),
    q: within(payload2Q(band[4], band[5]), 0.4, 8.65, 'Invalid q params'),
  }));
  return {
    bandNum: BAND_COUNT,
    gains: bands.map((band) => band.gain),
    freq: bands.map((band) => band.freq),
    q: bands.map((band) => band.q),
    globalGain,
  };
}

/** A whole setting that was made for this product, or an error. */
export function decodeQrParam(text: string, productId: number | undefined): SharedEq {
  check(productId !== undefined, 'device is null');
  const content = atob(text);
  check(content.startsWith(NK_QR_HEADER), `Is Not ${NK_QR_HEADER} Header`);
  const bytes = Array.from(content.slice(NK_QR_HEADER.length), (sign) => sign.charCodeAt(0));

  let name: string | undefined;
  let param: EqParameter | undefined;
  while (bytes.length > 0) {
    const [type, length] = bytes.splice(0, 2);
    check(type === dataType.EQ_PARAM || type === dataType.EQ_NAME, 'Invalid data type');
    check(length !== undefined && length <= bytes.length, 'Record is cut short');
    const data = bytes.splice(0, length);
    if (type === dataType.EQ_PARAM) param = readParam(data, productId);
    else name = utf16ByteArrayToString(data);
  }
  check(name !== undefined && param, 'Record is missing');
  return { name, param };
}
