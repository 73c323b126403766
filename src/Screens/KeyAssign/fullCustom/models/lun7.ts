import { KeyTypeId } from '../../../../Models/KeyTypes';
import * as table from '../../../../Models/keyTables/assignable/Lun7';
import { navigate } from '../../../../Utils/navigation';
import { channelOf } from '../../widgets/KeyPage';
import { asAllowed, type FullCustomModel, without } from '../FullCustomModel';

const { StateId: S, OperationId: O, FunctionId: F } = table;

export const lun7: FullCustomModel<table.StateId, table.OperationId, table.FunctionId> = {
  table,
  keyTypes: [KeyTypeId.Switch],
  picture: (key) => `lun7_guide_${channelOf(key)}`,
  ambience: F.AMBIENCE_NEXT,

  isLocked: () => false,
  openSelection: ({ channel, operation, isCallingOption }) =>
    navigate('Lun7SelectFunction', { channel, operation, isCallingOption }),

  groups({ isCall, operation }) {
    if (!isCall) return { media: table.mediaFunctions, shortcuts: table.shortcutsFunctions };
    const tooEasy = operation === O.LONG_1SEC ? [] : [F.CALL_END];
    return {
      media: table.mediaFunctionsInCalling,
      shortcuts: without(table.shortcutsFunctionsInCalling, ...tooEasy),
    };
  },
  entries({ isCall, operation }, chosen) {
    if (!isCall) return asAllowed(table.LUN7_FUNCTIONS, chosen);
    const whileRinging = table.incommingCallFunctions.includes(chosen) ? chosen : F.NONE;
    return [
      [S.CALLING, chosen],
      [S.INCOMING_CALL, operation === O.SINGLE_CLICK ? F.CALL_ANSWER : whileRinging],
    ];
  },
  answering: { function: F.CALL_ANSWER, isOn: ({ operation }) => operation === O.SINGLE_CLICK },
};
