/** What the tables of LUN3 and CUB2 share. */
import { KeyTypeId } from '../../KeyTypes';
import { texts } from '../functionTexts';
import {
  clicks,
  flattened,
  onBothBuds,
  type Patterns,
  type SideBySide,
  seconds,
  sideBySide,
  swapped,
  triggers,
} from './KeyTable';

/**
 * The numbers equal those in rtkKeys, without the second name for 0x10. Nothing ties the two enums
 * together, so a change to one does not reach the other.
 */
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

/**
 * LONG_3SEC has a trigger below but is left out of displayOperation, and neither of the
 * arrangements in this module uses it.
 */
export enum OperationId {
  SINGLE_TOUCH = 0x01,
  DOUBLE_TOUCH = 0x02,
  TRIPLE_TOUCH = 0x03,
  LONG_2SEC = 0x11,
  LONG_3SEC = 0x12,
}

/**
 * AMBIENCE_CONTROL has no row in sharedFunctions, so a table that offers it has to add the text
 * itself.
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
  /** LUN3 only. */
  AMBIENCE_CONTROL = 0x38,
}

const [S, O, F] = [StateId, OperationId, FunctionId];

export const keys = onBothBuds(KeyTypeId.Touch);

/**
 * Holds of two and three seconds are separate operations with ids of their own, 0x11 and 0x12, not
 * one long press with a variable length.
 */
export const operation2trigger = triggers<OperationId>({
  [O.SINGLE_TOUCH]: clicks(1),
  [O.DOUBLE_TOUCH]: clicks(2),
  [O.TRIPLE_TOUCH]: clicks(3),
  [O.LONG_2SEC]: seconds(2),
  [O.LONG_3SEC]: seconds(3),
});

/**
 * No Record type is declared here because the rows do not cover the whole enum: the compiler will
 * not report a missing function. The held volume rows use the forms without an icon, where rtkKeys
 * uses those with one.
 */
export const sharedFunctions = {
  [F.NONE]: texts.unassigned,
  [F.PLAY_PAUSE]: texts.playPause,
  [F.SKIP_FORWARD]: texts.skipForward,
  [F.SKIP_BACKWARD]: texts.skipBack,
  [F.VOLUME_UP]: texts.volumeUp,
  [F.VOLUME_DOWN]: texts.volumeDown,
  [F.CONTINUOUS_VOLUME_UP]: texts.heldVolumeUpWithoutIcon,
  [F.CONTINUOUS_VOLUME_DOWN]: texts.heldVolumeDownWithoutIcon,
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
};

/**
 * These four are the operations that the arrangements below fill; the order runs from a single
 * touch to the two-second hold.
 */
export const displayOperation = [O.SINGLE_TOUCH, O.DOUBLE_TOUCH, O.TRIPLE_TOUCH, O.LONG_2SEC];

/** Leaves the long press outside calls to the user. */
const volumeLeft: SideBySide = [
  [S.CONNECTED, O.SINGLE_TOUCH, F.NONE, F.PLAY_PAUSE],
  [S.CONNECTED, O.DOUBLE_TOUCH, F.NONE, F.SKIP_FORWARD],
  [S.CONNECTED, O.TRIPLE_TOUCH, F.NONE, F.SKIP_BACKWARD],
  [S.A2DP_STREAMING, O.SINGLE_TOUCH, F.VOLUME_UP, F.PLAY_PAUSE],
  [S.A2DP_STREAMING, O.DOUBLE_TOUCH, F.VOLUME_DOWN, F.SKIP_FORWARD],
  [S.A2DP_STREAMING, O.TRIPLE_TOUCH, F.NONE, F.SKIP_BACKWARD],
  [S.VOICE_ASSISTANT_RUNNING, O.SINGLE_TOUCH, F.NONE, F.CANCEL_VOICE_ASSISTANT],
  [S.INCOMING_CALL, O.SINGLE_TOUCH, F.RECEIVE_INCOMING_CALL, F.RECEIVE_INCOMING_CALL],
  [S.INCOMING_CALL, O.LONG_2SEC, F.REJECT_INCOMING_CALL, F.REJECT_INCOMING_CALL],
  [S.TALKING, O.SINGLE_TOUCH, F.VOLUME_UP, F.NONE],
  [S.TALKING, O.DOUBLE_TOUCH, F.VOLUME_DOWN, F.MUTE_ON_OFF],
  [S.TALKING, O.LONG_2SEC, F.END_CALL, F.END_CALL],
  [S.OUTGOING_CALL, O.LONG_2SEC, F.CANCEL_OUTGOING_CALL, F.CANCEL_OUTGOING_CALL],
];

/**
 * Each row gives state, operation, left function and right function. While streaming, a double
 * touch thus skips back on the left and forward on the right, and a two-second hold lowers the
 * volume on the left and raises it on the right. Calls can be answered with a single touch, but no
 * row rejects, ends or cancels one: those long presses are NONE or change the volume. The NONE
 * rows state outright that a touch does nothing in that state.
 */
const musicOnly: SideBySide = [
  [S.CONNECTED, O.SINGLE_TOUCH, F.PLAY_PAUSE, F.PLAY_PAUSE],
  [S.CONNECTED, O.DOUBLE_TOUCH, F.SKIP_BACKWARD, F.SKIP_FORWARD],
  [S.CONNECTED, O.TRIPLE_TOUCH, F.NONE, F.NONE],
  [S.A2DP_STREAMING, O.SINGLE_TOUCH, F.PLAY_PAUSE, F.PLAY_PAUSE],
  [S.A2DP_STREAMING, O.DOUBLE_TOUCH, F.SKIP_BACKWARD, F.SKIP_FORWARD],
  [S.A2DP_STREAMING, O.TRIPLE_TOUCH, F.NONE, F.NONE],
  [S.CONNECTED, O.LONG_2SEC, F.NONE, F.NONE],
  [S.A2DP_STREAMING, O.LONG_2SEC, F.CONTINUOUS_VOLUME_DOWN, F.CONTINUOUS_VOLUME_UP],
  [S.DISCOVERABLE, O.LONG_2SEC, F.NONE, F.NONE],
  [S.VOICE_ASSISTANT_RUNNING, O.SINGLE_TOUCH, F.CANCEL_VOICE_ASSISTANT, F.CANCEL_VOICE_ASSISTANT],
  [S.INCOMING_CALL, O.SINGLE_TOUCH, F.RECEIVE_INCOMING_CALL, F.RECEIVE_INCOMING_CALL],
  [S.INCOMING_CALL, O.LONG_2SEC, F.NONE, F.NONE],
  [S.TALKING, O.SINGLE_TOUCH, F.NONE, F.NONE],
  [S.TALKING, O.DOUBLE_TOUCH, F.NONE, F.NONE],
  [S.TALKING, O.LONG_2SEC, F.CONTINUOUS_VOLUME_DOWN, F.CONTINUOUS_VOLUME_UP],
  [S.OUTGOING_CALL, O.LONG_2SEC, F.NONE, F.NONE],
];

/**
 * A and B come from the same rows, so an edit to volumeLeft changes both. A single touch while
 * streaming is VOLUME_UP on the left in A; in B the sides trade places and the left gets
 * PLAY_PAUSE.
 */
export const patterns: Patterns = {
  PatternA: sideBySide(KeyTypeId.Touch, volumeLeft),
  PatternB: sideBySide(KeyTypeId.Touch, swapped(volumeLeft)),
  PatternC: sideBySide(KeyTypeId.Touch, musicOnly),
};

/**
 * Computed once at load from patterns, so it has to stay below that constant.
 */
export const flatPatterns = flattened(patterns);
