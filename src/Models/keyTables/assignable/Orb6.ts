/*
 * Describes a model with a button and a touch sensor on each bud, where the two kinds of key offer
 * different gestures. Each row builder therefore gets two lists of operations and picks by key
 * type. The same lists serve as columns of the default grids, so a grid has to be paired with the
 * list of its own key type. Ids and most texts come from the shared chip tables.
 */
import { BudId, KeyTypeId } from '../../KeyTypes';
import { texts } from '../functionTexts';
import { describeFunctions, grid, onBothBuds, rowBuilder } from './KeyTable';
import {
  ASSIGNABLE_FUNCTIONS,
  autoVolumeFunction,
  FunctionId as F,
  functionTexts,
  mediaFunctions,
  OperationId as O,
  StateId as S,
  volumeFunction,
} from './rtkKeys';

export { keyTypeString as keyName } from '../../keyAssignRecords';
export {
  autoVolumeFunction,
  FunctionId,
  mediaFunctions,
  OperationId,
  operation2trigger,
  StateId,
  volumeFunction,
} from './rtkKeys';

/**
 * The order is left button, right button, left sensor, right sensor.
 */
export const keys = onBothBuds(KeyTypeId.Switch, KeyTypeId.Touch);

/**
 * The later key wins in the spread, so this model's text for MIC_ON_OFF takes precedence without
 * touching the shared table. HEAR_THROUGH and EQUALIZER are dropped from the details.
 */
export const { functionDetail, findFunctionDetail } = describeFunctions(
  { ...functionTexts, [F.MIC_ON_OFF]: texts.muteWithoutIcon },
  F.HEAR_THROUGH,
  F.EQUALIZER,
);

export const shortcutsFunctions = [
  F.CALL_VOICE_ASSISTANT,
  F.TALK_THROUGH,
  F.AMBIENCE_CONTROL,
  F.LOW_LATENCY_MODE,
  F.BATTERY_NOTIFICATION,
  F.NONE,
];
export const shortcutsFunctionsInCalling = [
  F.AMBIENCE_CONTROL,
  F.MIC_ON_OFF,
  F.MUTE_EXTERNAL_FOCUS,
  F.NONE,
];
export const callingFunctions = [
  F.RECEIVE_INCOMING_CALL,
  F.REJECT_INCOMING_CALL,
  F.CANCEL_OUTGOING_CALL,
  F.END_CALL,
  F.MIC_ON_OFF,
  F.MUTE_EXTERNAL_FOCUS,
];
/**
 * MIC_ON_OFF and MUTE_EXTERNAL_FOCUS are looked up through callingFunctions instead. Adding them
 * to the shortcuts would make them match both runs of the call rows in TALKING.
 */
const allButCalls = [
  ...volumeFunction,
  ...autoVolumeFunction,
  ...mediaFunctions,
  ...shortcutsFunctions,
];

/**
 * The third place is a long press here but a triple click on the buttons. Thus the third column
 * means AMBIENCE_CONTROL on a long touch of the left sensor, and SKIP_BACKWARD on three clicks of
 * the right button.
 */
export const displayMediaTouchOperation = [O.SINGLE_CLICK, O.DOUBLE_CLICK, O.LONG_2SEC];
export const displayMediaButtonOperation = [O.SINGLE_CLICK, O.DOUBLE_CLICK, O.TRIPLE_CLICK];
export const displayCallTouchOperation = [...displayMediaTouchOperation];
/**
 * In calls the buttons show a fourth row, for the long press. The default pattern has no entry for
 * it, as its button grids use the three media operations.
 */
export const displayCallButtonOperation = [...displayMediaButtonOperation, O.LONG_2SEC];

export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.A2DP_STREAMING], functions: allButCalls }],
  operations: displayMediaTouchOperation,
  buttonOperations: displayMediaButtonOperation,
});

/**
 * Call functions lead each row. The right button's default double click in TALKING, MIC_ON_OFF,
 * comes from the first run; the left one's VOLUME_DOWN can only come from the second.
 */
export const createCallingOperationData = rowBuilder({
  runs: [
    { states: [S.INCOMING_CALL, S.TALKING], functions: callingFunctions },
    { states: [S.TALKING], functions: allButCalls },
  ],
  operations: displayCallTouchOperation,
  buttonOperations: displayCallButtonOperation,
});

/**
 * Four grids of four states and three operations, 48 entries in all, with unused slots written as
 * NONE.
 */
export const orb6DefaultPattern = [
  grid({ typeId: KeyTypeId.Switch, budId: BudId.L }, displayMediaButtonOperation, [
    [S.DISCONNECTED, F.NONE, F.NONE, F.NONE],
    [S.CONNECTED, F.NONE, F.NONE, F.NONE],
    [S.A2DP_STREAMING, F.VOLUME_UP, F.VOLUME_DOWN, F.NONE],
    [S.TALKING, F.VOLUME_UP, F.VOLUME_DOWN, F.NONE],
  ]),
  grid({ typeId: KeyTypeId.Touch, budId: BudId.L }, displayMediaTouchOperation, [
    [S.DISCONNECTED, F.NONE, F.TALK_THROUGH, F.AMBIENCE_CONTROL],
    [S.CONNECTED, F.NONE, F.TALK_THROUGH, F.AMBIENCE_CONTROL],
    [S.A2DP_STREAMING, F.NONE, F.TALK_THROUGH, F.AMBIENCE_CONTROL],
    [S.TALKING, F.NONE, F.NONE, F.AMBIENCE_CONTROL],
  ]),
  grid({ typeId: KeyTypeId.Switch, budId: BudId.R }, displayMediaButtonOperation, [
    [S.DISCONNECTED, F.NONE, F.NONE, F.NONE],
    [S.CONNECTED, F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD],
    [S.A2DP_STREAMING, F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD],
    [S.TALKING, F.NONE, F.MIC_ON_OFF, F.NONE],
  ]),
  grid({ typeId: KeyTypeId.Touch, budId: BudId.R }, displayMediaTouchOperation, [
    [S.DISCONNECTED, F.NONE, F.TALK_THROUGH, F.NONE],
    [S.CONNECTED, F.NONE, F.TALK_THROUGH, F.CALL_VOICE_ASSISTANT],
    [S.A2DP_STREAMING, F.NONE, F.TALK_THROUGH, F.CALL_VOICE_ASSISTANT],
    [S.TALKING, F.NONE, F.NONE, F.NONE],
  ]),
];

/**
 * The filter returns a new array, so the shared list, which Lun3plus.ts exports as well, keeps its
 * EQUALIZER entries.
 */
export const ORB6_FUNCTIONS = ASSIGNABLE_FUNCTIONS.filter(
  (entry) => entry.function !== F.EQUALIZER,
);
