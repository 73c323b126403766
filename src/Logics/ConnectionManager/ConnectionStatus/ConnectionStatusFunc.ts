import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { ConnectionStatus, ConnectionStatusState } from './ConnectionStatusState';

const store = getDefaultStore();

let previousStatus: ConnectionStatus = ConnectionStatus.NO_A2DP_CONNECTION;
let changes = 0;

const getRefStatus = () => store.get(ConnectionStatusState);

/** Subscribers run inside the change, in the order in which they subscribed. */
function setStatus(next: ConnectionStatus): void {
  previousStatus = getRefStatus();
  if (next === previousStatus) return;
  changes += 1;
  store.set(ConnectionStatusState, next);
}

/** Changes the status only while it is the expected one. */
function setStatusWithSrc(expected: ConnectionStatus, next: ConnectionStatus): void {
  if (getRefStatus() === expected) setStatus(next);
}

/** Returns the function that ends the subscription. A callback must not change the status itself. */
const setOnStatusChanged = (
  callback: (current: ConnectionStatus, previous: ConnectionStatus) => void,
) => store.sub(ConnectionStatusState, () => callback(getRefStatus(), previousStatus));

setOnStatusChanged((current, previous) =>
  logDebug(`onConnectionStatusChanged: ${previous} => ${current}`),
);

export const ConnectionStatusFunc = {
  getRefStatus,
  /** A device is there, with its settings read. */
  isConnected: (status: ConnectionStatus) =>
    status === ConnectionStatus.SYNCHRONIZED || status === ConnectionStatus.PAUSED,
  setStatus,
  setStatusWithSrc,
  setOnStatusChanged,
  /** How often the status has changed: tells one stay in a status from the next. */
  getRefChanges: () => changes,
};

export const isPaused = () => getRefStatus() === ConnectionStatus.PAUSED;
