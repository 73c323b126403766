import type { FoundDevice } from '../../Native/modules/NkDeviceLeScanner';
import { nativeEvents, nativeModule } from '../../Native/phone';
import type { Subscription } from '../../Native/Subscription';

const native = () => nativeModule('NkDeviceLeScanner');

/** Scans for the maker's devices over Bluetooth LE. */
export const NkDeviceLeScanner = {
  /** Without options, every device; goes on when a scan runs already. */
  startScan: (options: { serviceUuids?: string[]; allowNoName?: boolean }) =>
    native().startScan(options),
  stopScan: () => native().stopScan(),
  clearNkDevices: () => native().clearNkDevices(),
};

/** Each list holds all devices found since the last clear. */
export const registerNkDeviceFoundEvent = (
  callback: (found: FoundDevice[]) => void,
): Subscription => nativeEvents('NkDeviceLeScanner').addListener('NkDeviceFoundEvent', callback);
