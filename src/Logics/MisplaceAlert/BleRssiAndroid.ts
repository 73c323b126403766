import { nativeEvents, nativeModule, phone } from '../../Native/phone';
import type { Subscription } from '../../Native/Subscription';
import { isAndroid } from '../../Utils/Platform';

const native = () => nativeModule('BleRssi');

/** Android tells the strength of a device's advertisements, not that of its link. */
export const BleRssiAndroid = {
  getRssi: () => native().getRssi(),
  startScan: (deviceId: string, serviceUuid: string, screenOn: boolean) =>
    native().startScan(deviceId, serviceUuid, screenOn),
  /** Never fails, since a disconnection counts on it. */
  stopScan: () => phone().module('BleRssi')?.stopScan(),
  setOnRssiChanged(callback: (event: unknown) => void): Subscription {
    if (!isAndroid()) throw new Error('setOnRssiChanged: not suppored');
    return nativeEvents('BleRssi').addListener('BleRssiEvent', callback);
  },
};
