import type { GaiaV2Upgrade, GaiaV2UpgradeEvents } from './DfuModules';

export interface GaiaV2Module extends GaiaV2Upgrade {
  /** Android: once, without callback. iOS: before every connect, which waits for the callback. */
  initalize(done?: () => void): void;
  /** Calls `done` exactly once, and never before `connect` has returned. */
  connect(connectionId: string, done: (connected: boolean) => void): void;
  disconnect(): void;
  isConnected(connectionId: string): Promise<boolean>;
  /** Gives no result: the reply arrives as an event with the same command id. */
  sendCommand(commandId: number, payload: number[]): void;
}

export interface GaiaV2ModuleEvents extends GaiaV2UpgradeEvents {
  receiveCommand: { commandId: number; payload: number[] };
  deviceDisconnected: undefined;
  /** iOS only. */
  deviceNameChanged: { device_name: string };
}
