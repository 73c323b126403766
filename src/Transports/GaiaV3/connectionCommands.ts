import { address } from '../deviceFields';
import { FeatureId, feature } from '../featureCommands';
import { uint8 } from '../fields';
import { connectionCommandsOf } from '../sharedCommands';
import { NkConnectionCommandIds as id, NkConnectionNotificationIds as notified } from './ids';

const { notification } = feature(FeatureId.NK_CONNECTION);

export const connectionCommands = {
  ...connectionCommandsOf(id, notified),
  setOnPairedDeviceStateChanged: notification(
    notified.DEVICE_CONNECTION_STATE,
    address,
    uint8,
    uint8,
  ),
};
