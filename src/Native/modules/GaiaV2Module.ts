import type { GaiaV2Upgrade, GaiaV2UpgradeEvents } from './DfuModules';

/**
 * The module frames the commands. It sends all of them under one vendor id, the chip vendor's own, also 0x0800,
 * which carries the maker's.
 */
export interface GaiaV2Module extends GaiaV2Upgrade {
  /**
   * Android: once, without callback, and `connect` may follow at once. iOS: before every connect, which waits
   * for the callback.
   */
  initalize(done?: () => void): void;
  /** Calls `done` exactly once, and never before `connect` has returned. */
  connect(connectionId: string, done: (connected: boolean) => void): void;
  disconnect(): void;
  isConnected(connectionId: string): Promise<boolean>;
  /** Gives no result: the reply arrives as an event with the same command id. */
  sendCommand(commandId: number, payload: number[]): void;
}

export interface GaiaV2ModuleEvents extends GaiaV2UpgradeEvents {
  /**
   * A reply, or what the device tells by itself. The id is that of the request, without the bit that marks a
   * reply, and the payload all that follows it: first the status, 0 for success.
   */
  receiveCommand: { commandId: number; payload: number[] };
  /** The link is lost. */
  deviceDisconnected: undefined;
  /** iOS only. */
  deviceNameChanged: { device_name: string };
}
