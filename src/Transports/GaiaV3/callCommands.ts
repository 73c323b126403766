import { sidetone } from '../deviceFields';
import { FeatureId, feature } from '../featureCommands';
import { nothing, uint8 } from '../fields';
import { NkCallCommandIds as id, NkCallNotificationIds as notified } from './ids';

const { command, notification } = feature(FeatureId.NK_CALL);

export const callCommands = {
  getCallState: command(id.GET_CALL_STATE, nothing, uint8),
  getHfpCodec: command(id.GET_HFP_CODEC, nothing, uint8),
  getSidetoneSetting: command(id.GET_SIDETONE_SETTING, nothing, sidetone),
  setSidetoneSetting: command(id.SET_SIDETONE_SETTING, sidetone, nothing),
  getCallPreset: command(id.GET_CALL_EQ_PRESET, nothing, uint8),
  setCallPreset: command(id.SET_CALL_EQ_PRESET, uint8, nothing),

  setOnCallStateChanged: notification(notified.CALL_STATE, uint8),
};
