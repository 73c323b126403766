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
