/** Android's types of a foreground service: "connectedDevice", "location" and "mediaPlayback". */
export type ForegroundServiceType = 'connection' | 'location' | 'media';

/** Android: keeps the process alive, with an ongoing notice on the channel "norvek-foregroundservice". */
export interface MainForegroundService {
  /**
   * Starts the service, or gives the running one another notice, whose text may be empty. With the flag
   * it ends when the user swipes the app away; without it, it goes on for the connection in the background.
   */
  start(text: string, serviceTypes: ForegroundServiceType[], flag: boolean): void;
  stop(): void;
  isRunning(): Promise<boolean>;
}

export interface MainForegroundServiceEvents {
  /** Android has refused the service, as it may in the background. The app goes on without it. */
  onMainForegroundServiceError: { error: string };
}

/** iOS: the notice that the system shows when the app is ended. */
export interface WillTerminateNotificationModule {
  setNotificationMessage(text: string): void;
  clearNotificationMessage(): void;
}

/**
 * Android 13 and later. The system wakes the app's `CompanionDeviceService` when an observed device appears,
 * also after the app was ended. The service must then start the headless task "ConnectionHeadlessTask" with
 * the data `{ bdAddress }`, the device's address, and allow it in the foreground. The task completes at once;
 * what it begins is kept alive by `MainForegroundService`.
 */
export interface CompanionDeviceManagerModule {
  isAssociated(address: string): Promise<boolean>;
  /** Asks the user by the system's own dialog. False when they refuse. */
  associate(address: string): Promise<boolean>;
  startObserving(address: string): Promise<void>;
  stopObserving(address: string): Promise<void>;
}

/** iOS: links to devices that offer GATT over BR/EDR. */
export interface GattOverEdrModule {
  start(): void;
  /** Ids that the protocol modules take for `connect`, in the order in which to try them. */
  getConnectedUuid(): Promise<string[]>;
}

export interface GattOverEdrModuleEvents {
  GattOverEdrConnectionEvent: { isConnected: boolean; connectionId: string };
}

/** iOS: connections that wait for their device, also while the app is in the background. */
export interface BackgroundBleConnection {
  initBluetooth(): void;
  /** At most ten ids of peripherals. Each waits until it is connected or cancelled. */
  startConnection(connectionIds: string[]): void;
  cancelAllConnection(): void;
}

export interface BackgroundBleConnectionEvents {
  BackgroundBleConnectionEvent: { isConnected: boolean; uuid: string };
}
