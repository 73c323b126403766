/**
 * In which order a device's settings are read, protocol by protocol. The positions are binding: a
 * capability may hang on the firmware version, and a query on the secondary bud, read further up.
 */
import type { NkDevice } from '../../../Models/NkDevice';
import { ProtocolType } from '../../../Models/ProductIds';
import type { FeatureQuery } from './featureUnits';
import { ProductSettingsUtils } from './ProductSettings';

/** Steps that are more than the query of one feature. */
export type SpecialStep =
  | 'waitForIosPairing'
  | 'rejectSecondApp'
  | 'ProductSettingsFunc.query'
  | 'paired sources'
  | 'own link among the sources'
  | 'repair Fast Pair identity';

export interface Branch {
  when: (device: NkDevice) => boolean;
  steps: readonly SyncStep[];
  otherwise: readonly SyncStep[];
}

export type SyncStep = FeatureQuery | SpecialStep | Branch;

export interface SyncOrder {
  name: string;
  steps: readonly SyncStep[];
  /** Started last; nobody waits for them, and their failure is not the order's. */
  inBackground: readonly FeatureQuery[];
}

const gaiaV2: SyncOrder = {
  name: 'syncDeviceSettingsGaiaV2',
  steps: [
    'waitForIosPairing',
    'rejectSecondApp',
    'BudsInfoFunc.querySecondaryState',
    'BatteryInfoFunc.query',
    'FirmwareVersionFunc.queryPrimary',
    'CodecModeFunc.query',
    'VpTypeFunc.query',
    'VpLangeageFunc.query',
    'StreamingCodecFunc.query',
    'AmbienceControlFunc.query',
    'FirmwareVersionFunc.querySecondary',
    'AutoPowerOffOnDisconnectFunc.query',
    'KeyAssignPatternFunc.query',
    'TwsPlusFunc.query',
    'VolumeStepFunc.query',
    'VolumeLevelFunc.query',
    'VolumeBalanceFunc.query',
    'DeviceNameFunc.query',
    'DeviceNameFunc.queryFromGatt',
    'EarDetectionFunc.queryMode',
    'EarDetectionFunc.queryAutoPlayPause',
    'EarDetectionFunc.queryPowerOff',
    'GfpsModelIdFunc.query',
    'paired sources',
    'CallStateFunc.query',
    'CallNoiseCancellingFunc.query',
    'EqFunc.query',
  ],
  inBackground: ['MediaInformationFunc.queryInformation', 'BuildNumberFunc.query'],
};

const gaiaV3: SyncOrder = {
  name: 'syncDeviceSettingsGaiaV3',
  steps: [
    'waitForIosPairing',
    'rejectSecondApp',
    'BudsInfoFunc.queryPrimaryBud',
    'BudsInfoFunc.querySecondaryState',
    'FirmwareVersionFunc.queryPrimary',
    'BatteryInfoFunc.query',
    'CodecModeFunc.query',
    'VpTypeFunc.query',
    'StreamingCodecFunc.query',
    'AmbienceControlFunc.query',
    'AmbienceModeCycleFunc.query',
    'FirmwareVersionFunc.querySecondary',
    'KeyAssignPatternFunc.query',
    'KeyAssignSettingsFunc.query',
    'VolumeStepFunc.query',
    'VolumeLevelFunc.query',
    'VolumeBalanceFunc.query',
    'DeviceNameFunc.query',
    'EarDetectionFunc.queryMode',
    'EarDetectionFunc.queryAutoPlayPause',
    'EarDetectionFunc.queryPowerOff',
    'VoiceAssistantFunc.query',
    'VoiceAssistantKeySettingFunc.query',
    'LowLatencyModeFunc.query',
    'GfpsModelIdFunc.query',
    'paired sources',
    'FunctionKeyFunc.query',
    'NcPersonalizeFunc.query',
    'QuickHearThroughFunc.queryMode',
    'QuickHearThroughFunc.queryStreamingMode',
    'TouchSensitivityFunc.query',
    'CallStateFunc.query',
    'SidetoneFunc.query',
    'MultiClickIntervalFunc.query',
    'EqFunc.query',
  ],
  inBackground: ['MediaInformationFunc.queryInformation', 'BuildNumberFunc.query'],
};

