import type {
  KeyAssistant,
  VoiceAssistantKeySetting,
} from '../../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingState';
import type { GuideOperation } from '../../../Models/KeyPatterns';
import type { DeviceKey, KeyFunction, KeyTypeId, Trigger } from '../../../Models/KeyTypes';
import { createSelectedKeyFunctionData } from '../../../Models/keyAssignRecords';
import type { FullKeyTable } from '../../../Models/keyTables/assignable/KeyTable';
import type { AmbienceCycleParams, SelectFunctionParams } from '../routeParams';
import type { GuidePicture, KeyTypes } from '../widgets/KeyPage';

/** One row of a key, in the list for music or in that for calls. */
export interface Row<Operation = number> {
  keyType: KeyTypeId;
  operation: Operation;
  isCall: boolean;
}

/** What is written for a row's operation, in this order. */
export type Entries<State = number, Id = number> = readonly (readonly [State, Id])[];

/** All in which the models differ whose every operation can be assigned. */
export interface FullCustomModel<
  State extends number = number,
  Operation extends number = number,
  Id extends number = number,
> {
  table: FullKeyTable<Operation, Id>;
  keyTypes: KeyTypes;
  picture(key: DeviceKey): GuidePicture;
  /** The function that leads to the cycle's screen. */
  ambience: Id;
  /** Where a function needs another press than its operation's usual one. */
  specialTrigger?(operation: Operation, functions: readonly Id[]): Trigger | undefined;
  /** The names by which automated tests find the rows. */
  names?: Record<'operations' | 'functions', Readonly<Record<number, string>>>;

  // The view

  isLocked(row: Row<Operation>): boolean;
  hidesLocks?: true;
  /** What stands in place of the rows for music while an assistant has the key. */
  assistantOperations?(
    setting: VoiceAssistantKeySetting,
    key: DeviceKey,
  ): readonly GuideOperation[] | undefined;
  assistantTakesCalls?: true;
  openSelection(params: SelectFunctionParams): void;

  // The choice of a function

  groups(
    row: Row<Operation>,
    assistant: KeyAssistant,
  ): { media: readonly Id[]; shortcuts: readonly Id[] };
  entries(row: Row<Operation>, chosen: Id): Entries<State, Id>;
  /** The row for calls that also answers a ringing one. */
  answering?: {
    function: Id;
    isOn(row: Row<Operation>): boolean;
    /** Only where the user can switch it off. */
    entries?(answers: boolean): Entries<State, Id>;
  };
  keepsNoteOnShortScreens?: true;
}

/** The function in the states in which the list allows it, and none in its other states. */
export const asAllowed = (allowed: readonly KeyFunction[], chosen: number): Entries =>
  createSelectedKeyFunctionData(allowed, chosen).map((entry) => [entry.state, entry.function]);

export const without = <Id>(functions: readonly Id[], ...left: Id[]) =>
  functions.filter((id) => !left.includes(id));

export const triggerOf = (
  model: FullCustomModel,
  operation: number,
  functions: readonly number[],
) => model.specialTrigger?.(operation, functions) ?? model.table.operation2trigger(operation);

/** How a screen that is about one operation names it. */
export const headOf = (
  { table, keyTypes }: FullCustomModel,
  key: DeviceKey,
  operation: number,
): AmbienceCycleParams => ({
  trigger: table.operation2trigger(operation),
  keyName: table.keyName(key),
  ...(keyTypes.length > 1 && { keyId: key.typeId }),
});
