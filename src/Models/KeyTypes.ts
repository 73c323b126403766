export const BudId = { L: 0, R: 1 } as const;
export type BudId = (typeof BudId)[keyof typeof BudId];

export const isBudId = (value: unknown): value is BudId => value === BudId.L || value === BudId.R;

export const KeyTypeId = { Touch: 0, Switch: 1 } as const;
export type KeyTypeId = (typeof KeyTypeId)[keyof typeof KeyTypeId];

export const isKeyTypeId = (value: unknown): value is KeyTypeId =>
  value === KeyTypeId.Touch || value === KeyTypeId.Switch;

export const TriggerType = { click: 0, long: 1 } as const;
export type TriggerType = (typeof TriggerType)[keyof typeof TriggerType];

/** `times` counts the presses of a click, or the seconds of a long press (1.5 occurs). */
export interface Trigger {
  type: TriggerType;
  times: number;
}

/** Generation of the key-assign screen. `V4` models have a screen of their own. */
export const keyAssignScreenType = { V1: 0, V2: 1, V3: 2, V4: 3 } as const;
export type keyAssignScreenType = (typeof keyAssignScreenType)[keyof typeof keyAssignScreenType];

/** The field by which an entry of a key pattern table points to a function key. */
export const keyNoString = 'functionKeyNo';

/** One physical key. */
export interface DeviceKey {
  readonly budId: BudId;
  readonly typeId: KeyTypeId;
}

/**
 * What one operation of a key does in one state of the device. Every model has its own numbers, but
 * function 0 is none on all of them.
 */
export interface KeyFunction {
  operation: number;
  state: number;
  function: number;
}

/** All entries of one key. */
export interface KeyFunctionSet {
  readonly bud: BudId;
  readonly keyType: KeyTypeId;
  readonly functions: readonly KeyFunction[];
}

/** An entry together with its key. All but `function` name its slot. */
export interface KeyAssignSetting extends KeyFunction {
  readonly bud: BudId;
  readonly keyType: KeyTypeId;
}

/** One row on a screen: all that an operation of a key does. */
export interface OperationFunctions {
  readonly operationId: number;
  readonly functionIds: readonly number[];
}

/** A list that is left out lets everything pass, an empty one nothing. */
export interface KeyFunctionFilter {
  readonly functions?: readonly number[];
  readonly states?: readonly number[];
}
