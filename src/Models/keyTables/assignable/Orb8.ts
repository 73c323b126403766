/*
 * Describes a model with a button and a touch sensor on each bud, built on the same chip ids as
 * Lun6.ts but with a pattern of its own. Sensors have a long press outside calls and buttons do
 * not, so the music rows and the default grids use separate lists for the two. In calls both kinds
 * of key share one list. The row builders select entries by state and function, and the long press
 * has its own list of choices.
 */
import { BudId, KeyTypeId } from '../../KeyTypes';
import { VoiceAssistantOption } from '../../SoundTypes';
import { click, hold, shows } from '../operations';
import { VoiceAssistantOperations } from '../VoiceAssistant';
import {
  clickTriggers,
  FunctionId as F,
  functionTexts,
  OperationId as O,
  StateId as S,
} from './gaiaV3Keys';
import {
  allowedList,
  describeFunctions,
  grid,
  onBothBuds,
  rowBuilder,
  seconds,
  triggers,
} from './KeyTable';

export { keyTypeString as keyName } from '../../keyAssignRecords';
export { FunctionId, OperationId, StateId } from './gaiaV3Keys';

export const keys = onBothBuds(KeyTypeId.Switch, KeyTypeId.Touch);

/**
 * Told as 2 seconds for an assigned function, while the Google Assistant's own hold below is told
 * as 1.5.
 */
export const operation2trigger = triggers<O>({
  ...clickTriggers,
  [O.LONG_CLICK]: seconds(2),
});

/**
 * Nothing is held back here: every function in the shared texts is described.
 */
export const { functionDetail, findFunctionDetail } = describeFunctions(functionTexts);

/** Here one touch cancels and two read aloud, the other way round than on a button. */
export const gaaOperations = [
  click(1, shows('Google', 'ME_173_02')),
  click(2, shows('Google', 'ME_173_01')),
  hold(1.5, shows('Google', 'ME_173_03')),
];
export const amaOperations = VoiceAssistantOperations[VoiceAssistantOption.AMA];

export const volumeFunction = [F.VOLUME_UP, F.VOLUME_DOWN];
export const mediaFunctions = [F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD];
export const shortcutsFunctions = [
  F.CALL_VOICE_ASSISTANT,
  F.QUICK_HEAR_THROUGH,
  F.AMBIENCE_CONTROL,
  F.LOW_LATENCY_MODE,
  F.BATTERY_NOTIFICATION,
  F.OPTIMIZE_NC_SYSTEM,
  F.NONE,
];
export const shortcutsFunctionsInCalling = [F.MIC_ON_OFF, F.AMBIENCE_CONTROL, F.NONE];
export const callingFunctions = [F.CALL_ANSWER, F.CALL_END, F.MIC_ON_OFF];
/**
 * Shares no function with callingFunctions, so the two runs over ONGOING_CALL below do not find
 * the same entry twice.
 */
const allButCalls = [...volumeFunction, ...mediaFunctions, ...shortcutsFunctions];

export const displayMediaButtonOperation = [O.SINGLE_CLICK, O.DOUBLE_CLICK, O.TRIPLE_CLICK];
/**
 * Extends the button list, so the first three columns mean the same on both kinds of key and only
 * the sensors have a fourth.
 */
export const displayMediaTouchOperation = [...displayMediaButtonOperation, O.LONG_CLICK];
export const displayCallButtonOperation = [...displayMediaTouchOperation];

/**
 * The buttons get no row for the long press here; their default grids do not set one either.
 */
export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.BASE], functions: allButCalls }],
  operations: displayMediaTouchOperation,
  buttonOperations: displayMediaButtonOperation,
});

/**
 * Without buttonOperations the builder falls back to operations, so buttons also get a long press
 * row in calls. By default, one click on the left button lists CALL_ANSWER from the second run,
 * then VOLUME_UP from the third. Other functions set for INCOMING_CALL are not looked up.
 */
export const createCallingOperationData = rowBuilder({
  runs: [
    { states: [S.ONGOING_CALL], functions: callingFunctions },
    { states: [S.INCOMING_CALL], functions: [F.CALL_ANSWER] },
    { states: [S.ONGOING_CALL], functions: allButCalls },
  ],
  operations: displayCallButtonOperation,
});

/**
 * Sensor rows need four functions and button rows three, to match their lists; a fourth value in a
 * button row would be silently ignored by grid. The defaults come to 12 entries per sensor and 9
 * per button, 42 together. In BASE the fourth column puts OPTIMIZE_NC_SYSTEM on the left sensor's
 * long press and CALL_VOICE_ASSISTANT on the right one's.
 */
export const orb8DefaultPattern = [
  grid({ typeId: KeyTypeId.Touch, budId: BudId.L }, displayMediaTouchOperation, [
    [S.BASE, F.NONE, F.AMBIENCE_CONTROL, F.NONE, F.OPTIMIZE_NC_SYSTEM],
    [S.ONGOING_CALL, F.NONE, F.AMBIENCE_CONTROL, F.NONE, F.NONE],
    [S.INCOMING_CALL, F.NONE, F.AMBIENCE_CONTROL, F.NONE, F.NONE],
  ]),
  grid({ typeId: KeyTypeId.Switch, budId: BudId.L }, displayMediaButtonOperation, [
    [S.BASE, F.VOLUME_UP, F.VOLUME_DOWN, F.QUICK_HEAR_THROUGH],
    [S.ONGOING_CALL, F.VOLUME_UP, F.VOLUME_DOWN, F.NONE],
    [S.INCOMING_CALL, F.CALL_ANSWER, F.NONE, F.NONE],
  ]),
  grid({ typeId: KeyTypeId.Touch, budId: BudId.R }, displayMediaTouchOperation, [
    [S.BASE, F.NONE, F.NONE, F.NONE, F.CALL_VOICE_ASSISTANT],
    [S.ONGOING_CALL, F.NONE, F.NONE, F.NONE, F.NONE],
    [S.INCOMING_CALL, F.NONE, F.NONE, F.NONE, F.NONE],
  ]),
  grid({ typeId: KeyTypeId.Switch, budId: BudId.R }, displayMediaButtonOperation, [
    [S.BASE, F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD],
    [S.ONGOING_CALL, F.NONE, F.MIC_ON_OFF, F.NONE],
    [S.INCOMING_CALL, F.CALL_ANSWER, F.NONE, F.NONE],
  ]),
];

/**
 * One entry per function, all for the long press in BASE, so a choice from this list leaves the
 * call states alone. NONE comes last and clears the slot.
 */
export const ORB8_FUNCTIONS = allowedList(O.LONG_CLICK, [
  [F.PLAY_PAUSE, S.BASE],
  [F.SKIP_FORWARD, S.BASE],
  [F.SKIP_BACKWARD, S.BASE],
  [F.VOLUME_UP, S.BASE],
  [F.VOLUME_DOWN, S.BASE],
  [F.QUICK_HEAR_THROUGH, S.BASE],
  [F.CALL_VOICE_ASSISTANT, S.BASE],
  [F.AMBIENCE_CONTROL, S.BASE],
  [F.LOW_LATENCY_MODE, S.BASE],
  [F.BATTERY_NOTIFICATION, S.BASE],
  [F.OPTIMIZE_NC_SYSTEM, S.BASE],
  [F.MIC_ON_OFF, S.BASE],
  [F.NONE, S.BASE],
]);
