/*
 * Describes a model with one touch key per bud on which all four gestures can be assigned. The
 * function lists feed two row builders, one for music and one for calls, which pick the matching
 * entries out of a key's settings. The default pattern is laid out over the same list of
 * operations that orders the rows on the screen.
 */
import { BudId, KeyTypeId } from '../../KeyTypes';
import { describeFunctions, grid, onBothBuds, rowBuilder } from './KeyTable';
import {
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
  ASSIGNABLE_FUNCTIONS as LUN3PLUS_FUNCTIONS,
  autoVolumeFunction,
  FunctionId,
  mediaFunctions,
  OperationId,
  operation2trigger,
  StateId,
  volumeFunction,
} from './rtkKeys';

export const keys = onBothBuds(KeyTypeId.Touch);

export const { functionDetail, findFunctionDetail } = describeFunctions(
  functionTexts,
  F.MUTE_EXTERNAL_FOCUS,
);

export const shortcutsFunctions = [
  F.CALL_VOICE_ASSISTANT,
  F.TALK_THROUGH,
  F.AMBIENCE_CONTROL,
  F.EQUALIZER,
  F.LOW_LATENCY_MODE,
  F.BATTERY_NOTIFICATION,
  F.NONE,
];
export const shortcutsFunctionsInCalling = [F.MUTE_ON_OFF, F.NONE];
export const callingFunctions = [
  F.RECEIVE_INCOMING_CALL,
  F.REJECT_INCOMING_CALL,
  F.CANCEL_OUTGOING_CALL,
  F.END_CALL,
  F.MUTE_ON_OFF,
];
/**
 * A function missing here and in callingFunctions is not picked up by either row builder.
 * MUTE_ON_OFF stands only with the call functions, so it is found in a call but not during music.
 */
const allButCalls = [
  ...volumeFunction,
  ...autoVolumeFunction,
  ...mediaFunctions,
  ...shortcutsFunctions,
];

/**
 * These are also the columns of the default grids, so a new order here would move their functions
 * to other gestures. The TALKING rows name only three functions and thus write no entry for
 * LONG_2SEC, whereas F.NONE would write one.
 */
export const displayOperation = [O.SINGLE_TOUCH, O.DOUBLE_TOUCH, O.TRIPLE_TOUCH, O.LONG_2SEC];

export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.A2DP_STREAMING], functions: allButCalls }],
  operations: displayOperation,
});

/**
 * Call functions come first in a row, whichever of the two states they belong to; the rest is
 * taken from TALKING alone.
 */
export const createCallingOperationData = rowBuilder({
  runs: [
    { states: [S.INCOMING_CALL, S.TALKING], functions: callingFunctions },
    { states: [S.TALKING], functions: allButCalls },
  ],
  operations: displayOperation,
});

/** Answering and ending a call are not part of it: the device keeps them. */
export const lun3plusDefaultPattern = [
  grid({ typeId: KeyTypeId.Touch, budId: BudId.L }, displayOperation, [
    [S.DISCOVERABLE, F.NONE, F.AMBIENCE_CONTROL, F.NONE, F.NONE],
    [S.CONNECTED, F.NONE, F.AMBIENCE_CONTROL, F.EQUALIZER, F.NONE],
    [S.A2DP_STREAMING, F.NONE, F.AMBIENCE_CONTROL, F.EQUALIZER, F.CONTINUOUS_VOLUME_DOWN],
    [S.TALKING, F.VOLUME_UP, F.VOLUME_DOWN, F.NONE],
  ]),
  grid({ typeId: KeyTypeId.Touch, budId: BudId.R }, displayOperation, [
    [S.DISCOVERABLE, F.NONE, F.NONE, F.NONE, F.NONE],
    [S.CONNECTED, F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD, F.NONE],
    [S.A2DP_STREAMING, F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD, F.CONTINUOUS_VOLUME_UP],
    [S.TALKING, F.NONE, F.MUTE_ON_OFF, F.NONE],
  ]),
];
