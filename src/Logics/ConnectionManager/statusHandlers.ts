import { logDebugError } from '../../Utils/log';
import type { ConnectionManagerContext } from './ConnectionManagerContext';
import { ConnectionStatusFunc } from './ConnectionStatus/ConnectionStatusFunc';
import type { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';

/**
 * One stay in a status. Its handler may wait long, and the same status may have come again meanwhile:
 * after each wait it acts only while its own stay lasts.
 */
export interface StatusRun {
  isCurrent(): boolean;
  /** False, without any change, when this stay is over. */
  moveTo(next: ConnectionStatus): boolean;
}

export type StatusHandler = (
  context: ConnectionManagerContext,
  previous: ConnectionStatus,
  run: StatusRun,
) => Promise<void>;

export type StatusHandlers = Readonly<Record<ConnectionStatus, StatusHandler>>;

export function currentRun(): StatusRun {
  const change = ConnectionStatusFunc.getRefChanges();
  const isCurrent = () => ConnectionStatusFunc.getRefChanges() === change;
  return {
    isCurrent,
    moveTo(next) {
      if (!isCurrent()) return false;
      ConnectionStatusFunc.setStatus(next);
      return true;
    },
  };
}

/** Runs the new status's handler after each change, when every subscriber has seen the change. */
export function setConnectionStatusEventCallbacks(
  context: ConnectionManagerContext,
  handlers: StatusHandlers,
  before?: (previous: ConnectionStatus) => Promise<void>,
): () => void {
  return ConnectionStatusFunc.setOnStatusChanged((status, previous) => {
    const run = currentRun();
    const handle = async () => {
      await before?.(previous);
      await handlers[status](context, previous, run);
    };
    handle().catch(logDebugError);
  });
}
