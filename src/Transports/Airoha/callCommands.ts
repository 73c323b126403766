/*
 * Reads and sets call noise cancelling as one uint8 under NK_CALL; the getter sends no arguments,
 * the setter returns no value.
 */
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { nothing, uint8 } from '../fields';
import { NkCallCommandIds as id } from './ids';

const { command } = feature(FeatureId.NK_CALL);

export const callCommands = {
  getCallNoiseCancelling: command(id.GET_CALL_NOISE_CANCELLING, nothing, uint8),
  setCallNoiseCancelling: command(id.SET_CALL_NOISE_CANCELLING, uint8, nothing),
} satisfies FeatureTable;
