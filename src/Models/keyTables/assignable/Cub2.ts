/*
 * Binds the shared touch keys and chip ids to this model by choosing which functions have texts
 * and which the long press can take. Patterns, keys and triggers are passed on unchanged.
 */
import { allowedList, describeFunctions } from './KeyTable';
import { FunctionId as F, OperationId as O, StateId as S } from './rtkKeys';
import { touchTexts } from './touchPatterns';

export { FunctionId, OperationId, operation2trigger, StateId } from './rtkKeys';
export {
  displayOperation,
  flatPatterns as Cub2KeyAssignSettings,
  keys,
  patterns as Cub2Patterns,
} from './touchPatterns';

/**
 * Both ids are left out of the list of details, so looking one up gives the 'no data' text without
 * an id.
 */
export const { functionDetail, findFunctionDetail } = describeFunctions(
  touchTexts,
  F.AMBIENCE_CONTROL,
  F.MUTE_EXTERNAL_FOCUS,
);

/**
 * Each row becomes one entry per state, 22 in all; CALL_VOICE_ASSISTANT, for example, gives one
 * for A2DP_STREAMING and then one for CONNECTED.
 */
const cub2Functions = allowedList(O.LONG_2SEC, [
  [F.CONTINUOUS_VOLUME_UP, S.A2DP_STREAMING],
  [F.CONTINUOUS_VOLUME_DOWN, S.A2DP_STREAMING],
  [F.HEAR_THROUGH, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTABLE, S.CONNECTED],
  [F.TALK_THROUGH, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTABLE, S.CONNECTED],
  [F.CALL_VOICE_ASSISTANT, S.A2DP_STREAMING, S.CONNECTED],
  [F.LOW_LATENCY_MODE, S.A2DP_STREAMING, S.CONNECTED],
  [F.BATTERY_NOTIFICATION, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTABLE, S.CONNECTED],
  [F.NONE, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTABLE, S.CONNECTED],
]);

/** What the long press can take, whatever the firmware. */
export const getCub2Functions = () => cub2Functions;
