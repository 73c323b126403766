/** Calculations on the keys' entries. Order matters throughout: it decides rows and bytes. */
import { messages } from '../Localization/messages';
import {
  BudId,
  type DeviceKey,
  type KeyAssignSetting,
  type KeyFunction,
  type KeyFunctionFilter,
  type KeyFunctionSet,
  KeyTypeId,
  type OperationFunctions,
} from './KeyTypes';

const NO_FUNCTION = 0;

/** Each value once, where it first occurs. */
export const distinct = <T>(values: readonly T[]): T[] => [...new Set(values)];

export const sideOf = (bud: BudId) => (bud === BudId.L ? 'L' : 'R');

export const keyKindString = (typeId: KeyTypeId): string =>
  typeId === KeyTypeId.Switch ? messages.GU_BUTTON : messages.GU_TOUCH_SENSORS;

/** Such as "Button L". */
export const keyTypeString = ({ budId, typeId }: DeviceKey): string =>
  `${keyKindString(typeId)} ${sideOf(budId)}`;

const slotOf = ({ bud, keyType, state, operation }: Omit<KeyAssignSetting, 'function'>) =>
  `${bud}/${keyType}/${state}/${operation}`;

export function getFunctionFromKeyAssignSettings(
  settings: readonly KeyAssignSetting[],
  bud: BudId,
  keyType: KeyTypeId,
  state: number,
  operation: number,
): number | null {
  const slot = slotOf({ bud, keyType, state, operation });
  return settings.find((entry) => slotOf(entry) === slot)?.function ?? null;
}

export const keyFunctionsToKeyAssignSettings = (
  sets: readonly KeyFunctionSet[],
): KeyAssignSetting[] =>
  sets.flatMap(({ bud, keyType, functions }) =>
    functions.map((entry) => ({ bud, keyType, ...entry })),
  );

/** One set per key, the keys as they first occur. */
export function keyAssignSettingToPatterns(
  settings: readonly KeyAssignSetting[],
): KeyFunctionSet[] {
  const sets = new Map<string, KeyFunctionSet & { functions: KeyFunction[] }>();
  for (const { bud, keyType, ...entry } of settings) {
    const key = `${bud}/${keyType}`;
    if (!sets.has(key)) sets.set(key, { bud, keyType, functions: [] });
    sets.get(key)?.functions.push(entry);
  }
  return [...sets.values()];
}

/** Per slot the last entry wins, and stands where it came. */
export function mergeKeyAssignSettings(
  changed: readonly KeyAssignSetting[],
  base: readonly KeyAssignSetting[],
): KeyAssignSetting[] {
  const all = [...base, ...changed];
  const slots = all.map(slotOf);
  return all.filter((entry, index) => slots.lastIndexOf(slotOf(entry)) === index);
}

/**
 * What choosing a function writes: one entry for every state of the allowed list. Where the function
 * is not allowed the slot is cleared, or the earlier choice would live on there.
 */
export function createSelectedKeyFunctionData(
  allowed: readonly KeyFunction[],
  functionId: number,
  operation = allowed[0]?.operation,
): KeyFunction[] {
  if (operation === undefined) return [];
  const isAllowedIn = (state: number) =>
    allowed.some((entry) => entry.function === functionId && entry.state === state);
  return distinct(allowed.map(({ state }) => state)).map((state) => ({
    state,
    operation,
    function: isAllowedIn(state) ? functionId : NO_FUNCTION,
  }));
}

export function filterFunctionFromPatterns(
  sets: readonly KeyFunctionSet[],
  bud: BudId,
  keyType: KeyTypeId,
  { functions, states }: KeyFunctionFilter = {},
): KeyFunction[] {
  const set = sets.find((each) => each.bud === bud && each.keyType === keyType);
  return (set?.functions ?? []).filter(
    (entry) =>
      (functions?.includes(entry.function) ?? true) && (states?.includes(entry.state) ?? true),
  );
}

/** What a key holds in one slot; no function where it has no entry. */
export function pickSelectedKeyFunction(
  sets: readonly KeyFunctionSet[],
  { budId, typeId }: DeviceKey,
  { state, operation }: Omit<KeyFunction, 'function'>,
): KeyFunction {
  const inState = filterFunctionFromPatterns(sets, budId, typeId, { states: [state] });
  const entry = inState.find((each) => each.operation === operation);
  return { state, operation, function: entry?.function ?? NO_FUNCTION };
}

export const createOperationOrderFunctions = (
  entries: readonly KeyFunction[],
  operations: readonly number[],
): OperationFunctions[] =>
  operations.map((operationId) => ({
    operationId,
    functionIds: entries
      .filter(({ operation }) => operation === operationId)
      .map((entry) => entry.function),
  }));

/** Whether both assign the same within these states and operations, in whatever order. */
export function isMatchKeyAssignPattern(
  current: readonly KeyAssignSetting[],
  pattern: readonly KeyAssignSetting[],
  states: readonly number[],
  operations: readonly number[],
): boolean {
  const assigned = (settings: readonly KeyAssignSetting[]) =>
    settings
      .filter((entry) => entry.function !== NO_FUNCTION)
      .filter(({ state, operation }) => states.includes(state) && operations.includes(operation))
      .map((entry) => `${slotOf(entry)}=${entry.function}`)
      .sort()
      .join();
  return assigned(current) === assigned(pattern);
}
