import type { RtkOta } from './DfuModules';
import type { EqParameter } from './EqParameter';

/**
 * One native method per device operation; calls without a Promise are fire and forget. Numbers are passed on as
 * the device has them, unless a comment says otherwise. A refusal of the device rejects.
 */
export interface RtkModule {
  init(done: () => void): void;
  /** Calls `done` exactly once, and never before `connect` has returned. */
  connect(connectionId: string, done: (connected: boolean) => void): void;
  disconnect(): void;
  dispose(): void;
  isConnected(connectionId: string): Promise<boolean>;

  getNumberOfAppConnections(): Promise<number>;
  /** Four numbers, of which the low four bits count. */
  getFwVersionV1(): Promise<number[]>;
  getFwVersionV2(): Promise<number[]>;
  getProductId(): Promise<number>;
  getProductSettings(): Promise<number[]>;
  getVpId(): Promise<number>;
  getDeviceName(): Promise<string>;
  setBrEdrName(name: string): Promise<void>;
  setLeName(name: string): Promise<void>;
  getAppBdAddress(): Promise<string>;
  getGfpsModelId(): Promise<string>;
  setGfpsModelId(modelId: number[]): Promise<void>;
  getGfpsPublicKey(): Promise<number[]>;
  setGfpsPublicKey(key: number[]): Promise<void>;
  getGfpsPrivateKey(): Promise<number[]>;
  setGfpsPrivateKey(key: number[]): Promise<void>;

  getBatteryStatus(): Promise<{ primaryBattery: number; secondaryBattery: number }>;
  getBudBatteryInfo(): Promise<{ primaryBattery: number; secondaryBattery: number }>;
  getSecondaryState(): Promise<{ secondaryState: number }>;
  getLrInfo(): Promise<{ primaryChannel: number }>;
  getBrEdrConnectionState(): Promise<number>;
  /** iOS only, in dBm. */
  getPrimaryRssi(): Promise<number>;
  /** Positive: 60 stands for -60 dBm. */
  getSecondaryRssi(): Promise<number>;

  getAudioPromptControl(): Promise<number>;
  setAudioPromptControl(type: number): Promise<void>;
  getCodecMode(): Promise<number>;
  setCodecMode(mode: number): Promise<void>;
  getStreamingCodec(): Promise<number>;
  getVoiceAssistant(): Promise<number>;
  setVoiceAssistant(option: number): Promise<void>;
  getVolumeStep(): Promise<number>;
  setVolumeStep(step: number): Promise<void>;
  getVolumeLevel(): Promise<number>;
  setVolumeLevel(level: number): Promise<void>;
  getVolumeBalance(): Promise<number>;
  setVolumeBalance(balance: number): Promise<void>;
  getLowLatencyMode(): Promise<number>;
  setLowLatencyMode(mode: number): Promise<void>;
  getSidetoneSetting(): Promise<[state: number, gain: number]>;
  setSidetoneSetting(state: number, gain: number): Promise<void>;
  getScoLinkState(): Promise<number>;
  getDspConfigImage(): Promise<number>;
  setDspConfigImage(image: number): Promise<void>;

  getListeningMode(): Promise<{ listeningMode: number; scenarioIndex: number }>;
  setListeningMode(mode: number, scenarioIndex: number): Promise<void>;
  /** Counts from 0. */
  getAptVolume(): Promise<number>;
  setAptVolume(level: number): Promise<void>;
  getAmbienceModeCycle(): Promise<number>;
  setAmbienceModeCycle(cycle: number): Promise<void>;
  getTalkThroughState(): Promise<number>;
  setTalkThroughState(state: number): Promise<void>;
  getTtStreamingLevel(): Promise<number>;
  setTtStreamingLevel(level: number): Promise<void>;
  getTtEqIndex(): Promise<number>;
  setTtEqIndex(index: number): Promise<void>;

  getOperationLock(): Promise<number>;
  setOperationLock(lock: number): Promise<void>;
  getMultiTouchInterval(): Promise<number>;
  /** In units of 100 ms. */
  setMultiTouchInterval(interval: number): Promise<void>;
  /** The level counts from 0. */
  getTouchSensitivity(): Promise<[enabled: number, level: number]>;
  setTouchSensitivity(enabled: number, level: number): Promise<void>;
  getTouchSensorRegisterValue(register: number): Promise<number>;
  setTouchSensorRegisterValue(register: number, value: number): Promise<void>;
  startTouchTestMode(): Promise<void>;
  cancelTouchTestMode(): Promise<void>;
  startToMeasureTouchSensorValue(): void;
  stopToMeasureTouchSensorValue(): void;
  getKeyAssignSettings(bud: number, keyType: number): Promise<RtkKeyFunction[]>;
  setKeyAssignSettings(bud: number, keyType: number, functions: RtkKeyFunction[]): Promise<void>;
  getAutoPowerOffSetting(): Promise<[enabled: number, minutes: number]>;
  setAutoPowerOffSetting(enabled: number, minutes: number): Promise<void>;

