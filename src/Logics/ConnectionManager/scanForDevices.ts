import type { FoundDevice } from '../../Native/modules/NkDeviceLeScanner';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { NkDeviceLeScanner, registerNkDeviceFoundEvent } from './NkDeviceLeScanner';

const PAUSE_BEFORE_SCAN_MS = 100;

/** The scanner is shared: only the newest scan may stop it. */
let lastScan = 0;

const forgetFound = () => void NkDeviceLeScanner.clearNkDevices().catch(logDebugError);

export interface ScanOptions {
  /** Starts the scan again and again, for phones that stop reporting after a while. */
  repeatMs?: number;
  /** Asked before each start. */
  isWanted?: () => boolean;
}

/** Scans for all devices nearby, forgetting those found before. Returns the function that ends it. */
export function scanForDevices(
  onFound: (found: FoundDevice[]) => void,
  { repeatMs, isWanted = () => true }: ScanOptions = {},
): () => void {
  lastScan += 1;
  const thisScan = lastScan;
  const start = () => {
    if (!isWanted()) return;
    NkDeviceLeScanner.startScan({});
    if (repeatMs) timer = BackgroundTimer.setTimeout(start, repeatMs);
  };
  const subscription = registerNkDeviceFoundEvent(onFound);
  forgetFound();
  let timer = BackgroundTimer.setTimeout(start, PAUSE_BEFORE_SCAN_MS);
  return () => {
    BackgroundTimer.clearTimeout(timer);
    subscription.remove();
    if (thisScan !== lastScan) return;
    NkDeviceLeScanner.stopScan();
    forgetFound();
  };
}
