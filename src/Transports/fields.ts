import {
  byte2Int8,
  byte2Int16,
  byte2Uint16,
  int8ToByte,
  int16HighByte,
  int16LowByte,
} from '../Utils/Converters';

/** A payload, read from the front. Reading past its end fails. */
export class ByteReader {
  private at = 0;

  constructor(private readonly bytes: readonly number[]) {}

  get left(): number {
    return this.bytes.length - this.at;
  }

  next(): number {
    return this.take(1)[0] as number;
  }

  take(count: number): number[] {
    if (this.left < count) throw this.malformed();
    this.at += count;
    return this.bytes.slice(this.at - count, this.at);
  }

  /** All that is left, however long. */
  rest(atLeast = 0): number[] {
    return this.take(Math.max(this.left, atLeast));
  }

  malformed(): Error {
    return new Error(`command parse error: ${JSON.stringify(this.bytes)}`);
  }
}

/** How a value comes out of a payload. */
export interface Reading<T> {
  read(bytes: ByteReader): T;
}

/** How the arguments of an operation go into a payload. */
export interface Writing<Arguments extends unknown[]> {
  write(...values: Arguments): number[];
}

/** A value that travels the same in both directions. */
export interface Field<T> extends Reading<T>, Writing<[value: T]> {}

export const nothing: Reading<undefined> & Writing<[]> = {
  read: () => undefined,
  write: () => [],
};

export const uint8: Field<number> = {
  read: (bytes) => bytes.next(),
  write: (value) => [value],
};

/** -5 travels as FB. */
export const int8: Field<number> = {
  read: (bytes) => byte2Int8(bytes.next()),
  write: (value) => [int8ToByte(value)],
};

const twoBytes = (value: number) => [int16HighByte(value), int16LowByte(value)];

export const uint16: Field<number> = {
  read: (bytes) => byte2Uint16(...bytes.take(2)),
  write: twoBytes,
};

export const int16: Field<number> = {
  read: (bytes) => byte2Int16(...bytes.take(2)),
  write: twoBytes,
};

export const uint24: Field<number> = {
  read: (bytes) => bytes.take(3).reduce((value, byte) => value * 256 + byte, 0),
  write: (value) => [(value >> 16) & 0xff, ...twoBytes(value)],
};

/** A value that older devices leave out at the end. */
export const optional = <T, Absent = undefined>(field: Reading<T>, absent?: Absent) => ({
  read: (bytes: ByteReader) => (bytes.left > 0 ? field.read(bytes) : (absent as Absent)),
});

/** One after another: several results as a list. */
export const list = <T extends unknown[]>(
  ...fields: { [K in keyof T]: Reading<T[K]> }
): Reading<T> => ({
  read: (bytes) => fields.map((field) => field.read(bytes)) as T,
});

/** One after another: several arguments. */
export const args = <T extends unknown[]>(
  ...fields: { [K in keyof T]: Writing<[T[K]]> }
): Writing<T> => ({
  write: (...values) => fields.flatMap((field, i) => field.write(values[i])),
});

/** One after another, in the order in which the fields are written down. */
export const record = <T extends object>(
  fields: { [K in keyof T]: Reading<T[K]> },
): Reading<T> => ({
  read: (bytes) => {
    const entries = Object.entries<Reading<unknown>>(fields);
    return Object.fromEntries(entries.map(([name, field]) => [name, field.read(bytes)])) as T;
  },
});

/** As many as the byte in front tells. */
export const counted = <T>(field: Reading<T>, skip = 0): Reading<T[]> => ({
  read: (bytes) => {
    const count = bytes.next();
    bytes.take(skip);
    return Array.from({ length: count }, () => field.read(bytes));
  },
});
