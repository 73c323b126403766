import { BudId, type KeyAssignSetting, KeyTypeId } from './KeyTypes';
import {
  createOperationOrderFunctions,
  createSelectedKeyFunctionData,
  filterFunctionFromPatterns,
  getFunctionFromKeyAssignSettings,
  isMatchKeyAssignPattern,
  keyAssignSettingToPatterns,
  mergeKeyAssignSettings,
  pickSelectedKeyFunction,
} from './keyAssignRecords';

const { L, R } = BudId;
const { Touch, Switch } = KeyTypeId;

const entry = (state: number, operation: number, id: number) => ({
  state,
  operation,
  function: id,
});
const touch = (bud: BudId, ...values: [number, number, number]): KeyAssignSetting => ({
  bud,
  keyType: Touch,
  ...entry(...values),
});

test('a merge keeps the last entry of each slot, also one without a function', () => {
  const base = [touch(L, 0, 1, 5), touch(L, 0, 2, 6), touch(R, 0, 1, 5)];
  expect(mergeKeyAssignSettings([touch(L, 0, 1, 7), touch(L, 0, 1, 0)], base)).toEqual([
    touch(L, 0, 2, 6),
    touch(R, 0, 1, 5),
    touch(L, 0, 1, 0),
  ]);
});

test('a choice clears the states in which it is not allowed', () => {
  const allowed = [entry(2, 9, 4), entry(0, 9, 5), entry(2, 9, 6), entry(1, 9, 6)];
  expect(createSelectedKeyFunctionData(allowed, 5)).toEqual([
    entry(2, 9, 0),
    entry(0, 9, 5),
    entry(1, 9, 0),
  ]);
  expect(createSelectedKeyFunctionData(allowed, 6, 0)[2]).toEqual(entry(1, 0, 6));
  expect(createSelectedKeyFunctionData([], 5)).toEqual([]);
});

test('the entries of one key are found, filtered and put into rows', () => {
  const settings = [touch(R, 0, 1, 5), touch(L, 0, 1, 6), touch(R, 2, 1, 0), touch(R, 2, 3, 7)];
  const sets = keyAssignSettingToPatterns(settings);
  expect(sets.map(({ bud, functions }) => [bud, functions.length])).toEqual([
    [R, 3],
    [L, 1],
  ]);

  const slot = { state: 2, operation: 3 };
  expect(pickSelectedKeyFunction(sets, { budId: R, typeId: Touch }, slot).function).toBe(7);
  expect(pickSelectedKeyFunction(sets, { budId: R, typeId: Switch }, slot).function).toBe(0);
  expect(getFunctionFromKeyAssignSettings(settings, R, Touch, 2, 1)).toBe(0);
  expect(getFunctionFromKeyAssignSettings(settings, L, Touch, 2, 1)).toBeNull();

  expect(filterFunctionFromPatterns(sets, R, Touch, { states: [2] })).toHaveLength(2);
  expect(filterFunctionFromPatterns(sets, R, Touch, { functions: [] })).toEqual([]);
  expect(createOperationOrderFunctions(filterFunctionFromPatterns(sets, R, Touch), [2, 1])).toEqual(
    [
      { operationId: 2, functionIds: [] },
      { operationId: 1, functionIds: [5, 0] },
    ],
  );
});

test.each([
  { name: 'another order', more: [], matches: true },
  { name: 'an empty slot', more: [touch(L, 0, 2, 0)], matches: true },
  {
    name: 'other states and operations',
    more: [touch(L, 1, 1, 4), touch(L, 0, 3, 4)],
    matches: true,
  },
  { name: 'one more function', more: [touch(L, 0, 2, 4)], matches: false },
  { name: 'an entry twice', more: [touch(L, 0, 1, 5)], matches: false },
])('a pattern against $name', ({ more, matches }) => {
  const pattern = [touch(L, 0, 1, 5), touch(R, 0, 1, 6)];
  const current = [touch(R, 0, 1, 6), ...more, touch(L, 0, 1, 5)];
  expect(isMatchKeyAssignPattern(current, pattern, [0], [1, 2])).toBe(matches);
});
