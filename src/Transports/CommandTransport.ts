import type { AmbienceModeCycle, ConnectionMode } from '../Models/DeviceSettingTypes';
import type { EqParameter } from '../Models/EqParameter';
import type { BudId, KeyFunction, KeyTypeId } from '../Models/KeyTypes';
import type { DeviceModelType } from '../Models/ProductIds';

/**
 * What the app can ask of a connected device, whatever its chip speaks.
 *
 * A protocol offers only some operations: the others are absent, and callers test for one before they
 * call it. Numbers that come from a device are not checked against the app's enumerations, unless a
 * result type names one. Switches go out as 1 or 0; any other number than 0 reads as on.
 */
export interface CommandTransport
  extends TransportLifecycle,
    Partial<TransportOptions>,
    OperationTable {}

/**
 * What a protocol offers. Its tables end with `satisfies` this, or `FeatureTable`: so a misspelt row does
 * not compile, and an editor finds the way from an operation's use to its rows, and back.
 */
export type OperationTable = Partial<DeviceOperations & NotificationSlots>;

/** Name of an operation that a transport may lack. */
export type OperationName = keyof DeviceOperations;
export type SlotName = keyof NotificationSlots;

/**
 * These names, as features write them: `operations.setVpType` is the text 'setVpType', but an editor leads
 * from the member to the protocols' rows and back, which it cannot do from a text.
 */
export const operations = new Proxy({} as { readonly [Name in keyof OperationTable]-?: Name }, {
  get: (_, name) => name,
});

export interface TransportLifecycle {
  /**
   * Calls `done` once, with true when the device can take commands. Never fails. `isKnown` tells that the
   * device was linked before: its user cannot have refused to pair it.
   */
  connect(
    connectionId: string,
    done: (connected: boolean) => void,
    modelType: DeviceModelType,
    isKnown?: boolean,
  ): void;
  isConnected(connectionId: string): Promise<boolean>;
  /** Like `dispose`, leaves a transport that can connect again. */
  disconnect(): void;
  dispose(): void;
  /** An iPhone asks its user to pair at the first command; this waits until a command gets through. */
  waitForIosPairing(timeoutMs: number): Promise<void>;
}

export interface TransportOptions {
  setModelType(modelType: DeviceModelType): void;
  /** Holds for the next connect. */
  setConnectionMode(mode: ConnectionMode): Promise<void>;
  /** Opens the link for the firmware transfer. */
  connectDfu(): Promise<void>;
  /** What `getEqParams` gives after `setEqParams` with these, where that is less exact. */
  eqAsTold(parameters: EqParameter): EqParameter;
}

export interface DeviceOperations
  extends IdentityOperations,
    SoundOperations,
    EqualizerOperations,
    AmbienceOperations,
    VoiceOperations,
    KeyOperations,
    PowerOperations,
    SourceOperations,
    BudsTimerOperations,
    MediaOperations,
    SystemOperations {}

interface IdentityOperations {
  /** 16-bit version of the primary bud. */
  getApplicationVersion(timeoutMs?: number): Promise<number>;
  getSecondaryFirmwareVersion(): Promise<number>;
  /** [primary, secondary]; a secondary 255 means none. */
  getBuildNumber(): Promise<[number, number]>;
  getDeviceName(): Promise<string>;
  setDeviceName(name: string): Promise<void>;
  getProductId(): Promise<number>;
  getBdAddress(): Promise<string>;
  /** The address under which the device knows this phone. */
  getAppBdAddress(): Promise<string>;
  /** Not 0: the left bud is the primary one. */
  getLrInfo(): Promise<number>;
  getSecondaryState(): Promise<number>;
  /** Six upper-case hexadecimal digits. */
  getGfpsModelId(): Promise<string>;
  setGfpsModelId(modelId: number[]): Promise<void>;
  getGfpsPublicKey(): Promise<number[]>;
  setGfpsPublicKey(key: number[]): Promise<void>;
  getGfpsPrivateKey(): Promise<number[]>;
  setGfpsPrivateKey(key: number[]): Promise<void>;
  getColorId(): Promise<number>;
  getVpId(): Promise<number>;
  getTwsPlusMode(): Promise<number>;
  getNumberOfAppConnections(): Promise<number>;
  getBrEdrConnectionState(): Promise<number>;
  getProductSettings(): Promise<number[]>;
  getBatteryInfo(timeoutMs?: number): Promise<BatteryInfo>;
  /** Millivolts. */
  getCurrentBatteryLevel(): Promise<number>;
}

