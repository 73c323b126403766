import { BudId, KeyTypeId } from '../../KeyTypes';
import { VoiceAssistantOption } from '../../SoundTypes';
import { texts } from '../functionTexts';
import { click, hold, shows } from '../operations';
import { VoiceAssistantOperations } from '../VoiceAssistant';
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
  BASE = 0,
  INCOMING_CALL = 1,
  ONGOING_CALL = 2,
}

export enum OperationId {
  SINGLE_CLICK = 0,
  DOUBLE_CLICK = 1,
  TRIPLE_CLICK = 2,
  LONG_CLICK = 3,
}

export enum FunctionId {
  NONE = 0,
  PLAY_PAUSE = 1,
  SKIP_FORWARD = 2,
  SKIP_BACKWARD = 3,
  VOLUME_UP = 4,
  VOLUME_DOWN = 5,
  CALL_ANSWER = 6,
  CALL_END = 7,
  AMBIENCE_CONTROL = 8,
  QUICK_HEAR_THROUGH = 9,
  LOW_LATENCY_MODE = 10,
  CALL_VOICE_ASSISTANT = 11,
  MIC_ON_OFF = 12,
  BATTERY_NOTIFICATION = 13,
  OPTIMIZE_NC_SYSTEM = 14,
}

const [S, O, F] = [StateId, OperationId, FunctionId];

export const keys = onBothBuds(KeyTypeId.Switch, KeyTypeId.Touch);

export const operation2trigger = triggers<OperationId>({
  [O.SINGLE_CLICK]: clicks(1),
  [O.DOUBLE_CLICK]: clicks(2),
  [O.TRIPLE_CLICK]: clicks(3),
  [O.LONG_CLICK]: seconds(2),
});

export const { functionDetail, findFunctionDetail } = describeFunctions<FunctionId>({
  [F.NONE]: texts.unassigned,
  [F.PLAY_PAUSE]: texts.playPause,
  [F.SKIP_FORWARD]: texts.skipForward,
  [F.SKIP_BACKWARD]: texts.skipBack,
  [F.VOLUME_UP]: texts.volumeUp,
  [F.VOLUME_DOWN]: texts.volumeDown,
  [F.CALL_ANSWER]: texts.answerCall,
  [F.CALL_END]: texts.endCall,
  [F.AMBIENCE_CONTROL]: texts.ambience,
  [F.QUICK_HEAR_THROUGH]: texts.quickHearThrough,
  [F.LOW_LATENCY_MODE]: texts.lowLatencyWithoutNote,
  [F.CALL_VOICE_ASSISTANT]: texts.speech,
  [F.MIC_ON_OFF]: texts.mute,
  [F.BATTERY_NOTIFICATION]: texts.batteryWithoutNote,
  [F.OPTIMIZE_NC_SYSTEM]: texts.optimize,
});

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
const allButCalls = [...volumeFunction, ...mediaFunctions, ...shortcutsFunctions];

export const displayMediaButtonOperation = [O.SINGLE_CLICK, O.DOUBLE_CLICK, O.TRIPLE_CLICK];
export const displayMediaTouchOperation = [...displayMediaButtonOperation, O.LONG_CLICK];
export const displayCallButtonOperation = [...displayMediaTouchOperation];

export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.BASE], functions: allButCalls }],
  operations: displayMediaTouchOperation,
  buttonOperations: displayMediaButtonOperation,
});

export const createCallingOperationData = rowBuilder({
  runs: [
    { states: [S.ONGOING_CALL], functions: callingFunctions },
    { states: [S.INCOMING_CALL], functions: [F.CALL_ANSWER] },
    { states: [S.ONGOING_CALL], functions: allButCalls },
  ],
  operations: displayCallButtonOperation,
});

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
