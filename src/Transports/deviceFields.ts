/** Values that the chip families carry in the same bytes. */
import { type AmbienceModeCycle, isAmbienceModeCycle } from '../Models/DeviceSettingTypes';
import type { KeyFunction } from '../Models/KeyTypes';
import {
  bdAddrBytes2Str,
  bdAddrStr2Bytes,
  byte2Hex,
  isPrintableAscii,
  stringToAsciiCodes,
  stringToUtf16Codes,
  utf8ByteArray2StrLenient,
  utf16ByteArrayToString,
} from '../Utils/Converters';
import type { BatteryInfo, PairedDeviceInfo } from './CommandTransport';
import {
  args,
  counted,
  type Field,
  int16,
  list,
  optional,
  type Reading,
  record,
  uint8,
  uint16,
  type Writing,
} from './fields';

// Identity

export const address: Field<string> = {
  read: (bytes) => bdAddrBytes2Str(bytes.take(6)),
  write: bdAddrStr2Bytes,
};

/** An address that must fill the whole payload. */
export const onlyAddress: Reading<string> = {
  read: (bytes) => bdAddrBytes2Str(bytes.rest(6)),
};

const NAME_LENGTH = 16;

/** Filled up with zeros, which reading drops with everything else that is not printable. */
export const deviceName = (minimumLength = 0): Field<string> => ({
  read: (bytes) => String.fromCharCode(...bytes.rest(minimumLength).filter(isPrintableAscii)),
  write: (name) => {
    const codes = stringToAsciiCodes(name);
    if (codes.length > NAME_LENGTH) throw new Error(`The name is longer than ${NAME_LENGTH}`);
    return [...codes, ...Array<number>(NAME_LENGTH - codes.length).fill(0)];
  },
});

export const gfpsModelId = (minimumLength = 0): Reading<string> => ({
  read: (bytes) =>
    bytes
      .rest(minimumLength)
      .map((byte) => byte2Hex(byte, false))
      .join(''),
});

export const batteryLevels = {
  level: uint8,
  lowBattState: uint8,
  slaveLevel: uint8,
  slaveLowBattState: uint8,
};
const withCase = record<BatteryInfo>({ ...batteryLevels, caseLevel: optional(uint8) });

/** A device without a charging case sends four bytes; then `caseLevel` is absent. */
export const batteryInfo: Reading<BatteryInfo> = {
  read: (bytes) => {
    const { caseLevel, ...levels } = withCase.read(bytes);
    return caseLevel === undefined ? levels : { ...levels, caseLevel };
  },
};

// Texts

/** Devices cut long texts at a byte, not at a character. */
export const mediaText: Reading<string> = {
  read: (bytes) => utf8ByteArray2StrLenient(bytes.rest()),
};

export const nickname: Field<string> = {
  read: (bytes) => utf16ByteArrayToString(bytes.rest()),
  write: stringToUtf16Codes,
};

/** The name of a paired phone, with its length in front; a device may cut it as well. */
export const sourceName: Reading<string> = {
  read: (bytes) => utf8ByteArray2StrLenient(bytes.take(bytes.next())).trim(),
};

export const pairedDeviceInfo = record<PairedDeviceInfo>({
  bdAddress: address,
  name: sourceName,
  connectionState: uint8,
  activeState: uint8,
  supportedProfile: uint8,
});

// Settings

/** The device counts in fractions of a unit; what lies between two of them is cut off. */
const inFractions = (perUnit: number, word: Field<number>): Field<number> => ({
  read: (bytes) => word.read(bytes) / perUnit,
  write: (value) => word.write(Math.trunc(value * perUnit)),
});

export const decibels = inFractions(60, int16);
export const hertz = inFractions(3, uint16);

export const lowLatencyMode: Reading<[number, number]> & Writing<[mode: number, second?: number]> =
  {
    ...list(uint8, optional(uint8, 0)),
    write: (mode, second) => {
      if (second === undefined) throw new Error('setLowLatencyMode: invalid argument');
      return [mode, second];
    },
  };

/** These devices know sidetone on and off, but no gain. */
export const sidetone: Reading<[number, number]> & Writing<[state: number, gain: number]> = {
  read: (bytes) => [bytes.next(), 0],
  write: (state) => [state],
};

/** Milliseconds, which the device counts in tens. */
export const clickInterval: Field<number> = {
  read: (bytes) => bytes.next() * 10,
  write: (intervalMs) => [Math.round(intervalMs / 10)],
};

export const ambienceModeCycle: Reading<AmbienceModeCycle> & Writing<[cycle: number]> = {
  read: (bytes) => {
    const cycle = bytes.next();
    if (isAmbienceModeCycle(cycle)) return cycle;
    throw new Error('getAmbienceModeCycle: Ambience mode cycle is unknown.');
  },
  write: uint8.write,
};

const keyFunction = record<KeyFunction>({ operation: uint8, state: uint8, function: uint8 });

/** The reply repeats bud and key type after the number of functions. */
export const keyFunctions: Reading<KeyFunction[]> &
  Writing<[bud: number, keyType: number, functions: KeyFunction[]]> = {
  ...counted(keyFunction, 2),
  write: (bud, keyType, functions) => [
    functions.length,
    bud,
    keyType,
    ...functions.flatMap((entry) => [entry.operation, entry.state, entry.function]),
  ],
};

/** Address, profile, and 1 to connect it or 0 to disconnect it. */
export const profileChange = args(address, uint8, uint8);

/** Keys of Bluetooth's remote control. These devices pause at 0x45, its key for stop. */
export const avRemoteControl = { play: 0x44, pause: 0x45, forward: 0x4b, backward: 0x4c } as const;

/** A request without arguments that always sends the same bytes. */
export const fixed = (...bytes: number[]): Writing<[]> => ({ write: () => bytes });