interface SoundOperations {
  getCodecMode(): Promise<number>;
  setCodecMode(mode: number): Promise<void>;
  /** The second generation names the codec by a set of flags. */
  getCodecModeV2(): Promise<number>;
  setCodecModeV2(flags: number): Promise<void>;
  getStreamingCodec(): Promise<number>;
  getLowLatencyMode(): Promise<number | [mode: number, second: number]>;
  setLowLatencyMode(mode: number, second?: number): Promise<void>;
  getHfpCodec(): Promise<number>;
  getVolumeStep(): Promise<number>;
  setVolumeStep(step: number): Promise<void>;
  getVolumeLevel(): Promise<number>;
  setVolumeLevel(level: number): Promise<void>;
  /** -100 to 100. */
  getVolumeBalance(): Promise<number>;
  setVolumeBalance(balance: number): Promise<void>;
  getBgmMode(): Promise<number>;
  setBgmMode(mode: number): Promise<void>;
}

interface EqualizerOperations {
  getEqState(): Promise<number>;
  setEqState(state: number): Promise<void>;
  getEqBank(): Promise<number>;
  setEqBank(bank: number): Promise<void>;
  /** `bandNum` 0 stands for the flat original setting. */
  getEqParams(bank: number): Promise<EqParameter>;
  setEqParams(bank: number, parameters: EqParameter): Promise<void>;
  /** `band` counts from 0. */
  setEqGain(bank: number, band: number, gain: number, freq: number, q?: number): Promise<void>;
  saveEqParameter(bank: number): Promise<void>;
  getEqNickName(bank: number): Promise<string>;
  setEqNickName(bank: number, name: string): Promise<void>;
  getEqAppParameterId(): Promise<number>;
  setEqAppParameterId(id: number): Promise<void>;
}

interface AmbienceOperations {
  getAmbienceMode(): Promise<AmbienceModeInfo>;
  setAmbiecneMode(mode: number, level: number): Promise<void>;
  /** The second generation has the hear-through level in operations of its own. */
  getAmbienceModeV2(): Promise<number>;
  setAmbiecneModeV2(mode: number): Promise<void>;
  /** Counts from 1. */
  getHearThroughLevel(): Promise<number>;
  setHearThroughLevel(level: number): Promise<void>;
  getAmbienceModeCycle(): Promise<AmbienceModeCycle>;
  setAmbienceModeCycle(cycle: number): Promise<void>;
  getNoiseCancellingGain(): Promise<NoiseCancellingGain>;
  setNoiseCancellingGain(gain: NoiseCancellingGain): Promise<void>;
  /** Both start at once; their results arrive through the slots. */
  startNcOptimization(): Promise<void>;
  startNcPersonalization(): Promise<void>;
  getNcPersonalizationState(): Promise<number>;
  resetNcPersonalization(): Promise<void>;
  cancelNcPersonalization(): Promise<void>;
  getTalkThroughState(): Promise<number>;
  setTalkThroughState(state: number): Promise<void>;
  getTtStreamingLevel(): Promise<number>;
  setTtStreamingLevel(level: number): Promise<void>;
  getTtEqIndex(): Promise<number>;
  /** Some devices give back the index. */
  setTtEqIndex(index: number): Promise<unknown>;
  getQhtMode(): Promise<number>;
  setQhtMode(mode: number): Promise<void>;
  /** 0: the music plays on, 1: it is muted. */
  getQhtStreamingMode(): Promise<number>;
  setQhtStreamingMode(mode: number): Promise<void>;
}

interface VoiceOperations {
  getVpType(): Promise<number>;
  setVpType(type: number): Promise<void>;
  getVpLanguage(): Promise<number>;
  setVpLanguage(language: number): Promise<void>;
  getVoiceAssistant(): Promise<number>;
  setVoiceAssistant(option: number): Promise<void>;
  /** The value is 0 for none, 1 for GAA, 2 for AMA. */
  getAssistantKeySetting(): Promise<[bud: BudId, key: KeyTypeId, value: number]>;
  setAssistantKeySetting(bud: number, key: number, value: number): Promise<void>;
  getCallState(): Promise<number>;
  getCallPreset(): Promise<number>;
  setCallPreset(preset: number): Promise<void>;
  getSidetoneSetting(): Promise<[state: number, gain: number]>;
  setSidetoneSetting(state: number, gain: number): Promise<void>;
  getCallNoiseCancelling(): Promise<number>;
  setCallNoiseCancelling(state: number): Promise<void>;
}

