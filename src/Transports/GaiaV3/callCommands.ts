import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { nothing, uint8 } from '../fields';
import { NkCallCommandIds as id } from './ids';

const { command } = feature(FeatureId.NK_CALL);

export const callCommands = {
  getHfpCodec: command(id.GET_HFP_CODEC, nothing, uint8),
  getCallPreset: command(id.GET_CALL_EQ_PRESET, nothing, uint8),
  setCallPreset: command(id.SET_CALL_EQ_PRESET, uint8, nothing),
} satisfies FeatureTable;
