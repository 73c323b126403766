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
  CHARGING = 0x00,
  POWER_OFF = 0x01,
  DISCONNECTED = 0x10,
  CONNECTED = 0x20,
  A2DP_STREAMING = 0x21,
  INCOMING_CALL = 0x30,
  TALKING = 0x31,
  OUTGOING_CALL = 0x32,
  VOICE_ASSISTANT_RUNNING = 0x50,
}

export enum OperationId {
  SINGLE_CLICK = 0x01,
  DOUBLE_CLICK = 0x02,
  TRIPLE_CLICK = 0x03,
  LONG_2SEC = 0x11,
}

export enum FunctionId {
  NONE = 0x00,
  PLAY_PAUSE = 0x10,
  SKIP_FORWARD = 0x11,
  SKIP_BACKWARD = 0x12,
  VOLUME_UP = 0x13,
  VOLUME_DOWN = 0x14,
  CONTINUOUS_VOLUME_UP = 0x15,
  CONTINUOUS_VOLUME_DOWN = 0x16,
  RECEIVE_INCOMING_CALL = 0x20,
  REJECT_INCOMING_CALL = 0x21,
  END_CALL = 0x22,
  CANCEL_OUTGOING_CALL = 0x23,
  CALL_VOICE_ASSISTANT = 0x30,
  CANCEL_VOICE_ASSISTANT = 0x31,
  LOW_LATENCY_MODE = 0x33,
  TALK_THROUGH = 0x35,
  BATTERY_NOTIFICATION = 0x36,
  MIC_ON_OFF = 0x37,
  AMBIENCE_CONTROL = 0x38,
  MUTE_EXTERNAL_FOCUS = 0x39,
}

const [S, O, F] = [StateId, OperationId, FunctionId];

export const keys = onBothBuds(KeyTypeId.Switch, KeyTypeId.Touch);

export const operation2trigger = triggers<OperationId>({
  [O.SINGLE_CLICK]: clicks(1),
  [O.DOUBLE_CLICK]: clicks(2),
  [O.TRIPLE_CLICK]: clicks(3),
  [O.LONG_2SEC]: seconds(2),
});

export const { functionDetail, findFunctionDetail } = describeFunctions<FunctionId>({
  [F.NONE]: texts.unassigned,
  [F.PLAY_PAUSE]: texts.playPause,
  [F.SKIP_FORWARD]: texts.skipForward,
  [F.SKIP_BACKWARD]: texts.skipBack,
  [F.VOLUME_UP]: texts.volumeUp,
  [F.VOLUME_DOWN]: texts.volumeDown,
  [F.CONTINUOUS_VOLUME_UP]: texts.heldVolumeUp,
  [F.CONTINUOUS_VOLUME_DOWN]: texts.heldVolumeDown,
  [F.RECEIVE_INCOMING_CALL]: texts.answerCall,
  [F.REJECT_INCOMING_CALL]: texts.rejectCall,
  [F.END_CALL]: texts.endCall,
  [F.CANCEL_OUTGOING_CALL]: texts.endCall,
  [F.CALL_VOICE_ASSISTANT]: texts.speech,
  [F.CANCEL_VOICE_ASSISTANT]: texts.cancelAssistant,
  [F.LOW_LATENCY_MODE]: texts.lowLatency,
  [F.TALK_THROUGH]: texts.talkThrough,
  [F.BATTERY_NOTIFICATION]: texts.battery,
  [F.MIC_ON_OFF]: texts.muteWithoutIcon,
  [F.AMBIENCE_CONTROL]: texts.ambience,
  [F.MUTE_EXTERNAL_FOCUS]: texts.muteAndListen,
});

export const volumeFunction = [F.VOLUME_UP, F.VOLUME_DOWN];
export const autoVolumeFunction = [F.CONTINUOUS_VOLUME_UP, F.CONTINUOUS_VOLUME_DOWN];
export const mediaFunctions = [F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD];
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
const allButCalls = [
  ...volumeFunction,
  ...autoVolumeFunction,
  ...mediaFunctions,
  ...shortcutsFunctions,
];

export const displayMediaTouchOperation = [O.SINGLE_CLICK, O.DOUBLE_CLICK, O.LONG_2SEC];
export const displayMediaButtonOperation = [O.SINGLE_CLICK, O.DOUBLE_CLICK, O.TRIPLE_CLICK];
export const displayCallTouchOperation = [...displayMediaTouchOperation];
export const displayCallButtonOperation = [...displayMediaButtonOperation, O.LONG_2SEC];

export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.A2DP_STREAMING], functions: allButCalls }],
  operations: displayMediaTouchOperation,
  buttonOperations: displayMediaButtonOperation,
});

export const createCallingOperationData = rowBuilder({
  runs: [
    { states: [S.INCOMING_CALL, S.TALKING], functions: callingFunctions },
    { states: [S.TALKING], functions: allButCalls },
  ],
  operations: displayCallTouchOperation,
  buttonOperations: displayCallButtonOperation,
});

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

export const ORB6_FUNCTIONS = allowedList(O.LONG_2SEC, [
  [F.PLAY_PAUSE, S.A2DP_STREAMING, S.CONNECTED],
  [F.SKIP_BACKWARD, S.A2DP_STREAMING, S.CONNECTED],
  [F.SKIP_FORWARD, S.A2DP_STREAMING, S.CONNECTED],
  [F.VOLUME_UP, S.A2DP_STREAMING],
  [F.VOLUME_DOWN, S.A2DP_STREAMING],
  [F.CONTINUOUS_VOLUME_UP, S.A2DP_STREAMING],
  [F.CONTINUOUS_VOLUME_DOWN, S.A2DP_STREAMING],
  [F.AMBIENCE_CONTROL, S.A2DP_STREAMING, S.DISCONNECTED, S.CONNECTED],
  [F.TALK_THROUGH, S.A2DP_STREAMING, S.DISCONNECTED, S.CONNECTED],
  [F.BATTERY_NOTIFICATION, S.A2DP_STREAMING, S.DISCONNECTED, S.CONNECTED],
  [F.LOW_LATENCY_MODE, S.A2DP_STREAMING, S.DISCONNECTED, S.CONNECTED],
  [F.CALL_VOICE_ASSISTANT, S.A2DP_STREAMING, S.CONNECTED],
  [F.NONE, S.A2DP_STREAMING, S.DISCONNECTED, S.CONNECTED],
]);
