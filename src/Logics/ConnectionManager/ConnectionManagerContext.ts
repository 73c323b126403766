import type { AudioRoute, BluetoothDeviceInfo } from '../../Native/modules/BluetoothManagerModule';
import type { CommandTransport } from '../../Transports/CommandTransport';
import { isIOS } from '../../Utils/Platform';
import type { NkDevice } from '../ConnectedDevice/NkDevice';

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
  /** How many links have come up so far. */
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

type Links = Pick<ConnectionManagerContext, 'a2dpDevices' | 'leaDevices' | 'a2dpInfo'>;

/** The phone plays to no device at all. */
export const isNoAudioConnection = ({ a2dpDevices, leaDevices, a2dpInfo }: Links): boolean =>
  a2dpDevices.length + leaDevices.length + a2dpInfo.length === 0;

/** iOS: with the address of its device, a route's id begins. */
export const addressOf = ({ uid }: AudioRoute): string => uid.slice(0, 17);

/** iOS: the audio route of the device. */
export const routeOf = ({ a2dpInfo }: Links, { deviceId }: NkDevice): AudioRoute | undefined =>
  a2dpInfo.find(({ uid }) => uid.includes(deviceId));

/** iOS: not every device has its own address in its route, but one that had it keeps it. */
const hadRoute = new WeakSet<CommandTransport>();

function isOnRoute(links: Links, device: NkDevice): boolean {
  if (routeOf(links, device)) hadRoute.add(device.transport);
  else if (hadRoute.has(device.transport)) return false;
  return links.a2dpInfo.length > 0;
}

/** The phone still plays to the device, over whichever kind of link. */
export const isAudioConnected = (links: Links, device: NkDevice): boolean =>
  isIOS()
    ? isOnRoute(links, device)
    : [...links.a2dpDevices, ...links.leaDevices].some(
        ({ address }) => address === device.connectionId,
      );
