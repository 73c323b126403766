import { address, onlyAddress, pairedDeviceInfo, profileChange } from '../deviceFields';
import { FeatureId, feature } from '../featureCommands';
import { counted, nothing, uint8 } from '../fields';
import { NkConnectionCommandIds as id, NkConnectionNotificationIds as notified } from './ids';

const { command, notification } = feature(FeatureId.NK_CONNECTION);

export const connectionCommands = {
  getSecondaryState: command(id.GET_SECONDARY_STATE, nothing, uint8),
  getPairedDeviceList: command(id.GET_PAIRED_DEVICE_LIST, nothing, counted(address)),
  getPairedDeviceInfo: command(id.GET_PAIRED_DEVICE_INFO, address, pairedDeviceInfo),
  connectToPairedDevice: command(id.CONNECT_TO_PAIRED_DEVICE, address, nothing),
  disconnectPairedDevice: command(id.DISCONNECT_PAIRED_DEVICE, address, nothing),
  changeProfileOfConnectedDevice: command(
    id.CHANGE_PROFILE_OF_CONNECTED_DEVICE,
    profileChange,
    nothing,
  ),
  removePairedDevice: command(id.REMOVE_PAIRED_DEVICE, address, nothing),
  enterPairingModeForMultipoint: command(id.ENTER_PAIRING_MODE_FOR_MULTIPOINT, nothing, nothing),
  cancelPairingModeForMultipoint: command(id.CANCEL_PAIRING_MODE_FOR_MULTIPOINT, nothing, nothing),
  getAppBdAddress: command(id.GET_APP_BD_ADDRESS, nothing, onlyAddress),
  getNumberOfAppConnections: command(id.GET_NUMBER_OF_APP_CONNECTIONS, nothing, uint8),

  setOnSecondaryStateChanged: notification(notified.SECONDARY_STATE, uint8),
  setOnPairedDeviceStateChanged: notification(
    notified.DEVICE_CONNECTION_STATE,
    address,
    uint8,
    uint8,
  ),
  setOnActiveDeviceChanged: notification(notified.ACTIVE_DEVICE, onlyAddress),
  setOnPairedDeviceRemoved: notification(notified.REMOVED_PAIRED_DEVICE, onlyAddress),
  setOnHandOver: notification(notified.HAND_OVER),
};
