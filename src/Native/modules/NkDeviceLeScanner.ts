export interface FoundDevice {
  /** Bit 15 set: the left bud advertises as primary. */
  productId: number;
  name: string | null;
  /** Android: the name was advertised whole. */
  isCompleteNameAndroid: boolean;
  /** The BR/EDR address inside the advertisement. */
  brEdrAddr: string | null;
  /** Common to both buds, from devices that do not advertise that address. */
  earbudsId?: string;
  /** Android: the BLE address. iOS: the peripheral id. */
  connectionId: string;
  rssiIos: number;
}

/** Finds the maker's devices alone, by what they advertise. */
export interface NkDeviceLeScanner {
  /** Goes on scanning when a scan runs already. */
  startScan(options: { serviceUuids?: string[]; allowNoName?: boolean }): void;
  stopScan(): void;
  clearNkDevices(): Promise<void>;
}

export interface NkDeviceLeScannerEvents {
  /** All devices found since the last clear. */
  NkDeviceFoundEvent: FoundDevice[];
}
