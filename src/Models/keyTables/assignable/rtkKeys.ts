/**
 * What the keys of all models with RTK chips have in common; a model's own table adds how it differs.
 * An id with two names has the second one on the models with buttons.
 */
import type { GuideDetail } from '../../KeyPatterns';
import { texts } from '../functionTexts';
import { allowedList, clicks, seconds, triggers } from './KeyTable';

/**
 * DISCONNECTED is a second name for 0x10, not a state of its own: comparisons cannot tell it from
 * DISCOVERABLE. Looking the number up in reverse, as in StateId[0x10], gives the name declared
 * last, DISCONNECTED.
 */
export enum StateId {
  CHARGING = 0x00,
  POWER_OFF = 0x01,
  DISCOVERABLE = 0x10,
  DISCONNECTED = DISCOVERABLE,
  CONNECTABLE = 0x11,
  LINK_BACK = 0x12,
  CONNECTED = 0x20,
  A2DP_STREAMING = 0x21,
  INCOMING_CALL = 0x30,
  TALKING = 0x31,
  OUTGOING_CALL = 0x32,
  VOICE_ASSISTANT_RUNNING = 0x50,
}

/**
 * Touch and click names share their numbers, so a table keyed by SINGLE_TOUCH is also found
 * through SINGLE_CLICK. A table must list just one name of each pair, as both would be the same
 * key.
 */
export enum OperationId {
  SINGLE_TOUCH = 0x01,
  SINGLE_CLICK = SINGLE_TOUCH,
  DOUBLE_TOUCH = 0x02,
  DOUBLE_CLICK = DOUBLE_TOUCH,
  TRIPLE_TOUCH = 0x03,
  TRIPLE_CLICK = TRIPLE_TOUCH,
  LONG_2SEC = 0x11,
  /** LUN3 and CUB2 only. */
  LONG_3SEC = 0x12,
}

/**
 * Two names stand for 0x37, so functionTexts has one row for both MUTE_ON_OFF and MIC_ON_OFF.
 */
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
  MIC_ON_OFF = MUTE_ON_OFF,
  AMBIENCE_CONTROL = 0x38,
  MUTE_EXTERNAL_FOCUS = 0x39,
}

const [S, O, F] = [StateId, OperationId, FunctionId];

/**
 * Pairs each operation with a number of clicks or a hold in seconds: 0x03 goes with three clicks,
 * 0x11 with a hold of two seconds.
 */
export const operation2trigger = triggers<OperationId>({
  [O.SINGLE_TOUCH]: clicks(1),
  [O.DOUBLE_TOUCH]: clicks(2),
  [O.TRIPLE_TOUCH]: clicks(3),
  [O.LONG_2SEC]: seconds(2),
  [O.LONG_3SEC]: seconds(3),
});

/**
 * The Record type demands a row for each id, so a new function does not compile until it has a
 * text. END_CALL and CANCEL_OUTGOING_CALL show the same text although they are different ids.
 */
export const functionTexts: Readonly<Record<FunctionId, GuideDetail>> = {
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
  [F.MUTE_EXTERNAL_FOCUS]: texts.muteAndListen,
};

/**
 * ASSIGNABLE_FUNCTIONS allows these two only in A2DP_STREAMING, whereas the media functions are
 * also allowed in CONNECTED.
 */
export const volumeFunction = [F.VOLUME_UP, F.VOLUME_DOWN];
/**
 * Separate ids from the single steps above: 0x15 and 0x16 instead of 0x13 and 0x14. Their texts
 * are the ones for a held key, and up again comes before down.
 */
export const autoVolumeFunction = [F.CONTINUOUS_VOLUME_UP, F.CONTINUOUS_VOLUME_DOWN];
/**
 * In ASSIGNABLE_FUNCTIONS these are allowed while streaming or connected, but not in DISCOVERABLE,
 * where ambience, talk-through, battery, low latency and NONE remain.
 */
export const mediaFunctions = [F.PLAY_PAUSE, F.SKIP_FORWARD, F.SKIP_BACKWARD];

/** Where every operation can be assigned. */
export const ASSIGNABLE_FUNCTIONS = allowedList(O.LONG_2SEC, [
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
