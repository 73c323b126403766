import { KeyTypeId } from '../../../../Models/KeyTypes';
import * as table from '../../../../Models/keyTables/assignable/Lun6';
import { navigate } from '../../../../Utils/navigation';
import { isGoogleAssistantOn } from '../../voiceAssistant/isGoogleAssistantOn';
import { channelOf } from '../../widgets/KeyPage';
import { type FullCustomModel, without } from '../FullCustomModel';

const { StateId: S, OperationId: O, FunctionId: F } = table;

const VOLUME = [F.VOLUME_UP, F.VOLUME_DOWN];

export const lun6: FullCustomModel<table.StateId, table.OperationId, table.FunctionId> = {
  table,
  keyTypes: [KeyTypeId.Switch],
  picture: (key) => `lun6_guide_${channelOf(key)}`,
  ambience: F.AMBIENCE_CONTROL,
  names: { operations: O, functions: F },

  isLocked: ({ isCall }) => isCall,
  hidesLocks: true,
  assistantOperations: (setting, key) =>
    isGoogleAssistantOn(setting, key) ? table.gaaOperations : undefined,
  assistantTakesCalls: true,
  openSelection: ({ channel, operation }) => navigate('Lun6SelectFunction', { channel, operation }),

  groups: ({ operation }, assistant) => ({
    media:
      operation === O.LONG_CLICK ? without(table.mediaFunctions, ...VOLUME) : table.mediaFunctions,
    shortcuts:
      assistant === 'GAA'
        ? without(table.shortcutsFunctions, F.CALL_VOICE_ASSISTANT)
        : table.shortcutsFunctions,
  }),
  // In a call the long press ends it, and of what a click can do only the volume is of use.
  entries: ({ operation }, chosen) =>
    operation === O.LONG_CLICK
      ? [[S.BASE, chosen]]
      : [
          [S.BASE, chosen],
          [S.ONGOING_CALL, VOLUME.includes(chosen) ? chosen : F.NONE],
        ],
  keepsNoteOnShortScreens: true,
};
