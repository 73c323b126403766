/** How the devices put their values into bytes. The app has its own converters, on purpose. */

export const u16 = (value: number) => [(value >> 8) & 0xff, value & 0xff];
export const u24 = (value: number) => [(value >> 16) & 0xff, ...u16(value)];
export const readU16 = (bytes: readonly number[], at = 0) =>
  ((bytes[at] ?? 0) << 8) | (bytes[at + 1] ?? 0);
export const readU24 = (bytes: readonly number[], at = 0) =>
  ((bytes[at] ?? 0) << 16) | readU16(bytes, at + 1);
export const readS16 = (bytes: readonly number[], at = 0) => (readU16(bytes, at) << 16) >> 16;

export const s8 = (value: number) => value & 0xff;
export const readS8 = (byte = 0) => (byte << 24) >> 24;

export const hexBytes = (digits: string) =>
  (digits.match(/../g) ?? []).map((pair) => Number.parseInt(pair, 16));
export const hexText = (bytes: readonly number[]) =>
  bytes.map((byte) => byte.toString(16).toUpperCase().padStart(2, '0')).join('');
/** Four digits, as versions and command ids are written. */
export const hex4 = (value: number) => hexText(u16(value));

export const addressBytes = (address: string) => hexBytes(address.replaceAll(':', ''));
export const addressText = (bytes: readonly number[]) =>
  bytes
    .slice(0, 6)
    .map((byte) => hexText([byte]))
    .join(':');

export const utf8 = (text: string) => [...new TextEncoder().encode(text)];
export const utf16 = (text: string) =>
  Array.from({ length: text.length }, (_, index) => u16(text.charCodeAt(index))).flat();
export const readUtf16 = (bytes: readonly number[]) =>
  Array.from({ length: bytes.length >> 1 }, (_, index) =>
    String.fromCharCode(readU16(bytes, 2 * index)),
  ).join('');

/** Filled up with zeros, or cut off, to exactly this length. */
export const padded = (bytes: readonly number[], length: number) =>
  Array.from({ length }, (_, index) => bytes[index] ?? 0);
export const readPadded = (bytes: readonly number[]) =>
  String.fromCharCode(...bytes.filter((byte) => byte !== 0));

/** The six pairs of digits of a timer id, each as one decimal number. */
export const timerIdBytes = (id: string) => (id.match(/../g) ?? []).map(Number);
export const timerIdText = (bytes: readonly number[]) =>
  bytes.map((byte) => String(byte % 100).padStart(2, '0')).join('');
