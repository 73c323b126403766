import { FeatureId, feature } from '../featureCommands';
import { nothing, uint8 } from '../fields';
import { callCommandsOf } from '../sharedCommands';
import { NkCallCommandIds as id, NkCallNotificationIds as notified } from './ids';

const { command } = feature(FeatureId.NK_CALL);

export const callCommands = {
  ...callCommandsOf(id, notified),
  getCallNoiseCancelling: command(id.GET_CALL_NOISE_CANCELLING, nothing, uint8),
  setCallNoiseCancelling: command(id.SET_CALL_NOISE_CANCELLING, uint8, nothing),
};
