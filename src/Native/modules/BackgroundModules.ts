/** Android: keeps the process alive, with an ongoing notice. */
export interface MainForegroundService {
  /** Starts the service, or gives the running one another notice. */
  start(text: string, serviceTypes: string[], flag: boolean): void;
  stop(): void;
  isRunning(): Promise<boolean>;
}

export interface MainForegroundServiceEvents {
  onMainForegroundServiceError: { error: string };
}

/** iOS: the notice that the system shows when the app is ended. */
export interface WillTerminateNotificationModule {
  setNotificationMessage(text: string): void;
  clearNotificationMessage(): void;
}

/** Android 13 and later: the system starts the app when an associated device appears. */
export interface CompanionDeviceManagerModule {
  isAssociated(address: string): Promise<boolean>;
  associate(address: string): Promise<boolean>;
  startObserving(address: string): Promise<void>;
  stopObserving(address: string): Promise<void>;
}

/** iOS: links to devices that offer GATT over BR/EDR. */
export interface GattOverEdrModule {
  start(): void;
  /** Connection ids, in the order in which to try them. */
  getConnectedUuid(): Promise<string[]>;
}

export interface GattOverEdrModuleEvents {
  GattOverEdrConnectionEvent: { isConnected: boolean; connectionId: string };
}

/** iOS: connections that wait for their device, also while the app is in the background. */
export interface BackgroundBleConnection {
  initBluetooth(): void;
  startConnection(connectionIds: string[]): void;
  cancelAllConnection(): void;
}

export interface BackgroundBleConnectionEvents {
  BackgroundBleConnectionEvent: { isConnected: boolean; uuid: string };
}
