export interface BluetoothDeviceInfo {
  /** Six upper-case hexadecimal pairs joined by ":". */
  address: string;
  name: string;
  /** Lower-case service UUIDs; null for a device without service records. */
  uuids: string[] | null;
  /** UNKNOWN 0, CLASSIC 1, LE 2, DUAL 3. */
  type: number;
}

/** iOS: one open audio route; `uid` begins with the device's address (17 characters). */
export interface AudioRoute {
  uid: string;
  name: string;
}

/** Android and iOS share the name, not all operations: what a platform lacks is absent. */
export interface BluetoothManagerModule {
  isOn(): Promise<boolean>;
  getA2dpConnectedDevices(): Promise<Array<BluetoothDeviceInfo | AudioRoute>>;
  /** Android from here on. */
  turnOn?(): void;
  openBluetoothSettings?(): void;
  getLeaConnectedDevices?(): Promise<BluetoothDeviceInfo[]>;
  /** The other earbud of the same LE Audio group; rejects when there is none. */
  getLeaSameCigAddress?(address: string): Promise<string>;
  getCompleteNameFromGatt?(address: string, done: (name: string | null) => void): void;
  /** iOS from here on. */
  initBluetooth?(): Promise<void>;
  /** "allowedAlways", "notDetermined", "denied" or "restricted". */
  authorization?(): Promise<string>;
  getConnectedBlePeripheralNameById?(id: string): Promise<string | null>;
}

export interface BluetoothManagerModuleEvents {
  /** Bluetooth went on or off; the app asks `isOn` for the rest. */
  BluetoothManagerStatusChanged: unknown;
  /** Android from here on: an audio link has come or gone. */
  BluetoothManagerA2dpConnected: BluetoothDeviceInfo;
  BluetoothManagerA2dpDisconnected: BluetoothDeviceInfo;
  BluetoothManagerLeaConnected: BluetoothDeviceInfo;
  BluetoothManagerLeaDisconnected: BluetoothDeviceInfo;
}
