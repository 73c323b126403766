export interface FoundDevice {
  /** Bit 15 set: the left bud advertises as primary. */
  productId: number;
  name: string | null;
  isCompleteNameAndroid: boolean;
  /** The BR/EDR address inside the advertisement. */
  brEdrAddr: string | null;
  earbudsId?: string;
  /** Android: the BLE address. iOS: the peripheral id. */
  connectionId: string;
  rssiIos: number;
}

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
