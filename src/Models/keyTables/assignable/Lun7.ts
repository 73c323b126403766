/*
 * Defines a button model with its own ids for states, operations and functions instead of those of
 * a shared chip family. The ids key the texts and triggers, fill the default pattern and select
 * the entries for the music and call rows. The order of the operation lists matters twice: it sets
 * the rows on the screen and the columns of the default grids.
 */
import { BudId, KeyTypeId } from '../../KeyTypes';
import { texts } from '../functionTexts';
import {
  allowedList,
  clicks,
  describeFunctions,
  grid,
  onBothBuds,
  rowBuilder,
  seconds,
  triggers,
} from './KeyTable';

export { keyTypeString as keyName } from '../../keyAssignRecords';

export enum StateId {
  ISOLATED = 0,
  CONNECTED = 1,
  INCOMING_CALL = 2,
  CALLING = 3,
}

export enum OperationId {
  SINGLE_CLICK = 0,
  DOUBLE_CLICK = 1,
  TRIPLE_CLICK = 2,
  LONG_1SEC = 3,
  LONG_2SEC = 4,
}

/**
 * Apart from NONE the ids run from 128 to 143. Volume has separate ids for music and for calls, so
 * a list or grid has to use the one that fits its state.
 */
export enum FunctionId {
  NONE = 0,
  PLAY_PAUSE = 128,
  VOLUME_UP_MUSIC = 129,
  VOLUME_DOWN_MUSIC = 130,
  SKIP_FORWARD = 131,
  SKIP_BACKWARD = 132,
  VOICE_RECOGNITION = 133,
  AMBIENCE_NEXT = 134,
  TOGGLE_TALK_THROUGH = 135,
  TOGGLE_LOW_LATENCY = 136,
  TOGGLE_EQ = 137,
  BATTERY_NOTIFICATION = 138,
  CALL_ANSWER = 139,
  CALL_END = 140,
  VOLUME_UP_CALL = 141,
  VOLUME_DOWN_CALL = 142,
  TOGGLE_MIC_MUTE = 143,
}

/**
 * These short names are values only; a type position still needs the full enum name, as in
 * triggers<OperationId>.
 */
const [S, O, F] = [StateId, OperationId, FunctionId];

export const keys = onBothBuds(KeyTypeId.Switch);

/** The user is told half a second more than the names say. */
export const operation2trigger = triggers<OperationId>({
  [O.SINGLE_CLICK]: clicks(1),
  [O.DOUBLE_CLICK]: clicks(2),
  [O.TRIPLE_CLICK]: clicks(3),
  [O.LONG_1SEC]: seconds(1.5),
  [O.LONG_2SEC]: seconds(2.5),
});

/**
 * The explicit type argument makes the compiler demand a text for every FunctionId, so a new id
 * cannot be forgotten here. The music and call variants of volume share their texts and look alike
 * to the user.
 */
export const { functionDetail, findFunctionDetail } = describeFunctions<FunctionId>({
  [F.NONE]: texts.unassigned,
  [F.PLAY_PAUSE]: texts.playPause,
  [F.VOLUME_UP_MUSIC]: texts.volumeUp,
  [F.VOLUME_DOWN_MUSIC]: texts.volumeDown,
  [F.SKIP_FORWARD]: texts.skipForward,
  [F.SKIP_BACKWARD]: texts.skipBack,
  [F.VOICE_RECOGNITION]: texts.speech,
  [F.AMBIENCE_NEXT]: texts.ambience,
  [F.TOGGLE_TALK_THROUGH]: texts.talkThrough,
  [F.TOGGLE_LOW_LATENCY]: texts.lowLatency,
  [F.TOGGLE_EQ]: texts.equalizer,
  [F.BATTERY_NOTIFICATION]: texts.batteryWithoutNote,
  [F.CALL_ANSWER]: texts.answerCall,
  [F.CALL_END]: texts.endCall,
  [F.VOLUME_UP_CALL]: texts.volumeUp,
  [F.VOLUME_DOWN_CALL]: texts.volumeDown,
  [F.TOGGLE_MIC_MUTE]: texts.mute,
});

export const mediaFunctions = [
  F.VOLUME_UP_MUSIC,
  F.VOLUME_DOWN_MUSIC,
  F.PLAY_PAUSE,
  F.SKIP_FORWARD,
  F.SKIP_BACKWARD,
];
/**
 * The counterparts of the two volume ids in mediaFunctions, looked up in the CALLING state only.
 */
