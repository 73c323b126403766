import { KeyTypeId } from '../../../../Models/KeyTypes';
import * as table from '../../../../Models/keyTables/assignable/Orb6';
import { navigate } from '../../../../Utils/navigation';
import { channelOf, kindOf } from '../../widgets/KeyPage';
import { asAllowed, type FullCustomModel } from '../FullCustomModel';
import { groupsWithHeldVolume } from './groupsWithHeldVolume';

const { StateId: S, OperationId: O, FunctionId: F } = table;

export const orb6: FullCustomModel<table.StateId, table.OperationId, table.FunctionId> = {
  table,
  keyTypes: [KeyTypeId.Touch, KeyTypeId.Switch],
  picture: (key) => `orb6_guide_${channelOf(key)}_${kindOf(key)}`,
  ambience: F.AMBIENCE_CONTROL,

  isLocked: ({ isCall, keyType, operation }) =>
    isCall && keyType === KeyTypeId.Switch && operation === O.LONG_2SEC,
  openSelection: (params) => navigate('Orb6SelectFunction', params),

  groups: groupsWithHeldVolume(table, O.LONG_2SEC),
  entries: ({ isCall }, chosen) =>
    isCall ? [[S.TALKING, chosen]] : asAllowed(table.ORB6_FUNCTIONS, chosen),
  answering: {
    function: F.RECEIVE_INCOMING_CALL,
    isOn: ({ keyType, operation }) => keyType === KeyTypeId.Switch && operation === O.SINGLE_CLICK,
  },
};
