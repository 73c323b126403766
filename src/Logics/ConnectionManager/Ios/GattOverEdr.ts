import { nativeEvents, nativeModule } from '../../../Native/phone';
import type { Subscription } from '../../../Native/Subscription';

type LinkEvent = { isConnected: boolean; connectionId: string };

const native = () => nativeModule('GattOverEdrModule');

/** Links to devices that offer GATT over classic Bluetooth, in place of BLE. */
export const GattOverEdr = {
  /** Once, before anything else here. */
  start: () => native().start(),
  getConnectedUuid: () => native().getConnectedUuid(),
  setOnGattOverEdrStatusChanged: (callback: (event: LinkEvent) => void): Subscription =>
    nativeEvents('GattOverEdrModule').addListener('GattOverEdrConnectionEvent', callback),
};