interface KeyOperations {
  getKeyAssignMode(): Promise<number>;
  setKeyAssignMode(mode: number): Promise<void>;
  getKeyAssignSettings(bud: number, keyType: number): Promise<KeyFunction[]>;
  setKeyAssignSettings(bud: number, keyType: number, functions: KeyFunction[]): Promise<void>;
  getFunctionKeySetting(
    key: number,
    operation: number,
  ): Promise<[key: number, operation: number, fn: number]>;
  setFunctionKeySetting(key: number, operation: number, fn: number): Promise<void>;
  /** The sensitivity counts from 1. */
  getTouchSensitivity(): Promise<[enabled: number, sensitivity: number | undefined]>;
  setTouchSensitivity(enabled: number, sensitivity: number): Promise<void>;
  getOperationLock(): Promise<number>;
  setOperationLock(lock: number): Promise<void>;
  getMultiTouchInterval(): Promise<number>;
  /** Milliseconds, like the two intervals below. */
  setMultiTouchInterval(intervalMs: number): Promise<void>;
  getMultiClickInterval(): Promise<number>;
  setMultiClickInterval(intervalMs: number): Promise<void>;
  startTouchTestMode(): Promise<void>;
  cancelTouchTestMode(): Promise<void>;
  getTouchSensorRegisterValue(register: number): Promise<number>;
  setTouchSensorRegisterValue(register: number, value: number): Promise<void>;
  startToMeasureTouchSensorValue(): void;
  stopToMeasureTouchSensorValue(): void;
}

interface PowerOperations {
  getAutoPowerOffTimer(): Promise<number>;
  /** Some devices give back the state. */
  setAutoPowerOffTimer(state: number): Promise<unknown>;
  getAutoPowerOffOnIdle(): Promise<[enabled: number, minutes: number]>;
  setAutoPowerOffOnIdle(enabled: number, minutes: number): Promise<void>;
  getEarDetectionMode(): Promise<number>;
  setEarDetectionMode(mode: number): Promise<void>;
  getAutoPlayPauseMode(): Promise<number>;
  setAutoPlayPauseMode(mode: number): Promise<void>;
  getEarDetectionPowerOffTimer(): Promise<number>;
  setEarDetectionPowerOffTimer(state: number): Promise<void>;
  getBudsAttachSetting(): Promise<number>;
  setBudsAttachSetting(value: number): Promise<void>;
}

/** The phones and other sources that the device is paired with; each is named by its address. */
interface SourceOperations {
  getMultipointState(): Promise<number>;
  setMultipointState(state: number): Promise<void>;
  getPairedDeviceList(): Promise<string[]>;
  getPairedDeviceInfo(address: string): Promise<PairedDeviceInfo>;
  connectToPairedDevice(address: string): Promise<void>;
  disconnectPairedDevice(address: string): Promise<void>;
  changeProfileOfConnectedDevice(address: string, profile: number, connect: number): Promise<void>;
  removePairedDevice(address: string): Promise<void>;
  enterPairingModeForMultipoint(): Promise<void>;
  cancelPairingModeForMultipoint(): Promise<void>;
  clearPairingDeviceList(): void;
  getLeaMode(): Promise<number>;
  setLeaMode(mode: number): Promise<void>;
  getLeaBondedDeviceList(): Promise<string[]>;
  getLeaBondedDeviceInfo(address: string): Promise<LeaBondedDeviceInfo>;
  connectToLeaBondedDevice(address: string): Promise<void>;
  disconnectLeaBondedDevice(address: string): Promise<void>;
  removeLeaBondedDevice(address: string): Promise<void>;
  getLeaBroadcastState(): Promise<number>;
}

interface BudsTimerOperations {
  getBudsTimerParameters(slot: number): Promise<BudsTimerSlot>;
  setBudsTimerParameters(slot: number, timer: BudsTimerParam): Promise<void>;
  setBudsTimerState(slot: number, state: number): Promise<void>;
  /** false with sound 0 stops it. */
  playBudsTimerSound(play: boolean, sound: number): Promise<void>;
}

interface MediaOperations {
  avRemoteControlPlay(): Promise<void>;
  avRemoteControlPause(): Promise<void>;
  avRemoteControlForward(): Promise<void>;
  avRemoteControlBackward(): Promise<void>;
  getPlayingMediaState(): Promise<number>;
  getPlayingMediaTitle(): Promise<string>;
  getPlayingMediaAlbum(): Promise<string>;
  getPlayingMediaArtist(): Promise<string>;
}

