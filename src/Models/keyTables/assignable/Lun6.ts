import { type KeyAssignSetting, KeyTypeId } from '../../KeyTypes';
import { isMatchKeyAssignPattern } from '../../keyAssignRecords';
import { VoiceAssistantOption } from '../../SoundTypes';
import { texts } from '../functionTexts';
import { VoiceAssistantOperations } from '../VoiceAssistant';
import {
  allowedList,
  clicks,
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
}

const [S, O, F] = [StateId, OperationId, FunctionId];

export const keys = onBothBuds(KeyTypeId.Switch);

export const operation2trigger = triggers<OperationId>({
  [O.SINGLE_CLICK]: clicks(1),
  [O.DOUBLE_CLICK]: clicks(2),
  [O.TRIPLE_CLICK]: clicks(3),
  [O.LONG_CLICK]: seconds(1.5),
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
});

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

export const clickOperations = [O.SINGLE_CLICK, O.DOUBLE_CLICK, O.TRIPLE_CLICK];
export const displayOperation = [...clickOperations, O.LONG_CLICK];

export const createMediaOperationData = rowBuilder({
  runs: [{ states: [S.BASE], functions: [...mediaFunctions, ...shortcutsFunctions] }],
  operations: displayOperation,
});

export const createCallingOperationData = rowBuilder({
  runs: [{ states: [S.INCOMING_CALL], functions: callingFunctions }],
  operations: [O.SINGLE_CLICK, O.LONG_CLICK],
});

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

export const Lun6Functions = allowedList(O.LONG_CLICK, [
  [F.QUICK_HEAR_THROUGH, S.BASE],
  [F.CALL_VOICE_ASSISTANT, S.BASE],
  [F.AMBIENCE_CONTROL, S.BASE],
  [F.LOW_LATENCY_MODE, S.BASE],
  [F.NONE, S.BASE],
]);
