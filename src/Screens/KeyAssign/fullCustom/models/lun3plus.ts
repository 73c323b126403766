import { KeyTypeId } from '../../../../Models/KeyTypes';
import * as table from '../../../../Models/keyTables/assignable/Lun3plus';
import { navigate } from '../../../../Utils/navigation';
import { channelOf } from '../../widgets/KeyPage';
import { asAllowed, type FullCustomModel } from '../FullCustomModel';
import { groupsWithHeldVolume } from './groupsWithHeldVolume';

const { StateId: S, OperationId: O, FunctionId: F } = table;

export const lun3plus: FullCustomModel<table.StateId, table.OperationId, table.FunctionId> = {
  table,
  keyTypes: [KeyTypeId.Touch],
  picture: (key) => `lun3_guide_${channelOf(key)}`,
  ambience: F.AMBIENCE_CONTROL,

  isLocked: ({ isCall, operation }) => isCall && operation === O.LONG_2SEC,
  openSelection: ({ channel, operation, isCallingOption }) =>
    navigate('Lun3plusSelectFunction', { channel, operation, isCallingOption }),

  groups: groupsWithHeldVolume(table, O.LONG_2SEC),
  entries: ({ isCall }, chosen) =>
    isCall ? [[S.TALKING, chosen]] : asAllowed(table.LUN3PLUS_FUNCTIONS, chosen),
  answering: {
    function: F.RECEIVE_INCOMING_CALL,
    isOn: ({ operation }) => operation === O.SINGLE_TOUCH,
  },
};