interface SystemOperations {
  deviceReset(): Promise<void>;
  factoryReset(): Promise<void>;
  enterBluetoothPairingMode(): Promise<void>;
  getBootMode(): Promise<number>;
  setBootMode(mode: number): Promise<void>;
  retrievePsKey(key: number): Promise<number[]>;
  setDataEndPointMode(mode: number): Promise<void>;
  doRoleSwitch(): Promise<void>;
  /** dBm, negative. */
  getSecondaryRssi(): Promise<number>;
  /** dBm; 0 on Android, where the phone measures it. */
  getPrimaryRssiIos(): Promise<number>;
  /** Hexadecimal digit pairs; a reply arrives through `setOnReceivedPayload`. */
  sendNkCommand(hex: string): void;
}

/** Each slot holds one callback; registering another replaces it. */
export interface NotificationSlots {
  setOnBatteryInfoChanged(callback: (battery: BatteryInfo) => void): void;
  setOnSecondaryStateChanged(callback: (state: number) => void): void;
  /** Some devices tell the new primary side (not 0: left), the others must be asked. */
  setOnHandOver(callback: (primary?: number) => void): void;
  setOnVolumeLevelChanged(callback: (level: number) => void): void;
  setOnPlayingMediaChanged(callback: (trackChange?: number, playStatus?: number) => void): void;
  setOnPairedDeviceStateChanged(
    callback: (address: string, state: number, profile: number) => void,
  ): void;
  setOnActiveDeviceChanged(callback: (address: string) => void): void;
  setOnPairedDeviceRemoved(callback: (address: string) => void): void;
  setOnStreamingCodecChanged(callback: (codec: number) => void): void;
  setOnLowLatencyModeChanged(callback: (mode: number, second: number) => void): void;
  setOnAmbienceModeChanged(callback: (mode: number) => void): void;
  setOnQuickHearThroughStateChanged(callback: (state: number) => void): void;
  setOnEarDetectionModeChanged(callback: (mode: number) => void): void;
  setOnCallStateChanged(callback: (state: number) => void): void;
  setOnTalkThroughStateChanged(callback: (state: number) => void): void;
  setOnEqStateChanged(callback: (state: number) => void): void;
  setOnBudsTimerStateChanged(callback: (slot: number, state: number) => void): void;
  setOnNcOptimizationCompleted(callback: (result?: number) => void): void;
  setOnNcPersonalizationCompleted(
    callback: (result: number, leftLeak: number, rightLeak: number) => void,
  ): void;
  setOnLeaBondedDeviceStateChanged(callback: (address: string, state?: number) => void): void;
  setOnLeaBondedDeviceRemoved(callback: (address: string) => void): void;
  setOnLeaBroadcastStateChanged(callback: (state?: number) => void): void;
  setOnTouchMeasurementValue(callback: (value: number) => void): void;
  setOnTouchTestEvent(callback: (bud: number, operation: number) => void): void;
  setOnReceivedPayload(callback: (payload: number[]) => void): void;
}

/** Percentages; above 100 means unknown. The primary bud comes first, `slave` is the other one. */
export interface BatteryInfo {
  level: number;
  lowBattState: number;
  /** Some devices in one piece leave the other bud out. */
  slaveLevel?: number;
  slaveLowBattState?: number;
  caseLevel?: number;
}

export interface AmbienceModeInfo {
  mode: number;
  /** Level of the current mode. */
  currentLevel?: number;
  /** A `NoiseCancelPreset`; 128 to 143 all mean the optimized one. */
  ncLevel: number;
  htLevel: number;
}

export interface NoiseCancellingGain {
  rch: number;
  lch: number;
}

export interface LeaBondedDeviceInfo {
  bdAddress: string;
  name: string;
  connectionState: number;
  /** Not 0: the device listens to this source. */
  activeState: number;
}

/** `connectionState` and `supportedProfile` are of `BtProfile`. */
export interface PairedDeviceInfo extends LeaBondedDeviceInfo {
  supportedProfile: number;
}

export interface BudsTimerParam {
  /** Twelve decimal digits, all 0 for an empty slot. */
  timerId: string;
  labelName: string;
  sound: number;
  /** Seconds. */
  time: number;
}

export interface BudsTimerSlot {
  param: BudsTimerParam;
  state: {
    /** Of `BudsTimerStateType`. */
    state: number;
    /** Seconds. */
    remainingTime: number;
  };
}
