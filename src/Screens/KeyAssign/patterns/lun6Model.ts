import { KeyTypeId } from '../../../Models/KeyTypes';
import { distinct } from '../../../Models/keyAssignRecords';
import { rowBuilder } from '../../../Models/keyTables/assignable/KeyTable';
import * as table from '../../../Models/keyTables/assignable/Lun6';
import { channelOf } from '../widgets/KeyPage';
import type { PatternModel } from './PatternModel';

const { StateId: S, OperationId: O } = table;

const rowsWithRepeats = rowBuilder({
  runs: [{ states: [S.BASE] }, { functions: table.callingFunctions }],
  operations: table.displayOperation,
});

export const lun6: PatternModel<table.StateId, table.OperationId, table.FunctionId> = {
  table,
  keyType: KeyTypeId.Switch,
  picture: (key) => `lun6_guide_${channelOf(key)}`,
  patterns: table.Lun6Patterns,
  flatPatterns: table.Lun6KeyAssignSettings,
  onScreen: { states: [S.BASE], operations: [O.DOUBLE_CLICK, O.TRIPLE_CLICK] },
  inGuide: { states: [S.BASE], operations: table.clickOperations },
  // The long press ends a ringing call and a running one.
  rows: (...key) =>
    rowsWithRepeats(...key).map((row) => ({ ...row, functionIds: distinct(row.functionIds) })),
  longPress: { state: S.BASE, operation: O.LONG_CLICK },
  longPressFunctions: () => table.Lun6Functions,
  gaaOperations: table.gaaOperations,
};
