import type { NkDevice } from '../../Models/NkDevice';
import type { AudioRoute, BluetoothDeviceInfo } from '../../Native/modules/BluetoothManagerModule';

/** The values also name the failure screen for UI tests. */
export const ConnectionErrorType = {
  ConnectionError: 'ConnectionError',
  SynchronizationError: 'SynchronizationError',
  /** iOS: the device's audio link belongs to another phone. */
  EdrBleNotMatchedError: 'EdrBleNotMatchedError',
  /** Another app holds the device. */
  ConnectionLimitError: 'ConnectionCountError',
} as const;
export type ConnectionErrorType = (typeof ConnectionErrorType)[keyof typeof ConnectionErrorType];

export interface ConnectionErrorInfo {
  errorType: ConnectionErrorType;
  targetDevice: NkDevice;
}

/** What the facade, the status handlers and the phone's events share; all change it in place. */
export interface ConnectionManagerContext {
  didStarted: boolean;
  /** Android: audio links whose services the phone knows. */
  a2dpDevices: BluetoothDeviceInfo[];
  /** iOS. */
  a2dpInfo: AudioRoute[];
  /** Android: links over LE Audio. */
  leaDevices: BluetoothDeviceInfo[];
  /** Android: how many links have come up so far. */
  linkCount: number;
  isBtOff: boolean;
  /** What CONNECTING is to connect. */
  connectingDevice: NkDevice | null;
  /** The running search for a device began anew once, because the link of a probe dropped. */
  didLoseProbe: boolean;
  /** Synchronisations that were tried again since the last detection: 0 or 1. */
  syncRetryCount: number;
  connectionErrorInfo: ConnectionErrorInfo | null;
}

export const createConnectionManagerContext = (): ConnectionManagerContext => ({
  didStarted: false,
  a2dpDevices: [],
  a2dpInfo: [],
  leaDevices: [],
  linkCount: 0,
  isBtOff: false,
  connectingDevice: null,
  didLoseProbe: false,
  syncRetryCount: 0,
  connectionErrorInfo: null,
});

/** Android: the phone still plays to the device, over either kind of link. */
export const isAudioConnected = (
  { a2dpDevices, leaDevices }: ConnectionManagerContext,
  { connectionId }: NkDevice,
): boolean => [...a2dpDevices, ...leaDevices].some(({ address }) => address === connectionId);
