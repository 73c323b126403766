import { FirmwareVersionFunc } from '../../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import type { GuideOperation } from '../../../Models/KeyPatterns';
import type {
  DeviceKey,
  KeyAssignSetting,
  KeyFunction,
  KeyFunctionSet,
  KeyTypeId,
} from '../../../Models/KeyTypes';
import { isMatchKeyAssignPattern, pickSelectedKeyFunction } from '../../../Models/keyAssignRecords';
import type {
  FlatPatterns,
  KeyTable,
  PatternName,
  Patterns,
  RowBuilder,
} from '../../../Models/keyTables/assignable/KeyTable';
import { navigate } from '../../../Utils/navigation';
import type { GuidePicture } from '../widgets/KeyPage';

/** The entries that tell the patterns apart. */
interface Criterion<State, Operation> {
  states: readonly State[];
  operations: readonly Operation[];
}

/** A model whose keys follow one of three patterns, with a long press that the user chooses. */
export interface PatternModel<
  State extends number = number,
  Operation extends number = number,
  Id extends number = number,
> {
  table: KeyTable<Operation, Id>;
  keyType: KeyTypeId;
  picture: (key: DeviceKey) => GuidePicture;
  patterns: Patterns;
  flatPatterns: FlatPatterns;
  onScreen: Criterion<State, Operation>;
  inGuide: Criterion<State, Operation>;
  rows: RowBuilder;
  longPress: { state: State; operation: Operation };
  longPressFunctions: (firmware: number) => readonly KeyFunction[];
  /** The pattern that sets the long press itself. */
  longPressTakenBy?: PatternName;
  /** The first firmware with pattern C. */
  musicOnlySince?: number;
  /** What a key does that Google Assistant has taken. */
  gaaOperations?: readonly GuideOperation[];
}

/** The device stores no pattern, only entries. Those that fit none count as A. */
export const patternOf = (
  { flatPatterns }: PatternModel,
  { states, operations }: Criterion<number, number>,
  settings: readonly KeyAssignSetting[],
): PatternName =>
  (['PatternC', 'PatternB'] as const).find((name) =>
    isMatchKeyAssignPattern(settings, flatPatterns[name], states, operations),
  ) ?? 'PatternA';

/** What a key does under these entries, one operation after the other. */
export const operationsOf = (
  { table, rows }: PatternModel,
  sets: readonly KeyFunctionSet[],
  { budId, typeId }: DeviceKey,
): GuideOperation[] =>
  rows(sets, budId, typeId).map(({ operationId, functionIds }) => ({
    trigger: table.operation2trigger(operationId),
    detail: functionIds.map(table.findFunctionDetail),
  }));

export const longPressOf = (
  { table, longPress }: PatternModel,
  sets: readonly KeyFunctionSet[],
  key: DeviceKey,
): GuideOperation => ({
  trigger: table.operation2trigger(longPress.operation),
  detail: [table.findFunctionDetail(pickSelectedKeyFunction(sets, key, longPress).function)],
});

/** Opens the choice of the long press, for one key or for both. */
export function navigateSelectFunction(
  { table, longPress, longPressFunctions }: PatternModel,
  sets: readonly KeyFunctionSet[],
  key?: DeviceKey,
): void {
  const keys = key ? [key] : table.keys;
  navigate('SelectKeyFunctionV4', {
    functionList: longPressFunctions(FirmwareVersionFunc.getRefPrimary()),
    keys,
    functionDetails: table.functionDetail,
    selectedFunctions: keys.map((each) => pickSelectedKeyFunction(sets, each, longPress).function),
    trigger: table.operation2trigger(longPress.operation),
  });
}
