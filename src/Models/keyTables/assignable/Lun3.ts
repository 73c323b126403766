/*
 * Sets up the touch model whose choices for the long press depend on the firmware. Two lists are
 * built once on load, and getLun3Functions picks between them by comparing the version with a
 * constant. Keys, patterns and triggers come unchanged from the shared touch tables.
 */
import { LUN3_MP_FW_VERSION } from '../../records/LUN3';
import { allowedList, describeFunctions } from './KeyTable';
import { FunctionId as F, OperationId as O, StateId as S } from './rtkKeys';
import { touchTexts } from './touchPatterns';

export { FunctionId, OperationId, operation2trigger, StateId } from './rtkKeys';
export {
  displayOperation,
  flatPatterns as Lun3KeyAssignSettings,
  keys,
  patterns as Lun3Patterns,
} from './touchPatterns';

export const { functionDetail, findFunctionDetail } = describeFunctions(
  touchTexts,
  F.MUTE_EXTERNAL_FOCUS,
);

/**
 * Also used when the firmware equals LUN3_MP_FW_VERSION, since the comparison is strict. NONE is
 * limited to A2DP_STREAMING here.
 */
const lun3Functions = allowedList(O.LONG_2SEC, [
  [F.EQUALIZER, S.A2DP_STREAMING, S.CONNECTED, S.DISCOVERABLE],
  [F.HEAR_THROUGH, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.TALK_THROUGH, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.CALL_VOICE_ASSISTANT, S.A2DP_STREAMING, S.CONNECTED],
  [F.LOW_LATENCY_MODE, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.NONE, S.A2DP_STREAMING],
]);

/**
 * Adds the two continuous volume functions and the battery notification. The states differ as
 * well: EQUALIZER has no DISCOVERABLE here, while NONE gains DISCOVERABLE and CONNECTED.
 */
const lun3FuntionsOta = allowedList(O.LONG_2SEC, [
  [F.CONTINUOUS_VOLUME_UP, S.A2DP_STREAMING],
  [F.CONTINUOUS_VOLUME_DOWN, S.A2DP_STREAMING],
  [F.EQUALIZER, S.A2DP_STREAMING, S.CONNECTED],
  [F.HEAR_THROUGH, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.TALK_THROUGH, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.CALL_VOICE_ASSISTANT, S.A2DP_STREAMING, S.CONNECTED],
  [F.LOW_LATENCY_MODE, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.BATTERY_NOTIFICATION, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
  [F.NONE, S.A2DP_STREAMING, S.DISCOVERABLE, S.CONNECTED],
]);

/** What the long press can take; more since the first update. */
export const getLun3Functions = (firmware: number) =>
  firmware > LUN3_MP_FW_VERSION ? lun3FuntionsOta : lun3Functions;
