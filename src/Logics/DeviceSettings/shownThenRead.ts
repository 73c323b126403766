import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { type DeviceCell, rereadOrTakeBack, type Tentative, tentatively } from './deviceCells';

/**
 * For what the device may not do, and will not tell: a cell shows it at once, and the device is asked a
 * while after the last such change.
 */
export function shownThenRead<T>(cell: DeviceCell<T>, read: () => Promise<void>, ms: number) {
  let timer: number | undefined;
  let unchecked: Tentative[] = [];

  /** For a new connection. */
  function forget(): void {
    BackgroundTimer.clearTimeout(timer);
    unchecked = [];
  }

  function show(value: T): void {
    unchecked.push(tentatively<T>(cell, () => value, 'assumed'));
    BackgroundTimer.clearTimeout(timer);
    timer = BackgroundTimer.setTimeout(() => {
      const changes = unchecked;
      forget();
      rereadOrTakeBack(read, ...changes).catch(logDebugError);
    }, ms);
  }

  return { show, forget };
}
