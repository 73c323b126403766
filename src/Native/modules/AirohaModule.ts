import type { EqParameter } from './EqParameter';

export interface AirohaModule {
  initialize(): Promise<void>;
  /** Calls `done` exactly once, and never before `connect` has returned. */
  connect(connectionId: string, done: (connected: boolean) => void): void;
  disconnect(): void;
  dispose(): void;
  /** Takes the connection id on iOS, nothing on Android. */
  isConnected(connectionId?: string): Promise<boolean>;
  /** 1 SPP, 2 BLE; holds for the next connect. */
  setConnectionMode(mode: number): Promise<void>;
  /** A command of the maker's. Gives no result: the reply arrives as an event with the same ids. */
  sendCommand(featureId: number, commandId: number, payload: number[]): void;
  /** A RACE command of the chip's own, answered in the same way. */
  sendAirohaCommand(raceId: number, payload: number[]): void;
  /** iOS only. */
  getPrimaryRssi(): Promise<number>;
}

export interface AirohaModuleEvents {
  /** type: 91 reply, 93 notification, 94 error. */
  onReceivedAirohaNkCommand: {
    featureId: number;
    commandId: number;
    payload?: number[];
    type: number;
  };
  onReceivedAirohaCommand: { raceId: number; payload?: number[]; type: number };
  onAirohaDeviceDisconnected: undefined;
}

export interface AirohaEqModule {
  initialize(): Promise<boolean>;
  getEqBank(): Promise<number>;
  setEqBank(bank: number): Promise<void>;
  getEqParams(bank: number): Promise<EqParameter>;
  /** The last argument is always false. */
  setEqParam(bank: number, parameters: EqParameter, flag: boolean): Promise<void>;
  saveEqParam(bank: number): Promise<void>;
  dispose(): void;
}
