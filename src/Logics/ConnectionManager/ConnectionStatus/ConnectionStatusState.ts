import { atom } from 'jotai';

/** The link to the one device that the app serves. */
export const ConnectionStatus = {
  BT_OFF: 'BT_OFF',
  /** The app may not use Bluetooth. */
  NOT_PERMITTED: 'NOT_PERMITTED',
  /** Android below API level 31 scans for devices only with the location switched on. */
  GPS_OFF: 'GPS_OFF',
  /** The phone plays to no device. */
  NO_A2DP_CONNECTION: 'NO_A2DP_CONNECTION',
  DETECTING_MODEL_TYPE: 'DETECTING_MODEL_TYPE',
  DETECTION_FAILURE: 'DETECTION_FAILURE',
  /** iOS: the user left the list of found devices. */
  DETECTION_SUSPENDED: 'DETECTION_SUSPENDED',
  CONNECTING: 'CONNECTING',
  /** The device's settings are being read. */
  SYNCHRONIZING: 'SYNCHRONIZING',
  SYNCHRONIZED: 'SYNCHRONIZED',
  CONNECTION_FAILURE: 'CONNECTION_FAILURE',
  /** Passes on to detection. */
  DISCONNECTED: 'DISCONNECTED',
  /** Still connected; a lost link is ignored, because an update or a restart is under way. */
  PAUSED: 'PAUSED',
} as const;
export type ConnectionStatus = (typeof ConnectionStatus)[keyof typeof ConnectionStatus];

/** Changed by `ConnectionStatusFunc` alone. */
export const ConnectionStatusState = atom<ConnectionStatus>(ConnectionStatus.NO_A2DP_CONNECTION);
