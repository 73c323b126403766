/**
 * What a synchronisation asks of the device features. `deviceFeatures.ts` joins them; a feature that is
 * not there yet is left out, and the test of the orders lists it.
 */
type Queries<Names extends string> = Record<Names, () => Promise<unknown>>;
type Unit<Names extends string = never> = { init(): unknown } & Queries<Names>;

export interface FeatureUnits {
  FirmwareVersionFunc: Unit<'queryPrimary' | 'querySecondary'>;
  BudsInfoFunc: Unit<'queryPrimaryBud' | 'querySecondaryState'>;
  BatteryInfoFunc: Unit<'query'>;
  StreamingCodecFunc: Unit<'query'>;
  CodecModeFunc: Unit<'query'>;
  LowLatencyModeFunc: Unit<'query'>;
  VolumeBalanceFunc: Unit<'query'>;
  SidetoneFunc: Unit<'query'>;
  EarDetectionFunc: Unit<'queryMode' | 'queryAutoPlayPause' | 'queryPowerOff'>;
  TouchSensitivityFunc: Unit<'query'>;
  OperationLockFunc: Unit<'query'>;
  AutoPowerOffOnDisconnectFunc: Unit<'query'>;
  AutoPowerOffOnIdleFunc: Unit<'query'>;
  MediaInformationFunc: Unit<'queryInformation'>;
  VoiceAssistantFunc: Unit<'query'>;
  CallNoiseCancellingFunc: Unit<'query'>;
  VpIdFunc: Unit<'query'>;
  VpTypeFunc: Unit<'query'>;
  VpLangeageFunc: Unit<'query'>;
  MultiClickIntervalFunc: Unit<'query'>;
  MultiTouchIntervalFunc: Unit<'query'>;
  KeyAssignPatternFunc: Unit<'query'>;
  FunctionKeyFunc: Unit<'query'>;
  MediaControlFunc: Unit;
  CallStateFunc: Unit<'query'> & { getRefCallIsActive(): boolean };
  QuickHearThroughFunc: Unit<'queryMode' | 'queryStreamingMode'>;
  TalkThroughFunc: Unit<'queryStreamingLevel' | 'queryEqIndex'>;
  VolumeLevelFunc: Unit<'query'>;
  DeviceNameFunc: Unit<'query' | 'queryFromGatt'>;
  HfpCodecFunc: Unit;
  VolumeStepFunc: Unit<'query'>;
  AmbienceModeCycleFunc: Unit<'query'>;
  NcPersonalizeFunc: Unit<'query'>;
  GfpsModelIdFunc: Unit<'query'>;
  AmbienceControlFunc: Unit<'query'>;
  NcOptimizationFunc: Unit;
  BudsTimerFunc: Unit<'queryParameters'>;
  MultipointFunc: Unit<'queryIsEnabled' | 'queryPairedDeviceList' | 'queryAppBdAddress'> & {
    /** False only on an iPhone whose audio link the device does not list. */
    isBrEdrConnected(): Promise<boolean>;
    getRefPairedDeviceList(): readonly { isConnected: boolean }[];
    /** The phone's own address, as the device knows it. */
    getRefAppBdAddress(): string;
    /** Called when the source with this address loses its audio link. */
    setOnA2dpDisconnected(address: string, callback: () => void): () => void;
  };
  KeyAssignSettingsFunc: Unit<'query'>;
  VoiceAssistantKeySettingFunc: Unit<'query'>;
  EqFunc: Unit<'query'>;
  CallMicSettingFunc: Unit<'query'>;
  TwsPlusFunc: Unit<'query'>;
  BuildNumberFunc: Unit<'query'>;
  NoiseCancellingGainFunc: Unit<'query'>;
  LanguageSettingFunc: Unit;
  BudsAttachSettingFunc: Unit<'query'>;
  MisplaceAlertFunc: Unit & { isEnabled(): boolean };
  LeAudioFunc: Unit<'queryLeaMode'>;
  LeAudioMultipointFunc: Unit<'queryLeaBondedDeviceList'>;
  LeAudioBroadcastFunc: Unit<'queryLeaBroadcastState'>;
  BgmModeFunc: Unit<'query'>;
  /** Only asked; what it reads is stored with the device's colour. */
  ColorIdFunc: Queries<'query'>;
}

export type UnitName = keyof FeatureUnits;

type QueryOf<Name extends UnitName> = Extract<keyof FeatureUnits[Name], `query${string}`>;
/** Such as "BatteryInfoFunc.query". */
export type FeatureQuery = { [Name in UnitName]: `${Name}.${QueryOf<Name>}` }[UnitName];

/** In which they are reset: later ones read what earlier ones hold. */
export const initOrder: readonly Exclude<UnitName, 'ColorIdFunc'>[] = [
  'FirmwareVersionFunc',
  'BudsInfoFunc',
  'BatteryInfoFunc',
  'StreamingCodecFunc',
  'CodecModeFunc',
  'LowLatencyModeFunc',
  'VolumeBalanceFunc',
  'SidetoneFunc',
  'EarDetectionFunc',
  'TouchSensitivityFunc',
  'OperationLockFunc',
  'AutoPowerOffOnDisconnectFunc',
  'AutoPowerOffOnIdleFunc',
  'MediaInformationFunc',
  'VoiceAssistantFunc',
  'CallNoiseCancellingFunc',
  'VpIdFunc',
  'VpTypeFunc',
  'VpLangeageFunc',
  'MultiClickIntervalFunc',
  'MultiTouchIntervalFunc',
  'KeyAssignPatternFunc',
  'FunctionKeyFunc',
  'MediaControlFunc',
  'CallStateFunc',
  'QuickHearThroughFunc',
  'TalkThroughFunc',
  'VolumeLevelFunc',
  'DeviceNameFunc',
  'HfpCodecFunc',
  'VolumeStepFunc',
  'AmbienceModeCycleFunc',
  'NcPersonalizeFunc',
  'GfpsModelIdFunc',
  'AmbienceControlFunc',
  'NcOptimizationFunc',
  'BudsTimerFunc',
  'MultipointFunc',
  'KeyAssignSettingsFunc',
  'VoiceAssistantKeySettingFunc',
  'EqFunc',
  'CallMicSettingFunc',
  'TwsPlusFunc',
  'BuildNumberFunc',
  'NoiseCancellingGainFunc',
  'LanguageSettingFunc',
  'BudsAttachSettingFunc',
  'MisplaceAlertFunc',
  'LeAudioFunc',
  'LeAudioMultipointFunc',
  'LeAudioBroadcastFunc',
  'BgmModeFunc',
];