/** One record of the device stands in for most single queries. */
const rtkWithProductSettings: readonly SyncStep[] = [
  'ProductSettingsFunc.query',
  'AmbienceControlFunc.query',
  'AmbienceModeCycleFunc.query',
  'KeyAssignSettingsFunc.query',
  'DeviceNameFunc.query',
  'paired sources',
  'own link among the sources',
  'CallMicSettingFunc.query',
  'EqFunc.query',
  'BudsTimerFunc.queryParameters',
  'NoiseCancellingGainFunc.query',
];

const rtkSetting: readonly SyncStep[] = [
  'BudsInfoFunc.queryPrimaryBud',
  'FirmwareVersionFunc.querySecondary',
  'BatteryInfoFunc.query',
  'rejectSecondApp',
  'CodecModeFunc.query',
  'VpIdFunc.query',
  'VpTypeFunc.query',
  'StreamingCodecFunc.query',
  'AmbienceControlFunc.query',
  'AmbienceModeCycleFunc.query',
  'BudsInfoFunc.querySecondaryState',
  'KeyAssignSettingsFunc.query',
  'VolumeStepFunc.query',
  'VolumeLevelFunc.query',
  'VolumeBalanceFunc.query',
  'DeviceNameFunc.query',
  'VoiceAssistantFunc.query',
  'LowLatencyModeFunc.query',
  'GfpsModelIdFunc.query',
  'AutoPowerOffOnIdleFunc.query',
  'MultipointFunc.queryIsEnabled',
  'paired sources',
  'own link among the sources',
  'TouchSensitivityFunc.query',
  'CallStateFunc.query',
  'SidetoneFunc.query',
  'CallMicSettingFunc.query',
  'OperationLockFunc.query',
  'MultiTouchIntervalFunc.query',
  'EqFunc.query',
  'BudsTimerFunc.queryParameters',
  'TalkThroughFunc.queryStreamingLevel',
  'TalkThroughFunc.queryEqIndex',
  'NoiseCancellingGainFunc.query',
];

const rtk: SyncOrder = {
  name: 'syncDeviceSettingsRtk',
  steps: [
    'waitForIosPairing',
    'FirmwareVersionFunc.queryPrimary',
    {
      when: ProductSettingsUtils.supportsCommand,
      steps: rtkWithProductSettings,
      otherwise: rtkSetting,
    },
    'repair Fast Pair identity',
  ],
  inBackground: ['MediaInformationFunc.queryInformation', 'BuildNumberFunc.query'],
};

const airoha: SyncOrder = {
  name: 'syncDeviceSettingsAiroha',
  steps: [
    'waitForIosPairing',
    'rejectSecondApp',
    'FirmwareVersionFunc.queryPrimary',
    'BudsInfoFunc.queryPrimaryBud',
    'BudsInfoFunc.querySecondaryState',
    'BuildNumberFunc.query',
    'FirmwareVersionFunc.querySecondary',
    'AmbienceControlFunc.query',
    'AmbienceModeCycleFunc.query',
    'AutoPowerOffOnIdleFunc.query',
    'BatteryInfoFunc.query',
    'BudsAttachSettingFunc.query',
    'BudsTimerFunc.queryParameters',
    'CodecModeFunc.query',
    'ColorIdFunc.query',
    'CallStateFunc.query',
    'CallNoiseCancellingFunc.query',
    'DeviceNameFunc.query',
    'GfpsModelIdFunc.query',
    'LowLatencyModeFunc.query',
    'KeyAssignSettingsFunc.query',
    'paired sources',
    'own link among the sources',
    'LeAudioFunc.queryLeaMode',
    'LeAudioMultipointFunc.queryLeaBondedDeviceList',
    'LeAudioBroadcastFunc.queryLeaBroadcastState',
    'MultiClickIntervalFunc.query',
    'SidetoneFunc.query',
    'StreamingCodecFunc.query',
    'TalkThroughFunc.queryStreamingLevel',
    'TalkThroughFunc.queryEqIndex',
    'VolumeBalanceFunc.query',
    'VolumeLevelFunc.query',
    'VolumeStepFunc.query',
    'VpLangeageFunc.query',
    'EqFunc.query',
    'BgmModeFunc.query',
  ],
  inBackground: ['MediaInformationFunc.queryInformation'],
};

export const syncOrders: Readonly<Record<ProtocolType, SyncOrder>> = {
  [ProtocolType.GAIA_V2]: gaiaV2,
  [ProtocolType.GAIA_V3]: gaiaV3,
  [ProtocolType.RTK]: rtk,
  [ProtocolType.AIROHA]: airoha,
};
