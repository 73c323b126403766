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
  DISCOVERABLE = 0x10,
  CONNECTABLE = 0x11,
  LINK_BACK = 0x12,
  CONNECTED = 0x20,
  A2DP_STREAMING = 0x21,
  INCOMING_CALL = 0x30,
  TALKING = 0x31,
  OUTGOING_CALL = 0x32,
  VOICE_ASSISTANT_RUNNING = 0x50,
}

export enum OperationId {
  SINGLE_TOUCH = 0x01,
  DOUBLE_TOUCH = 0x02,
  TRIPLE_TOUCH = 0x03,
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
  HEAR_THROUGH = 0x32,
  LOW_LATENCY_MODE = 0x33,
  EQUALIZER = 0x34,
  TALK_THROUGH = 0x35,
  BATTERY_NOTIFICATION = 0x36,
  MUTE_ON_OFF = 0x37,
  AMBIENCE_CONTROL = 0x38,
}

const [S, O, F] = [StateId, OperationId, FunctionId];

export const keys = onBothBuds(KeyTypeId.Touch);

export const operation2trigger = triggers<OperationId>({
  [O.SINGLE_TOUCH]: clicks(1),
  [O.DOUBLE_TOUCH]: clicks(2),
  [O.TRIPLE_TOUCH]: clicks(3),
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
  [F.HEAR_THROUGH]: texts.hearThrough,
  [F.LOW_LATENCY_MODE]: texts.lowLatency,
  [F.EQUALIZER]: texts.equalizer,
  [F.TALK_THROUGH]: texts.talkThrough,
  [F.BATTERY_NOTIFICATION]: texts.battery,
  [F.MUTE_ON_OFF]: texts.muteWithNote,
  [F.AMBIENCE_CONTROL]: texts.ambience,
});

export const volumeFunction = [F.VOLUME_UP, F.VOLUME_DOWN];
export const autoVolumeFunction = [F.CONTINUOUS_VOLUME_UP, F.CONTINUOUS_VOLUME_DOWN];
export const mediaFunctions = [F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD];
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
const allButCalls = [
  ...volumeFunction,
  ...autoVolumeFunction,
  ...mediaFunctions,
  ...shortcutsFunctions,
];

export const displayOperation = [O.SINGLE_TOUCH, O.DOUBLE_TOUCH, O.TRIPLE_TOUCH, O.LONG_2SEC];

export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.A2DP_STREAMING], functions: allButCalls }],
  operations: displayOperation,
});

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

export const LUN3PLUS_FUNCTIONS = allowedList(O.LONG_2SEC, [
  [F.PLAY_PAUSE, S.A2DP_STREAMING, S.CONNECTED],
  [F.SKIP_BACKWARD, S.A2DP_STREAMING, S.CONNECTED],
  [F.SKIP_FORWARD, S.A2DP_STREAMING, S.CONNECTED],
  [F.VOLUME_UP, S.A2DP_STREAMING],
  [F.VOLUME_DOWN, S.A2DP_STREAMING],
  [F.CONTINUOUS_VOLUME_UP, S.A2DP_STREAMING],
  [F.CONTINUOUS_VOLUME_DOWN, S.A2DP_STREAMING],
  [F.AMBIENCE_CONTROL, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.TALK_THROUGH, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.BATTERY_NOTIFICATION, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.LOW_LATENCY_MODE, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.EQUALIZER, S.A2DP_STREAMING, S.CONNECTED],
  [F.CALL_VOICE_ASSISTANT, S.A2DP_STREAMING, S.CONNECTED],
  [F.NONE, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
]);
