import { nativeEvents, nativeModule } from '../../../Native/phone';
import type { Subscription } from '../../../Native/Subscription';
import { askFollowed } from '../../../Utils/askFollowed';

type LinkEvent = { isConnected: boolean; connectionId: string };

const native = () => nativeModule('GattOverEdrModule');
const onStatusChange = (callback: (event: LinkEvent) => void): Subscription =>
  nativeEvents('GattOverEdrModule').addListener('GattOverEdrConnectionEvent', callback);

/** Links to devices that offer GATT over classic Bluetooth, in place of BLE. */
export const GattOverEdr = {
  /** Once, before anything else here. */
  start: () => native().start(),
  getConnectedUuid: () => askFollowed(() => native().getConnectedUuid(), onStatusChange),
  setOnGattOverEdrStatusChanged: onStatusChange,
};
