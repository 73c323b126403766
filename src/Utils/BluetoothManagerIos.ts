import { nativeEvents, nativeModule } from '../Native/phone';
import type { Subscription } from '../Native/Subscription';
import { askFollowed } from './askFollowed';

const native = () => nativeModule('BluetoothManagerModule');

const onStatusChange = (listener: () => void): Subscription =>
  nativeEvents('BluetoothManagerModule').addListener('BluetoothManagerStatusChanged', listener);

/** The Bluetooth manager of iOS. */
export const BluetoothManagerIos = {
  /** "allowedAlways", "notDetermined", "denied" or "restricted". */
  authorization: async () => native().authorization?.(),
  /** Before any other use of Bluetooth. While the authorization is undecided, iOS asks the user now. */
  initBluetooth: async () => native().initBluetooth?.(),
  isOn: () => askFollowed(() => native().isOn(), onStatusChange),
  /** iOS tells audio routes where Android tells devices. */
  getA2dpConnectedDevices: async () => {
    const links = await askFollowed(() => native().getA2dpConnectedDevices(), onStatusChange);
    return links.filter((link) => 'uid' in link);
  },
  getConnectedBlePeripheralNameById: async (id: string) =>
    native().getConnectedBlePeripheralNameById?.(id),
  setOnStatusChange: onStatusChange,
};
