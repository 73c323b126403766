/*
 * Describes a model with one button per bud and three ready-made patterns. All three derive from
 * one table of left and right functions: as written, with the sides swapped, and with the right
 * side on both. They are then flattened into settings, against which keySettingsMatchForPattern
 * compares those of a device. The long press outside calls is a separate choice with its own list.
 */
import { type KeyAssignSetting, KeyTypeId } from '../../KeyTypes';
import { isMatchKeyAssignPattern } from '../../keyAssignRecords';
import { VoiceAssistantOption } from '../../SoundTypes';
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
  flattened,
  onBothBuds,
  type Patterns,
  rowBuilder,
  type SideBySide,
  seconds,
  sideBySide,
  swapped,
  triggers,
} from './KeyTable';

export { keyTypeString as keyName } from '../../keyAssignRecords';
export { FunctionId, OperationId, StateId } from './gaiaV3Keys';

export const keys = onBothBuds(KeyTypeId.Switch);

/**
 * The same operation is told as 2 seconds in Orb8.ts, so each model adds its own duration to the
 * shared clicks.
 */
export const operation2trigger = triggers<O>({
  ...clickTriggers,
  [O.LONG_CLICK]: seconds(1.5),
});

/**
 * These three belong to the chip family but are not offered here; Orb8.ts, which uses the same
 * texts, keeps them.
 */
export const { functionDetail, findFunctionDetail } = describeFunctions(
  functionTexts,
  F.MIC_ON_OFF,
  F.BATTERY_NOTIFICATION,
  F.OPTIMIZE_NC_SYSTEM,
);

export const gaaOperations = VoiceAssistantOperations[VoiceAssistantOption.GAA];

export const mediaFunctions = [
  F.VOLUME_UP,
  F.VOLUME_DOWN,
  F.PLAY_PAUSE,
  F.SKIP_FORWARD,
  F.SKIP_BACKWARD,
];
export const shortcutsFunctions = [
  F.CALL_VOICE_ASSISTANT,
  F.QUICK_HEAR_THROUGH,
  F.AMBIENCE_CONTROL,
  F.LOW_LATENCY_MODE,
  F.NONE,
];
export const callingFunctions = [F.CALL_ANSWER, F.CALL_END];

/**
 * Kept apart from the long press because the pattern comparison looks at the clicks alone.
 */
export const clickOperations = [O.SINGLE_CLICK, O.DOUBLE_CLICK, O.TRIPLE_CLICK];
export const displayOperation = [...clickOperations, O.LONG_CLICK];

export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.BASE], functions: [...mediaFunctions, ...shortcutsFunctions] }],
  operations: displayOperation,
});

/**
 * Only the ringing state is read, and the patterns fill just these two operations there: one click
 * answers and a long press ends.
 */
export const createCallingOperationData = rowBuilder({
  runs: [{ states: [S.INCOMING_CALL], functions: callingFunctions }],
  operations: [O.SINGLE_CLICK, O.LONG_CLICK],
});

/**
 * Columns are state, operation, left bud, right bud. BASE has no LONG_CLICK row, so applying a
 * pattern says nothing about that slot. Swapping turns the first row into PLAY_PAUSE on the left
 * and VOLUME_UP on the right.
 */
const volumeLeft: SideBySide = [
  [S.BASE, O.SINGLE_CLICK, F.VOLUME_UP, F.PLAY_PAUSE],
  [S.BASE, O.DOUBLE_CLICK, F.VOLUME_DOWN, F.SKIP_FORWARD],
  [S.BASE, O.TRIPLE_CLICK, F.NONE, F.SKIP_BACKWARD],
  [S.INCOMING_CALL, O.SINGLE_CLICK, F.CALL_ANSWER, F.CALL_ANSWER],
  [S.INCOMING_CALL, O.LONG_CLICK, F.CALL_END, F.CALL_END],
  [S.ONGOING_CALL, O.SINGLE_CLICK, F.VOLUME_UP, F.NONE],
  [S.ONGOING_CALL, O.DOUBLE_CLICK, F.VOLUME_DOWN, F.NONE],
  [S.ONGOING_CALL, O.LONG_CLICK, F.CALL_END, F.CALL_END],
];

/**
 * The left column is skipped and the right one used twice, so one click in BASE is PLAY_PAUSE on
 * both buds. In an ongoing call this leaves NONE on single and double clicks, while the long press
 * still ends the call.
 */
const musicOnly: SideBySide = volumeLeft.map(([state, operation, , right]) => [
  state,
  operation,
  right,
  right,
]);

/** None of them sets the long press outside calls. The older firmware's patterns stand in ../Lun6.ts. */
export const Lun6Patterns: Patterns = {
  PatternA: sideBySide(KeyTypeId.Switch, volumeLeft),
  PatternB: sideBySide(KeyTypeId.Switch, swapped(volumeLeft)),
  PatternC: sideBySide(KeyTypeId.Switch, musicOnly),
};

export const Lun6KeyAssignSettings = flattened(Lun6Patterns);

/** Whether the clicks outside calls are those of one of the patterns. */
export const keySettingsMatchForPattern = (settings: readonly KeyAssignSetting[]): boolean =>
  Object.values(Lun6KeyAssignSettings).some((pattern) =>
    isMatchKeyAssignPattern(settings, pattern, [S.BASE], clickOperations),
  );

/**
 * Covers exactly the slot that the patterns leave open, the long press in BASE.
 */
export const Lun6Functions = allowedList(O.LONG_CLICK, [
  [F.QUICK_HEAR_THROUGH, S.BASE],
  [F.CALL_VOICE_ASSISTANT, S.BASE],
  [F.AMBIENCE_CONTROL, S.BASE],
  [F.LOW_LATENCY_MODE, S.BASE],
  [F.NONE, S.BASE],
]);
