import { KeyTypeId } from '../../../Models/KeyTypes';
import * as cub2Table from '../../../Models/keyTables/assignable/Cub2';
import { rowBuilder } from '../../../Models/keyTables/assignable/KeyTable';
import * as lun3Table from '../../../Models/keyTables/assignable/Lun3';
import {
  FunctionId as F,
  OperationId as O,
  StateId as S,
} from '../../../Models/keyTables/assignable/rtkKeys';
import { displayOperation } from '../../../Models/keyTables/assignable/touchPatterns';
import { LUN3_MP_FW_VERSION } from '../../../Models/records/LUN3';
import { channelOf } from '../widgets/KeyPage';
import type { PatternModel } from './PatternModel';

type TouchModel = PatternModel<S, O, F>;

const states = [S.CONNECTED, S.A2DP_STREAMING];

const shared = {
  keyType: KeyTypeId.Touch,
  onScreen: { states, operations: [O.SINGLE_TOUCH, O.DOUBLE_TOUCH] },
  inGuide: { states, operations: [O.SINGLE_TOUCH] },
  rows: rowBuilder({
    runs: [
      { functions: [F.RECEIVE_INCOMING_CALL, F.REJECT_INCOMING_CALL, F.END_CALL] },
      { states: [S.A2DP_STREAMING] },
    ],
    operations: displayOperation,
  }),
  longPress: { state: S.A2DP_STREAMING, operation: O.LONG_2SEC },
  longPressTakenBy: 'PatternC',
} satisfies Partial<TouchModel>;

export const lun3: TouchModel = {
  ...shared,
  table: lun3Table,
  picture: (key) => `lun3_guide_${channelOf(key)}`,
  patterns: lun3Table.Lun3Patterns,
  flatPatterns: lun3Table.Lun3KeyAssignSettings,
  longPressFunctions: lun3Table.getLun3Functions,
  musicOnlySince: LUN3_MP_FW_VERSION,
};

export const cub2: TouchModel = {
  ...shared,
  table: cub2Table,
  picture: (key) => `cub2_guide_${channelOf(key)}`,
  patterns: cub2Table.Cub2Patterns,
  flatPatterns: cub2Table.Cub2KeyAssignSettings,
  longPressFunctions: cub2Table.getCub2Functions,
};
