import { bdAddrBytes2Str } from '../../Utils/Converters';
import type { LeaBondedDeviceInfo } from '../CommandTransport';
import { address, onlyAddress, pairedDeviceInfo, profileChange, sourceName } from '../deviceFields';
import { FeatureId, feature } from '../featureCommands';
import { counted, nothing, optional, type Reading, record, uint8 } from '../fields';
import { NkConnectionCommandIds as id, NkConnectionNotificationIds as notified } from './ids';

const leaBondedDeviceInfo = record<LeaBondedDeviceInfo>({
  bdAddress: { read: (bytes) => bdAddrBytes2Str(bytes.take(Math.min(bytes.left, 6))) },
  name: sourceName,
  connectionState: uint8,
  activeState: uint8,
});

/** One byte tells both: the connected profiles, and with 0 that the source is gone. */
const connectedProfiles: Reading<[address: string, state: number, profile: number]> = {
  read: (bytes) => {
    const source = address.read(bytes);
    const profile = bytes.next();
    return [source, profile === 0 ? 0 : 1, profile];
  },
};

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
  getLeaBondedDeviceList: command(id.GET_LEA_BONDED_DEVICE_LIST, nothing, counted(address)),
  getLeaBondedDeviceInfo: command(id.GET_LEA_BONDED_DEVICE_INFO, address, leaBondedDeviceInfo),
  connectToLeaBondedDevice: command(id.CONNECT_TO_LEA_BONDED_DEVICE, address, nothing),
  disconnectLeaBondedDevice: command(id.DISCONNECT_LEA_BONDED_DEVICE, address, nothing),
  removeLeaBondedDevice: command(id.REMOVE_LEA_BONDED_DEVICE, address, nothing),
  getLeaBroadcastState: command(id.GET_LEA_BROADCAST_STATE, nothing, uint8),

  setOnSecondaryStateChanged: notification(notified.SECONDARY_STATE, uint8),
  setOnPairedDeviceStateChanged: {
    ...notification(notified.DEVICE_CONNECTION_STATE),
    payload: connectedProfiles,
  },
  setOnActiveDeviceChanged: notification(notified.ACTIVE_DEVICE, onlyAddress),
  setOnPairedDeviceRemoved: notification(notified.REMOVED_PAIRED_DEVICE, onlyAddress),
  setOnHandOver: notification(notified.HAND_OVER),
  setOnLeaBondedDeviceStateChanged: notification(
    notified.LEA_DEVICE_CONNECTION_STATE,
    address,
    optional(uint8),
  ),
  setOnLeaBondedDeviceRemoved: notification(notified.REMOVED_LEA_BONDED_DEVICE, onlyAddress),
  setOnLeaBroadcastStateChanged: notification(notified.LEA_BROADCAST_STATE, optional(uint8)),
};
