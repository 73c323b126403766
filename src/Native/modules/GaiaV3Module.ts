/** The module frames the commands, all under one vendor id, and knows the features by their numbers alone. */
export interface GaiaV3Module {
  initialize(): Promise<void>;
  /** Calls `done` exactly once, and never before `connect` has returned. */
  connect(connectionId: string, done: (connected: boolean) => void): void;
  disconnect(): void;
  dispose(): void;
  /** Takes the connection id on iOS, nothing on Android. */
  isConnected(connectionId?: string): Promise<boolean>;
  /** Gives no result: the reply arrives as an event with the same ids. */
  sendCommand(featureId: number, commandId: number, payload: number[]): void;
}

export interface GaiaV3ModuleEvents {
  /** type: 1 notification, 2 reply, 3 error, whose payload begins with the status. */
  onReceivedGaiaV3Command: {
    featureId: number;
    commandId: number;
    payload?: number[];
    type?: number;
  };
  onGaiaV3DeviceDisconnected: undefined;
}
