import { address } from '../deviceFields';
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { uint8 } from '../fields';
import { NkConnectionNotificationIds as notified } from './ids';

const { notification } = feature(FeatureId.NK_CONNECTION);

export const connectionCommands = {
  setOnPairedDeviceStateChanged: notification(
    notified.DEVICE_CONNECTION_STATE,
    address,
    uint8,
    uint8,
  ),
} satisfies FeatureTable;
