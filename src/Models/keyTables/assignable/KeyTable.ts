/**
 * The shape of the tables in this folder, one for each model whose keys can be assigned. Their ids are
 * the bytes that the device reads and writes, and the same name has other numbers in another chip family.
 * That is why they are real enums: the compiler keeps those of two families apart.
 */
import type { GuideDetail } from '../../KeyPatterns';
import {
  BudId,
  type DeviceKey,
  type KeyAssignSetting,
  type KeyFunction,
  type KeyFunctionFilter,
  type KeyFunctionSet,
  KeyTypeId,
  type OperationFunctions,
  type Trigger,
  TriggerType,
} from '../../KeyTypes';
import {
  createOperationOrderFunctions,
  filterFunctionFromPatterns,
  keyFunctionsToKeyAssignSettings,
} from '../../keyAssignRecords';

export interface FunctionDetail extends GuideDetail {
  /** Absent for a function that the table does not know. */
  readonly id?: number;
}

/** What all tables have. */
export interface KeyTable<Operation extends number = number, Id extends number = number> {
  readonly keys: readonly DeviceKey[];
  readonly functionDetail: readonly FunctionDetail[];
  findFunctionDetail(id: Id): FunctionDetail;
  operation2trigger(operation: Operation): Trigger;
}

/** The rows of one key on a screen. */
export type RowBuilder = (
  sets: readonly KeyFunctionSet[],
  bud: BudId,
  keyType: KeyTypeId,
) => OperationFunctions[];

/** The table of a model on which every operation can be assigned. */
export interface FullKeyTable<Operation extends number = number, Id extends number = number>
  extends KeyTable<Operation, Id> {
  keyName(key: DeviceKey): string;
  readonly createMediaOperationData: RowBuilder;
  readonly createCallingOperationData: RowBuilder;
}

export type PatternName = 'PatternA' | 'PatternB' | 'PatternC';
export type Patterns = Readonly<Record<PatternName, readonly KeyFunctionSet[]>>;
export type FlatPatterns = Readonly<Record<PatternName, readonly KeyAssignSetting[]>>;

// Keys, triggers and functions

export const onBothBuds = (...keyTypes: KeyTypeId[]): DeviceKey[] =>
  keyTypes.flatMap((typeId) => [BudId.L, BudId.R].map((budId) => ({ typeId, budId })));

export const clicks = (times: number): Trigger => ({ type: TriggerType.click, times });
export const seconds = (times: number): Trigger => ({ type: TriggerType.long, times });

/** An operation that the table lacks is drawn as one click. */
export const triggers =
  <Operation extends number>(table: Record<Operation, Trigger>) =>
  (operation: Operation): Trigger =>
    table[operation] ?? clicks(1);

export const detailOf = (details: readonly FunctionDetail[], id: number): FunctionDetail =>
  details.find((detail) => detail.id === id) ?? { text: 'no data' };

/** `lacking` are the functions of the chip family that the model does not have. */
export function describeFunctions<Id extends number>(
  table: Readonly<Record<Id, GuideDetail>>,
  ...lacking: NoInfer<Id>[]
) {
  const functionDetail = Object.entries<GuideDetail>(table)
    .filter(([id]) => !lacking.includes(Number(id) as Id))
    .map(
      // Not spread: a copy of the texts would stay in the language of the app's start.
      ([id, detail]): FunctionDetail => ({
        id: Number(id),
        icon: detail.icon,
        get text() {
          return detail.text;
        },
        get description() {
          return detail.description;
        },
      }),
    );
  return { functionDetail, findFunctionDetail: (id: Id) => detailOf(functionDetail, id) };
}

// Lists of entries. They go to the device in the order in which they are written down

/** One key as a grid: a row is a state with its functions, in the order of `operations`. */
export const grid = (
  { budId, typeId }: DeviceKey,
  operations: readonly number[],
  rows: readonly (readonly [state: number, ...functions: number[]])[],
): KeyFunctionSet => ({
  bud: budId,
  keyType: typeId,
  functions: rows.flatMap(([state, ...functions]) =>
    operations.flatMap((operation, column) => {
      const id = functions[column];
      return id === undefined ? [] : { state, operation, function: id };
    }),
  ),
});

export type SideBySide = readonly (readonly [
  state: number,
  operation: number,
  left: number,
  right: number,
])[];

/** The same key of both buds, slot by slot. */
export const sideBySide = (keyType: KeyTypeId, rows: SideBySide): KeyFunctionSet[] =>
  [BudId.L, BudId.R].map((bud) => ({
    bud,
    keyType,
    functions: rows.map(([state, operation, left, right]) => ({
      state,
      operation,
      function: bud === BudId.L ? left : right,
    })),
  }));

export const swapped = (rows: SideBySide): SideBySide =>
  rows.map(([state, operation, left, right]) => [state, operation, right, left]);

export const flattened = ({ PatternA, PatternB, PatternC }: Patterns): FlatPatterns => ({
  PatternA: keyFunctionsToKeyAssignSettings(PatternA),
  PatternB: keyFunctionsToKeyAssignSettings(PatternB),
  PatternC: keyFunctionsToKeyAssignSettings(PatternC),
});

/**
 * Each function with the states in which it may be assigned. The order decides that of the choices on
 * a screen, and that of the states which a choice writes.
 */
export const allowedList = (
  operation: number,
  rows: readonly (readonly [id: number, ...states: number[]])[],
): KeyFunction[] =>
  rows.flatMap(([id, ...states]) => states.map((state) => ({ state, operation, function: id })));

// Rows

interface Rows {
  /** A row lists what the first run finds, then what the second finds, and so on. */
  runs: readonly KeyFunctionFilter[];
  operations: readonly number[];
  /** For a model whose buttons have other rows than its sensors. */
  buttonOperations?: readonly number[];
}

export const rowBuilder =
  ({ runs, operations, buttonOperations = operations }: Rows): RowBuilder =>
  (sets, bud, keyType) =>
    createOperationOrderFunctions(
      runs.flatMap((run) => filterFunctionFromPatterns(sets, bud, keyType, run)),
      keyType === KeyTypeId.Switch ? buttonOperations : operations,
    );
