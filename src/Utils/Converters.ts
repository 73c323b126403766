/**
 * Device bytes to numbers and texts and back, and the formats in which screens, commands and log lines
 * show them. Devices send 16-bit numbers and the code units of names high byte first.
 */
import { isValidElement, type ReactElement } from 'react';
import { logDebug } from './log';
import { decodeUtf8 } from './utf8';

// Numbers

/** A byte that the reply lacks counts as 0. */
export const byte2Uint16 = (high = 0, low = 0): number => (high << 8) | low;

export function byte2Int16(high = 0, low = 0): number {
  const value = byte2Uint16(high, low);
  return value & 0x8000 ? value - 0x10000 : value;
}

export const byte2Int8 = (byte: number): number => (byte & 0x80 ? byte - 0x100 : byte);

/** As `byte2Int8`, but a value of more than 8 bits loses the higher ones. */
export const uByte2SignedByte = (byte: number): number =>
  byte & 0x80 ? byte - 0x100 : byte & 0xff;

export const int8ToByte = (value: number): number => value & 0xff;
export const int16LowByte = (value: number): number => value & 0xff;
export const int16HighByte = (value: number): number => (value >> 8) & 0xff;

/** Towards zero: -7 gives -5. */
export const floor5 = (value: number): number => value - (value % 5);
export const ceil10 = (value: number): number => Math.ceil(value / 10) * 10;

// Hexadecimal texts

const lastHexDigits = (value: number, digits: number, prefix: boolean) =>
  (prefix ? '0x' : '') + value.toString(16).toUpperCase().padStart(digits, '0').slice(-digits);

export const byte2Hex = (value: number, prefix = true): string => lastHexDigits(value, 2, prefix);

/** Four digits; without the prefix this is how firmware versions are written. */
export const int2Hex = (value: number, prefix = true): string => lastHexDigits(value, 4, prefix);

/** Two digits for each byte, with nothing between them. */
export const hex2Bytes = (digits: string): number[] =>
  (digits.match(/../g) ?? []).map((pair) => Number.parseInt(pair, 16));

export const byteArray2Hex = (bytes: readonly number[]): string =>
  bytes.map((byte) => byte2Hex(byte)).join(',');

export const numArrayToHexStringArray = (bytes: readonly number[]): string[] =>
  bytes.map((byte) => byte2Hex(byte).toLowerCase());

// Bluetooth addresses

export function bdAddrBytes2Str(bytes: readonly number[]): string {
  if (bytes.length !== 6) throw new Error('bdAddrBytes2Str: Invalid argument');
  return bytes.map((byte) => byte2Hex(byte, false)).join(':');
}

/** Checks nothing: ask `isBdAddress` first about a text from outside. */
export const bdAddrStr2Bytes = (address: string): number[] =>
  address.split(':').map((part) => Number.parseInt(part, 16));

export const isBdAddress = (text: string): boolean => /^([\da-f]{2}:){5}[\da-f]{2}$/i.test(text);

// Texts as bytes

const codeUnits = (text: string) =>
  Array.from({ length: text.length }, (_, i) => text.charCodeAt(i));

export function stringToUtf16Codes(text: string): number[] {
  const bytes = codeUnits(text).flatMap((unit) => [int16HighByte(unit), int16LowByte(unit)]);
  logDebug(`stringToUtf16Codes ${text} bytes ${byteArray2Hex(bytes)}`);
  return bytes;
}

/** Devices fill names up with zeros, so a zero pair is skipped wherever it stands. */
export function utf16ByteArrayToString(bytes: readonly number[]): string {
  const text = splitArray(bytes, 2)
    .filter((pair) => pair.length === 2)
    .map(([high, low]) => byte2Uint16(high, low))
    .filter((unit) => unit !== 0)
    .map((unit) => String.fromCharCode(unit))
    .join('');
  logDebug(`utf16ByteArrayToString: ${text}`);
  return text;
}

export const isPrintableAscii = (code: number): boolean => code >= 32 && code <= 126;

/** Drops every character that is no printable ASCII. */
export const stringToAsciiCodes = (text: string): number[] =>
  codeUnits(text).filter(isPrintableAscii);

const withoutZeros = (bytes: readonly number[]) => bytes.filter((byte) => byte !== 0);

/** For identifiers: fails on bytes that are no UTF-8. */
export const utf8ByteArray2Str = (bytes: readonly number[]): string =>
  decodeUtf8(withoutZeros(bytes), () => {
    throw new TypeError('Invalid UTF-8');
  });

/** For names and media texts, which devices cut in the middle of a character: shows U+FFFD there. */
export const utf8ByteArray2StrLenient = (bytes: readonly number[]): string =>
  decodeUtf8(withoutZeros(bytes), () => '\uFFFD');

// Texts on the screen and in requests

export const freqToStr = (hertz: number): string =>
  hertz < 1000 ? `${hertz}Hz` : `${hertz / 1000}kHz`;

/** The last two digits: 123 gives 23. */
export const to02dString = (value: number): string => `0${value}`.slice(-2);

/** Such as 20250304101500, in local time. */
export const getDateTimeString = (date: Date): string =>
  String(date.getFullYear()).padStart(4, '0') +
  [date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes(), date.getSeconds()]
    .map(to02dString)
    .join('');

export const removePeriod = (text: string): string => text.replace(/[.。]$/, '');

export const escapeRegExp = (text: string): string => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** False also for the word "null", which some devices and services send for no text. */
export const isValidString = (value: unknown): value is string =>
  typeof value === 'string' && value !== '' && value.toLowerCase() !== 'null';

function displayWidth(character: string): number {
  const code = character.codePointAt(0) ?? 0;
  if (code >= 128) return 2;
  return isPrintableAscii(code) ? 1 : 0;
}

/** Cuts to a display width, in which East Asian characters count double; the last one may pass it. */
export function shortenText(text: string, width: number): string {
  let shown = '';
  let count = 0;
  for (const character of text) {
    if (count >= width) return `${shown}…`;
    count += displayWidth(character);
    shown += character;
  }
  return shown;
}

// Lists and records

export const range = (count: number): number[] => Array.from({ length: count }, (_, i) => i);

export const splitArray = <T>(list: readonly T[], size = 1): T[][] =>
  range(Math.ceil(list.length / size)).map((i) => list.slice(i * size, (i + 1) * size));

/** @kept Empties a list that others hold too. */
export function removeAll(list: unknown[]): void {
  list.length = 0;
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Through JSON: functions and fields without a value are lost. */
export const deepCopy = <T>(value: T): T => JSON.parse(JSON.stringify(value));

export const isEqaualArray = (a: readonly unknown[], b: readonly unknown[]): boolean =>
  a.length === b.length && a.every((element, i) => element === b[i]);

/** The name of an enumeration's value. */
export const getKeyNameFromObject = (value: unknown, record: object): string | undefined =>
  Object.entries(record).find(([, held]) => held === value)?.[0];

/** Tells a picture from an element that is ready to be placed as it is. */
export const isImageSourcePropType = <T>(value: T): value is Exclude<T, ReactElement> =>
  !isValidElement(value);
