/** Android: scans for the advertisements of one device and keeps their latest strength. */
export interface BleRssi {
  /** dBm; 0 while there is none. */
  getRssi(): Promise<number>;
  /** `address` is the device's BR/EDR address. While the screen is off, Android scans in another way. */
  startScan(address: string, serviceUuid: string, screenOn: boolean): void;
  stopScan(): void;
}

export interface BleRssiEvents {
  /** There is a new strength, which `getRssi` gives. */
  BleRssiEvent: unknown;
}

/** iOS: BLE links by peripheral id, beside the command link. */
export interface BleConnectionManagerModule {
  /** Once, before anything else here. */
  initBluetooth(): void;
  /** Null on failure. */
  connect(uuid: string): Promise<string | null>;
  /** Drops the link, or the attempt at it; no event follows. */
  cancelConnection(uuid: string): void;
  /** dBm; null on failure. */
  readRssi(uuid: string): Promise<number | null>;
}

export interface BleConnectionManagerModuleEvents {
  BluetoothManagerPeripheralDisconnected: { uuid: string };
}
