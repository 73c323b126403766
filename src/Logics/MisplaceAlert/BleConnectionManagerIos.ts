import { nativeEvents, phone } from '../../Native/phone';

/** Absent on Android, where nothing happens. */
const native = () => phone().module('BleConnectionManagerModule');

/** iOS: BLE links of the app's own, by peripheral id. */
export const BleConnectionManagerIos = {
  initBluetooth: () => native()?.initBluetooth(),
  /** Null on failure, as `readRssi`. */
  connect: async (uuid: string) => (await native()?.connect(uuid)) ?? null,
  cancelConnection: (uuid: string) => native()?.cancelConnection(uuid),
  readRssi: async (uuid: string) => (native() ? ((await native()?.readRssi(uuid)) ?? null) : 0),
  /** Returns the function that ends the subscription. */
  setOnDisconnected(callback: (uuid: string) => void): () => void {
    const subscription = nativeEvents('BleConnectionManagerModule').addListener(
      'BluetoothManagerPeripheralDisconnected',
      ({ uuid }) => callback(uuid),
    );
    return () => subscription.remove();
  },
};
