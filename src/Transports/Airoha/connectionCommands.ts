/*
 * Describes the commands for bonded sources and the notifications about sources and the broadcast
 * state. Each row joins an id to the codecs of its request and reply, or of its notification
 * payload. operationsOf turns such rows into transport methods, telling the two kinds apart by the
 * key commandId.
 */
import { bdAddrBytes2Str } from '../../Utils/Converters';
import type { LeaBondedDeviceInfo } from '../CommandTransport';
import { address, onlyAddress, sourceName } from '../deviceFields';
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { counted, nothing, optional, type Reading, record, uint8 } from '../fields';
import { NkConnectionCommandIds as id, NkConnectionNotificationIds as notified } from './ids';

/**
 * The address takes at most six bytes and never more than are left, so a short reply does not make
 * take() overrun.
 */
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
    // setNotificationListener spreads this tuple into the callback, so its order is the argument
    // order. A profile byte of 3 gives state 1 and profile 3.
    return [source, profile === 0 ? 0 : 1, profile];
  },
};

const { command, notification } = feature(FeatureId.NK_CONNECTION);

/**
 * Where a row spreads notification() and names its own payload, the payload must come last, or one
 * from the spread would replace it.
 */
export const connectionCommands = {
  getLeaBondedDeviceList: command(id.GET_LEA_BONDED_DEVICE_LIST, nothing, counted(address)),
  getLeaBondedDeviceInfo: command(id.GET_LEA_BONDED_DEVICE_INFO, address, leaBondedDeviceInfo),
  connectToLeaBondedDevice: command(id.CONNECT_TO_LEA_BONDED_DEVICE, address, nothing),
  disconnectLeaBondedDevice: command(id.DISCONNECT_LEA_BONDED_DEVICE, address, nothing),
  removeLeaBondedDevice: command(id.REMOVE_LEA_BONDED_DEVICE, address, nothing),
  getLeaBroadcastState: command(id.GET_LEA_BROADCAST_STATE, nothing, uint8),

  setOnPairedDeviceStateChanged: {
    ...notification(notified.DEVICE_CONNECTION_STATE),
    payload: connectedProfiles,
  },
  setOnLeaBondedDeviceStateChanged: notification(
    notified.LEA_DEVICE_CONNECTION_STATE,
    address,
    optional(uint8),
  ),
  setOnLeaBondedDeviceRemoved: notification(notified.REMOVED_LEA_BONDED_DEVICE, onlyAddress),
  setOnLeaBroadcastStateChanged: notification(notified.LEA_BROADCAST_STATE, optional(uint8)),
} satisfies FeatureTable;
