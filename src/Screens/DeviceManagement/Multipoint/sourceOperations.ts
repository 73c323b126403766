/** Each operation on a source: whom it is for, its command, and the report that ends it. */

import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { LeAudioMultipointFunc } from '../../../Logics/DeviceSettings/LeAudioMultipoint/LeAudioMultipointFunc';
import type { MultipointDevice } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { hasProfile } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { MultipointFunc } from '../../../Logics/DeviceSettings/Multipoint/MultipointFunc';
import type { BtProfile } from '../../../Models/DeviceSettingTypes';
import { logDebug } from '../../../Utils/log';
import type { SourceOperation } from './useSourceOperations';

/** Where the two lists differ. */
interface SourceKind {
  name: string;
  list: () => readonly MultipointDevice[];
  connect: (address: string) => Promise<void>;
  disconnect: (address: string) => Promise<void>;
  remove: (address: string) => Promise<void>;
  onStateChanged: (address: string, callback: () => void) => () => void;
  onRemoved: (address: string, callback: () => void) => () => void;
  settleMs?: () => number | undefined;
}

export const BR_EDR: SourceKind = {
  name: 'useMultipoint',
  list: MultipointFunc.getRefPairedDeviceList,
  connect: MultipointFunc.connectToPairedDevice,
  disconnect: MultipointFunc.disconnectToPairedDevice,
  remove: MultipointFunc.removePairedDevice,
  onStateChanged: MultipointFunc.setOnDeviceStateChanged,
  onRemoved: MultipointFunc.setOnDeviceRemoved,
  settleMs: () => getConnectedDevice()?.modelInfo.supportFeatures.multipointBlockTime,
};

export const LE_BONDED: SourceKind = {
  name: 'useLeAudioMultipoint',
  list: LeAudioMultipointFunc.getRefLeaBondedDeviceList,
  connect: LeAudioMultipointFunc.connectToLeaBondedDevice,
  disconnect: LeAudioMultipointFunc.disconnectLeaBondedDevice,
  remove: LeAudioMultipointFunc.removeLeaBondedDevice,
  onStateChanged: LeAudioMultipointFunc.setOnLeaDeviceStateChanged,
  onRemoved: LeAudioMultipointFunc.setOnLeaDeviceRemoved,
};

const about = (kind: SourceKind, address: string) => ({
  source: () => kind.list().find((source) => source.address === address),
  listen: (onReport: () => void) => kind.onStateChanged(address, onReport),
});

/** A source may count as disconnected while its profiles are still on their way. */
const isAway = (source?: MultipointDevice) => !source?.isConnected && !source?.connectedProfile;

export const connecting = (kind: SourceKind, address: string): SourceOperation => ({
  ...about(kind, address),
  name: `${kind.name}: connect`,
  refusal: (source) =>
    !source || source.isConnected ? `${address} is not paired source device` : undefined,
  send: () => kind.connect(address),
  isDone: (source) => !!source?.isConnected,
  failure: (source) =>
    isAway(source) ? `${kind.name}: Failed to connect to ${address}` : undefined,
  settleMs: kind.settleMs?.(),
});

export const disconnecting = (kind: SourceKind, address: string): SourceOperation => ({
  ...about(kind, address),
  name: `${kind.name}: disconnect`,
  refusal: (source) =>
    source?.isConnected ? undefined : `${address} is not connected source device`,
  send: () => kind.disconnect(address),
  isDone: isAway,
  settleMs: kind.settleMs?.(),
});

export const unpairing = (kind: SourceKind, address: string): SourceOperation => ({
  ...about(kind, address),
  name: 'useMultipoint: unpair',
  refusal: (source) => (source ? undefined : `${address} is not paired source device`),
  send: () => kind.remove(address),
  listen: (onReport) => kind.onRemoved(address, onReport),
  isDone: (source) => !source,
});

export const changingProfile = (
  address: string,
  profile: BtProfile,
  connect: boolean,
): SourceOperation => ({
  ...about(BR_EDR, address),
  name: 'useMultipoint: changeProfile',
  refusal: (source) => {
    if (!source?.isConnected) return `${address} is not connected source device`;
    return hasProfile(source.supportedProfile, profile)
      ? undefined
      : `${address} is not support profile ${profile}`;
  },
  send: () => MultipointFunc.changeProfileOfConnectedDevice(address, profile, connect),
  isDone: (source) => {
    if (!source?.isConnected) return false;
    logDebug(`info.connectedProfile=${source.connectedProfile} profile=${profile}`);
    return hasProfile(source.connectedProfile, profile) === connect;
  },
  failure: ({ isConnected }) =>
    isConnected
      ? undefined
      : `useMultipoint: Failed to changeProfile ${address}. Source device is disconnected.`,
});
