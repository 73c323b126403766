/** What the keys of the models that speak GAIA v3 have in common; a model's own table adds how it differs. */
import type { GuideDetail } from '../../KeyPatterns';
import { texts } from '../functionTexts';
import { clicks } from './KeyTable';

/**
 * The numbering belongs to this family alone: an incoming call is 1 here but 0x30 in the RTK
 * tables, so ids must not be carried from one to the other.
 */
export enum StateId {
  BASE = 0,
  INCOMING_CALL = 1,
  ONGOING_CALL = 2,
}

/**
 * LONG_CLICK is the one operation without an entry in clickTriggers, so a table that offers it has
 * to supply the trigger.
 */
export enum OperationId {
  SINGLE_CLICK = 0,
  DOUBLE_CLICK = 1,
  TRIPLE_CLICK = 2,
  LONG_CLICK = 3,
}

/**
 * A new id also needs a row in functionTexts, whose Record type makes the compiler reject a gap.
 */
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

const [O, F] = [OperationId, FunctionId];

/** How long a long click takes is the model's. */
export const clickTriggers = {
  [O.SINGLE_CLICK]: clicks(1),
  [O.DOUBLE_CLICK]: clicks(2),
  [O.TRIPLE_CLICK]: clicks(3),
};

/**
 * The latency and battery rows take the forms without a description, unlike the same functions in
 * the RTK table.
 */
export const functionTexts: Readonly<Record<FunctionId, GuideDetail>> = {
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
};