export const mediaFunctionsInCalling = [F.VOLUME_UP_CALL, F.VOLUME_DOWN_CALL];
export const shortcutsFunctions = [
  F.VOICE_RECOGNITION,
  F.TOGGLE_TALK_THROUGH,
  F.AMBIENCE_NEXT,
  F.TOGGLE_EQ,
  F.TOGGLE_LOW_LATENCY,
  F.BATTERY_NOTIFICATION,
  F.NONE,
];
export const shortcutsFunctionsInCalling = [F.CALL_END, F.TOGGLE_MIC_MUTE, F.AMBIENCE_NEXT, F.NONE];
/** Those that also work while the phone rings. */
export const incommingCallFunctions = [F.CALL_ANSWER, F.CALL_END, F.AMBIENCE_NEXT, F.NONE];
export const callingFunctions = [F.TOGGLE_MIC_MUTE, F.CALL_ANSWER, F.CALL_END];

/**
 * The long press of LONG_2SEC gets no row on the calls screen, although the default pattern writes
 * NONE for it in both call states.
 */
export const displayCallButtonOperation = [
  O.SINGLE_CLICK,
  O.DOUBLE_CLICK,
  O.TRIPLE_CLICK,
  O.LONG_1SEC,
];
/**
 * LONG_2SEC must stay last: the default grids read their fifth column as this operation.
 */
export const displayMediaButtonOperation = [...displayCallButtonOperation, O.LONG_2SEC];

export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.CONNECTED], functions: [...mediaFunctions, ...shortcutsFunctions] }],
  operations: displayMediaButtonOperation,
});

/**
 * The order of the runs is the order within a row. With the defaults, one click on the left finds
 * nothing in the first run, CALL_ANSWER in the second and VOLUME_UP_CALL in the third. While
 * ringing only CALL_ANSWER is looked up, so the AMBIENCE_NEXT of the left long press is found
 * through CALLING instead.
 */
export const createCallingOperationData = rowBuilder({
  runs: [
    { states: [S.CALLING], functions: callingFunctions },
    { states: [S.INCOMING_CALL], functions: [F.CALL_ANSWER] },
    { states: [S.CALLING], functions: [...mediaFunctionsInCalling, ...shortcutsFunctions] },
  ],
  operations: displayCallButtonOperation,
});

/**
 * Every row fills all five columns, which gives 20 entries per bud. NONE is written out as an
 * entry, whereas a shorter row would leave the slot out altogether. In the right CALLING row, for
 * example, the second column mutes on a double click and the fourth ends the call on LONG_1SEC.
 */
export const lun7DefaultPattern = [
  grid({ typeId: KeyTypeId.Switch, budId: BudId.L }, displayMediaButtonOperation, [
    [S.ISOLATED, F.NONE, F.NONE, F.NONE, F.AMBIENCE_NEXT, F.NONE],
    [S.CONNECTED, F.VOLUME_UP_MUSIC, F.VOLUME_DOWN_MUSIC, F.NONE, F.AMBIENCE_NEXT, F.NONE],
    [S.INCOMING_CALL, F.CALL_ANSWER, F.NONE, F.NONE, F.AMBIENCE_NEXT, F.NONE],
    [S.CALLING, F.VOLUME_UP_CALL, F.VOLUME_DOWN_CALL, F.NONE, F.AMBIENCE_NEXT, F.NONE],
  ]),
  grid({ typeId: KeyTypeId.Switch, budId: BudId.R }, displayMediaButtonOperation, [
    [S.ISOLATED, F.NONE, F.NONE, F.NONE, F.TOGGLE_TALK_THROUGH, F.NONE],
    [S.CONNECTED, F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD, F.TOGGLE_TALK_THROUGH, F.NONE],
    [S.INCOMING_CALL, F.CALL_ANSWER, F.NONE, F.NONE, F.CALL_END, F.NONE],
    [S.CALLING, F.NONE, F.TOGGLE_MIC_MUTE, F.NONE, F.CALL_END, F.NONE],
  ]),
];

/**
 * Six functions need CONNECTED and six also work in ISOLATED, which makes 18 entries. A choice of
 * the second kind covers two states, CONNECTED first.
 */
export const LUN7_FUNCTIONS = allowedList(O.LONG_2SEC, [
  [F.PLAY_PAUSE, S.CONNECTED],
  [F.SKIP_BACKWARD, S.CONNECTED],
  [F.SKIP_FORWARD, S.CONNECTED],
  [F.VOLUME_UP_MUSIC, S.CONNECTED],
  [F.VOLUME_DOWN_MUSIC, S.CONNECTED],
  [F.VOICE_RECOGNITION, S.CONNECTED],
  [F.BATTERY_NOTIFICATION, S.CONNECTED, S.ISOLATED],
  [F.AMBIENCE_NEXT, S.CONNECTED, S.ISOLATED],
  [F.TOGGLE_TALK_THROUGH, S.CONNECTED, S.ISOLATED],
  [F.TOGGLE_EQ, S.CONNECTED, S.ISOLATED],
  [F.TOGGLE_LOW_LATENCY, S.CONNECTED, S.ISOLATED],
  [F.NONE, S.CONNECTED, S.ISOLATED],
]);
