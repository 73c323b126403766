import * as c from './Converters';
import { forceDebugMode, logDebugError } from './log';

const utf8 = (text: string) => [...new TextEncoder().encode(text)];

test.each<[string, unknown, unknown]>([
  ['byte2Int16', c.byte2Int16(0xff, 0xfe), -2],
  ['byte2Uint16', c.byte2Uint16(0xff, 0xfe), 65534],
  ['byte2Uint16 of a short reply', c.byte2Uint16(1), 256],
  ['byte2Int8', [127, 128, 255, 256].map(c.byte2Int8), [127, -128, -1, 256]],
  ['uByte2SignedByte', [127, 128, 256].map(c.uByte2SignedByte), [127, -128, 0]],
  ['int8ToByte', c.int8ToByte(-5), 0xfb],
  ['a negative number as two bytes', [c.int16HighByte(-30), c.int16LowByte(-30)], [0xff, 0xe2]],
  ['floor5', [7, -7].map(c.floor5), [5, -5]],
  ['ceil10', [30, 31].map(c.ceil10), [30, 40]],

  ['byte2Hex', [c.byte2Hex(0), c.byte2Hex(10, false)], ['0x00', '0A']],
  [
    'int2Hex',
    [c.int2Hex(4104), c.int2Hex(0x12345), c.int2Hex(7, false)],
    ['0x1008', '0x2345', '0007'],
  ],
  ['byteArray2Hex', c.byteArray2Hex([1, 171]), '0x01,0xAB'],

  ['bdAddrBytes2Str', c.bdAddrBytes2Str([0, 17, 34, 51, 68, 255]), '00:11:22:33:44:FF'],
  ['bdAddrStr2Bytes', c.bdAddrStr2Bytes('00:11:22:33:44:ff'), [0, 17, 34, 51, 68, 255]],
  [
    'isBdAddress',
    ['00:11:22:33:44:ff', '00-11-22-33-44-FF', '00:11:22:33:44:55:66', '00:11:22:33:44:5'].map(
      c.isBdAddress,
    ),
    [true, false, false, false],
  ],

  ['a name as UTF-16', c.stringToUtf16Codes('Aü🎧'), [0, 65, 0, 0xfc, 0xd8, 0x3c, 0xdf, 0xa7]],
  [
    'UTF-16 with a zero pair and half a pair',
    c.utf16ByteArrayToString([0, 65, 0, 0, 0, 66, 0]),
    'AB',
  ],
  ['stringToAsciiCodes', c.stringToAsciiCodes('a\té~'), [97, 126]],
  ['UTF-8 filled up with zeros', c.utf8ByteArray2Str([...utf8('Zoë 音🎧'), 0, 0]), 'Zoë 音🎧'],

  ['freqToStr', [125, 999, 1000, 12500].map(c.freqToStr), ['125Hz', '999Hz', '1kHz', '12.5kHz']],
  ['to02dString', [5, 12, 123].map(c.to02dString), ['05', '12', '23']],
  ['getDateTimeString', c.getDateTimeString(new Date(2025, 2, 4, 0, 5, 9)), '20250304000509'],
  ['removePeriod', ['End..', '終わり。', 'a.b'].map(c.removePeriod), ['End.', '終わり', 'a.b']],
  [
    'isValidString',
    ['x', '', 'NULL', null, 3].map(c.isValidString),
    [true, false, false, false, false],
  ],
  ['shortenText', [c.shortenText('音楽家', 5), c.shortenText('音楽家', 3)], ['音楽家', '音楽…']],
  ['shortenText at a surrogate pair', c.shortenText('🎧🎧🎧', 4), '🎧🎧…'],

  ['splitArray', c.splitArray([1, 2, 3, 4, 5], 2), [[1, 2], [3, 4], [5]]],
  [
    'getKeyNameFromObject',
    [1, 9].map((v) => c.getKeyNameFromObject(v, { A: 0, B: 1 })),
    ['B', undefined],
  ],
])('%s', (_, result, expected) => {
  expect(result).toEqual(expected);
});

test('a text with every special character is found literally', () => {
  const text = '\\^$.*+?()[]{}|';
  expect(`a${text}b`).toMatch(new RegExp(`^a${c.escapeRegExp(text)}b$`));
});

test('an address needs six bytes', () => {
  expect(() => c.bdAddrBytes2Str([1, 2, 3, 4, 5])).toThrow('bdAddrBytes2Str: Invalid argument');
});

test('invalid UTF-8 fails, or shows replacement characters as any other decoder would', () => {
  const cases = [
    [0x80],
    [0xc0, 0xaf],
    [0xe3, 0x81],
    [0xe0, 0x80, 0x80],
    [0xed, 0xa0, 0x80],
    [0xf4, 0x90, 0x80, 0x80],
    [0xf0, 0x9f, 0x8e, 0x41],
    [0x41, 0xe9, 0x42],
    [0xff, 0xf5, 0xf1, 0x80, 0xe2, 0x82, 0xac],
  ];
  for (const bytes of cases) {
    expect(() => c.utf8ByteArray2Str(bytes)).toThrow('Invalid UTF-8');
    const expected = new TextDecoder().decode(new Uint8Array(bytes));
    expect([bytes, c.utf8ByteArray2StrLenient(bytes)]).toEqual([bytes, expected]);
  }
});

test('errors are logged only while the log is on, whatever was thrown', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const circular: Record<string, unknown> = {};
  circular.self = circular;

  logDebugError(circular);
  expect(warn).not.toHaveBeenCalled();

  forceDebugMode(true);
  for (const value of [new Error('boom'), 'abc', undefined, circular]) logDebugError(value);
  forceDebugMode(false);
  expect(warn.mock.calls).toEqual([
    ['NK_DEV: boom'],
    ['NK_DEV: "abc"'],
    ['NK_DEV: undefined'],
    ['NK_DEV: [object Object]'],
  ]);
  warn.mockRestore();
});
