import { sidetone } from '../deviceFields';
import { FeatureId, feature } from '../featureCommands';
import { nothing, uint8 } from '../fields';
import { NkCallCommandIds as id, NkCallNotificationIds as notified } from './ids';

const { command, notification } = feature(FeatureId.NK_CALL);

export const callCommands = {
  getCallState: command(id.GET_CALL_STATE, nothing, uint8),
  getSidetoneSetting: command(id.GET_SIDETONE_SETTING, nothing, sidetone),
  setSidetoneSetting: command(id.SET_SIDETONE_SETTING, sidetone, nothing),
  getCallNoiseCancelling: command(id.GET_CALL_NOISE_CANCELLING, nothing, uint8),
  setCallNoiseCancelling: command(id.SET_CALL_NOISE_CANCELLING, uint8, nothing),

  setOnCallStateChanged: notification(notified.CALL_STATE, uint8),
};
