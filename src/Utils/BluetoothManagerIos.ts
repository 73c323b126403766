import { nativeEvents, nativeModule } from '../Native/phone';
import type { Subscription } from '../Native/Subscription';

const native = () => nativeModule('BluetoothManagerModule');

/** The Bluetooth manager of iOS. */
export const BluetoothManagerIos = {
  /** "allowedAlways", "notDetermined", "denied" or "restricted". */
  authorization: async () => native().authorization?.(),
  /** Before any other use of Bluetooth. While the authorization is undecided, iOS asks the user now. */
  initBluetooth: async () => native().initBluetooth?.(),
  isOn: () => native().isOn(),
  /** iOS tells audio routes where Android tells devices. */
  getA2dpConnectedDevices: async () =>
    (await native().getA2dpConnectedDevices()).filter((link) => 'uid' in link),
  getConnectedBlePeripheralNameById: async (id: string) =>
    native().getConnectedBlePeripheralNameById?.(id),
  setOnStatusChange: (listener: () => void): Subscription =>
    nativeEvents('BluetoothManagerModule').addListener('BluetoothManagerStatusChanged', listener),
};
