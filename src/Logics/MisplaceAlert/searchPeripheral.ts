import type { FoundDevice } from '../../Native/modules/NkDeviceLeScanner';
import { logDebugError } from '../../Utils/log';
import {
  NkDeviceLeScanner,
  registerNkDeviceFoundEvent,
} from '../ConnectionManager/NkDeviceLeScanner';

/** Scans until a wanted device advertises the service. Returns the function that gives the search up. */
export function searchPeripheral(
  serviceUuid: string,
  isWanted: (found: FoundDevice) => boolean,
  onFound: (connectionId: string) => void,
): () => void {
  let isOver = false;
  let stopListening = () => {};
  const end = () => {
    if (isOver) return;
    isOver = true;
    NkDeviceLeScanner.stopScan();
    stopListening();
  };
  const start = () => {
    if (isOver) return;
    const subscription = registerNkDeviceFoundEvent((found) => {
      const target = found.find(isWanted);
      if (!target) return;
      end();
      onFound(target.connectionId);
    });
    stopListening = () => subscription.remove();
    NkDeviceLeScanner.startScan({ serviceUuids: [serviceUuid], allowNoName: true });
  };
  // What was found before may be the other bud, which no longer advertises.
  NkDeviceLeScanner.clearNkDevices().catch(logDebugError).then(start).catch(logDebugError);
  return end;
}
