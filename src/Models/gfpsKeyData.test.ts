import { gfpsColors, gfpsModelIds, readModelIds } from './gfpsColors';
import { gfpsBlankData, gfpsKeyData, readKeyData } from './gfpsKeyData';

const PRIVATE = 'a1'.repeat(32);
const pair = ['0b'.repeat(64), PRIVATE];
const orb6 = { BK: pair, WH: pair, GY: pair };

test('a build without secret rows has no identity to write', () => {
  expect(gfpsKeyData).toEqual([]);
});

test('a row has the model id of its colour and keeps its private key out of every text', () => {
  const [entry, ...others] = readKeyData(JSON.stringify({ NKP_ORB6: orb6 }));
  expect(others).toEqual([]);
  expect(entry?.device).toBe(22);
  expect(entry?.data.map(({ colorName }) => colorName)).toEqual(['BK', 'WH', 'GY']);
  expect(entry?.data.map(({ modelId }) => gfpsColors.NKP_ORB6[modelId])).toEqual([0, 1, 2]);
  expect(entry?.data[2]?.privateKey).toEqual(Array(32).fill(0xa1));
  expect(JSON.stringify(entry)).not.toContain('161');
  expect(gfpsBlankData.privateKey).toEqual(Array(32).fill(0));
});

test.each([
  ['cut off in a key', `{"NKP_ORB6":{"BK":["0b","${PRIVATE}`],
  ['short key', JSON.stringify({ NKP_ORB6: { ...orb6, WH: [pair[0], PRIVATE.slice(2)] } })],
  ['missing colour', JSON.stringify({ NKP_ORB6: { BK: pair } })],
])('a faulty build input is refused without showing a key: %s', (_, input) => {
  const read = () => readKeyData(input);
  expect(read).toThrow(/^Fast Pair rows/);
  expect(read).not.toThrow(/a1a1/);
});

test('registered model ids replace the simulated ones only when they are complete', () => {
  const registered = { ...gfpsModelIds, NKP_NEK1: ['ABCDEF', '012345'] };
  expect(readModelIds(JSON.stringify(registered)).NKP_NEK1).toEqual(['ABCDEF', '012345']);
  expect(() => readModelIds(JSON.stringify({ ...registered, NKP_NEK1: ['ABCDEF'] }))).toThrow(
    'NKP_NEK1 needs 2 ids',
  );
});