  getMultipointState(): Promise<number>;
  setMultipointState(state: number): Promise<void>;
  /** Address texts. */
  getPairedDeviceList(): Promise<string[]>;
  /** Addresses travel to the module as six bytes. */
  getPairedDeviceInfo(address: number[]): Promise<RtkPairedDeviceInfo>;
  connectToPairedDevice(address: number[]): Promise<void>;
  disconnectToPairedDevice(address: number[]): Promise<void>;
  removePairedDevice(address: number[]): Promise<void>;
  changeProfileOfConnectedDevice(
    address: number[],
    profile: number,
    connect: number,
  ): Promise<void>;
  enterPairingModeForMultipoint(): Promise<void>;
  cancelPairingModeForMultipoint(): Promise<void>;

  getPlayingMediaTitle(): Promise<string>;
  getPlayingMediaAlbum(): Promise<string>;
  getPlayingMediaArtist(): Promise<string>;
  getPlayingMediaState(): Promise<number>;
  avRemoteControl(operationId: number): Promise<void>;

  getEqNickname(bank: number): Promise<string | null>;
  setEqNickname(bank: number, name: string): Promise<void>;
  saveEqParameter(bank: number): Promise<void>;
  getEqAppParameterId(): Promise<number>;
  setEqAppParameterId(id: number): Promise<void>;

  getBudsTimerParameters(
    slot: number,
  ): Promise<RtkBudsTimer & { state: number; remainingTime: number }>;
  setBudsTimerParameters(slot: number, timer: RtkBudsTimer): Promise<void>;
  setBudsTimerState(slot: number, state: number): Promise<void>;
  /** 1 plays, 0 stops. */
  playBudsTimerSound(play: number, sound: number): Promise<void>;

  deviceReset(): Promise<void>;
  factoryReset(): Promise<void>;
  enterBluetoothPairingMode(): Promise<void>;
  clearPairingDeviceList(): void;
  sendNkCommand(bytes: number[]): void;
  /**
   * Android: a call has had no answer for this long. Drops it with all that wait behind it; the app sends
   * those again, but no media key.
   */
  removeCommandQueueIfTimeoutAndroid(timeoutMs: number): void;
  /** iOS: the same, but those that wait go on. */
  clearLockStateIos(): void;
}

export interface RtkKeyFunction {
  operation: number;
  state: number;
  function: number;
}

export interface RtkPairedDeviceInfo {
  bdAddress: string;
  name: string;
  connectionState: number;
  activeState: number;
  supportedProfile: number;
}

export interface RtkBudsTimer {
  appId: number[];
  label: string;
  soundId: number;
  /** Seconds. */
  time: number;
}

export interface RtkModuleEvents {
  rtkDidChangeBatteryInfo: { primaryBattery: number; secondaryBattery: number };
  rtkDidChangeSecondaryState: { state: number };
  rtkDidChangeBudsSide: { primary: number };
  rtkDidChangeVolumeLevel: { level: number };
  rtkDidChangePlayingSong: { trackChange: number; playStatus: number };
  rtkDidChangeStateOfConnection: { address: string; state: number; profile: number };
  rtkDidChangeActiveDevice: { address: string };
  rtkDidRemovePairedDevice: { address: string };
  rtkDidChangeStreamingCodec: { codec: number };
  rtkDidTouchTestEvent: { bud: number; operation: number };
  rtkDidUpdateTouchMeasurementValue: { value: number };
  rtkDidChangeListeningMode: { listeningMode: number; scenarioIndex: number };
  rtkDidChangeTalkThroughState: { state: number };
  rtkDidChangeLowLatencyMode: { state: number };
  rtkDidChangeEqState: { state: number };
  rtkDidChangeScoLinkState: { state: number };
  rtkDidChangeBudsTimerState: { index: number; state: number };
  rtkReceivedPayload: { payload: number[] };
  rtkDeviceDisconnected: undefined;
  rtkScoLinkEstablished: undefined;
}

export interface RtkEqModule {
  init(done: () => void): void;
  dispose(): void;
  getEqState(): Promise<number>;
  setEqState(state: number): Promise<void>;
  getEqBank(): Promise<number>;
  setEqBank(bank: number): Promise<void>;
  /** Q factors come and go scaled by 10^(|gain| / 40). */
  getEqParams(bank: number): Promise<Partial<EqParameter>>;
  setEqParams(bank: number, parameters: EqParameter): Promise<void>;
  setEqParam(bank: number, band: number, gain: number, freq: number, q?: number): Promise<void>;
  removeCommandQueueIfTimeoutAndroid(timeoutMs: number): void;
}

export interface RtkDfuModule extends RtkOta {
  init(done: () => void): void;
  connect(connectionId: string, done: (connected: boolean) => void): void;
  disconnect(): void;
  dispose(): void;
  isConnected(): Promise<boolean>;
  /** One digit in the low half of each of four bytes; negative when unknown. */
  getAppUiVersion(): Promise<number>;
}
