import { KeyTypeId } from '../../../../Models/KeyTypes';
import { seconds } from '../../../../Models/keyTables/assignable/KeyTable';
import * as table from '../../../../Models/keyTables/assignable/Orb8';
import { navigate } from '../../../../Utils/navigation';
import { channelOf, kindOf } from '../../widgets/KeyPage';
import { asAllowed, type FullCustomModel, without } from '../FullCustomModel';

const { StateId: S, OperationId: O, FunctionId: F } = table;

export const orb8: FullCustomModel<table.StateId, table.OperationId, table.FunctionId> = {
  table,
  keyTypes: [KeyTypeId.Touch, KeyTypeId.Switch],
  picture: (key) => `orb8_guide_${channelOf(key)}_${kindOf(key)}`,
  ambience: F.AMBIENCE_CONTROL,
  specialTrigger: (operation, functions) =>
    operation === O.LONG_CLICK && functions.includes(F.OPTIMIZE_NC_SYSTEM) ? seconds(3) : undefined,

  isLocked: ({ isCall, keyType, operation }) =>
    isCall && keyType === KeyTypeId.Switch && operation === O.LONG_CLICK,
  assistantOperations({ value, bud }, { budId, typeId }) {
    if (value === 'None' || bud !== budId || typeId !== KeyTypeId.Touch) return undefined;
    return value === 'GAA' ? table.gaaOperations : table.amaOperations;
  },
  openSelection: (params) => navigate('Orb8SelectFunction', params),

  groups({ isCall, operation }, assistant) {
    const volume = operation === O.LONG_CLICK ? [] : table.volumeFunction;
    if (isCall) return { media: volume, shortcuts: table.shortcutsFunctionsInCalling };
    const taken = assistant === 'None' ? [] : [F.CALL_VOICE_ASSISTANT];
    return {
      media: [...volume, ...table.mediaFunctions],
      shortcuts: without(table.shortcutsFunctions, ...taken),
    };
  },
  entries({ isCall, operation }, chosen) {
    if (!isCall) return asAllowed(table.ORB8_FUNCTIONS, chosen);
    // What the single click does while the phone rings is the check box's.
    if (operation === O.SINGLE_CLICK) return [[S.ONGOING_CALL, chosen]];
    return [
      [S.INCOMING_CALL, chosen === F.AMBIENCE_CONTROL ? chosen : F.NONE],
      [S.ONGOING_CALL, chosen],
    ];
  },
  answering: {
    function: F.CALL_ANSWER,
    isOn: ({ operation }) => operation === O.SINGLE_CLICK,
    entries: (answers) => [[S.INCOMING_CALL, answers ? F.CALL_ANSWER : F.NONE]],
  },
};
