import type {
  BudId,
  DeviceKey,
  KeyFunction,
  KeyTypeId,
  OperationFunctions,
  Trigger,
} from '../../Models/KeyTypes';
import type { FunctionDetail } from '../../Models/keyTables/assignable/KeyTable';

export interface SelectKeyFunctionV4Params {
  /** The allowed list of one operation. */
  functionList: readonly KeyFunction[];
  keys: readonly DeviceKey[];
  functionDetails: readonly FunctionDetail[];
  /** What each of the keys does now. */
  selectedFunctions: readonly number[];
  trigger: Trigger;
}

export interface SelectFunctionParams {
  channel: BudId;
  keyId: KeyTypeId;
  /** The row that was tapped. */
  operation: OperationFunctions;
  isCallingOption: boolean;
}

/** The key that the user came from; the cycle itself is the whole device's. */
export interface AmbienceCycleParams {
  trigger: Trigger;
  keyName: string;
  /** Only from models with both kinds of key. */
  keyId?: KeyTypeId;
}
