/**
 * In which order a device's settings are read, protocol by protocol. The positions are binding: a
 * capability may hang on the firmware version, and a query on the secondary bud, read further up.
 */
import { EdrBleNotMatchedError } from '../../../Models/errors';
import { ProtocolType } from '../../../Models/ProductIds';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { AmbienceControlFunc } from '../../DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { AmbienceModeCycleFunc } from '../../DeviceSettings/AmbienceModeCycle/AmbienceModeCycleFunc';
import { AutoPowerOffOnDisconnectFunc } from '../../DeviceSettings/AutoPowerOffOnDisconnect/AutoPowerOffOnDisconnectFunc';
import { AutoPowerOffOnIdleFunc } from '../../DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleFunc';
import { BatteryInfoFunc } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BgmModeFunc } from '../../DeviceSettings/BgmMode/BgmModeFunc';
import { BudsAttachSettingFunc } from '../../DeviceSettings/BudsAttachSetting/BudsAttachSettingFunc';
import { BudsInfoFunc } from '../../DeviceSettings/BudsInfo/BudsInfoFunc';
import { BudsTimerFunc } from '../../DeviceSettings/BudsTimer/BudsTimerFunc';
import { BuildNumberFunc } from '../../DeviceSettings/BuildNumber/BuildNumberFunc';
import { CallMicSettingFunc } from '../../DeviceSettings/CallMicSetting/CallMicSettingFunc';
import { CallNoiseCancellingFunc } from '../../DeviceSettings/CallNoiseCancelling/CallNoiseCancellingFunc';
import { CallStateFunc } from '../../DeviceSettings/CallState/CallStateFunc';
import { CodecModeFunc } from '../../DeviceSettings/CodecMode/CodecModeFunc';
import { ColorIdFunc } from '../../DeviceSettings/ColorId/ColorIdFunc';
import { DeviceNameFunc } from '../../DeviceSettings/DeviceName/DeviceNameFunc';
import { EarDetectionFunc } from '../../DeviceSettings/EarDetection/EarDetectionFunc';
import { EqFunc } from '../../DeviceSettings/Equalizer/EqFunc';
import { FirmwareVersionFunc } from '../../DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { FunctionKeyFunc } from '../../DeviceSettings/FunctionKey/FunctionKeyFunc';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { KeyAssignPatternFunc } from '../../DeviceSettings/KeyAssignPattern/KeyAssignPatternFunc';
import { KeyAssignSettingsFunc } from '../../DeviceSettings/KeyAssignSettings/KeyAssignSettingsFunc';
import { LeAudioFunc } from '../../DeviceSettings/LeAudio/LeAudioFunc';
import { LeAudioBroadcastFunc } from '../../DeviceSettings/LeAudioBroadcast/LeAudioBroadcastFunc';
import { LeAudioMultipointFunc } from '../../DeviceSettings/LeAudioMultipoint/LeAudioMultipointFunc';
import { LowLatencyModeFunc } from '../../DeviceSettings/LowLatencyMode/LowLatencyModeFunc';
import { MediaInformationFunc } from '../../DeviceSettings/MediaInformation/MediaInformationFunc';
import { MultiClickIntervalFunc } from '../../DeviceSettings/MultiClickInterval/MultiClickIntervalFunc';
import { MultipointFunc } from '../../DeviceSettings/Multipoint/MultipointFunc';
import { MultiTouchIntervalFunc } from '../../DeviceSettings/MultiTouchInterval/MultiTouchIntervalFunc';
import { NcPersonalizeFunc } from '../../DeviceSettings/NcPersonalize/NcPersonalizeFunc';
import { NoiseCancellingGainFunc } from '../../DeviceSettings/NoiseCancellingGain/NoiseCancellingGainFunc';
import { OperationLockFunc } from '../../DeviceSettings/OperationLock/OperationLockFunc';
import { QuickHearThroughFunc } from '../../DeviceSettings/QuickHearThrough/QuickHearThroughFunc';
import { SidetoneFunc } from '../../DeviceSettings/Sidetone/SidetoneFunc';
import { StreamingCodecFunc } from '../../DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { TalkThroughFunc } from '../../DeviceSettings/TalkThrough/TalkThroughFunc';
import { TouchSensitivityFunc } from '../../DeviceSettings/TouchSensitivity/TouchSensitivityFunc';
import { TwsPlusFunc } from '../../DeviceSettings/TwsPlus/TwsPlusFunc';
import { VoiceAssistantFunc } from '../../DeviceSettings/VoiceAssistant/VoiceAssistantFunc';
import { VoiceAssistantKeySettingFunc } from '../../DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingFunc';
import { VolumeBalanceFunc } from '../../DeviceSettings/VolumeBalance/VolumeBalanceFunc';
import { VolumeLevelFunc } from '../../DeviceSettings/VolumeLevel/VolumeLevelFunc';
import { VolumeStepFunc } from '../../DeviceSettings/VolumeStep/VolumeStepFunc';
import { VpIdFunc } from '../../DeviceSettings/VpId/VpIdFunc';
import { VpLangeageFunc } from '../../DeviceSettings/VpLanguage/VpLangeageFunc';
import { VpTypeFunc } from '../../DeviceSettings/VpType/VpTypeFunc';
import { postProcess } from './fastPairRepair';
import { rejectSecondAppIfNeed, requireOwnLink } from './ownership';
import { ProductSettingsFunc, ProductSettingsUtils } from './ProductSettings';

/** Asks the connected device, and does nothing where the model lacks the feature. */
type Query = () => Promise<unknown>;

/** Decided when its turn has come. */
interface Branch {
  when: (device: NkDevice) => boolean;
  steps: readonly SyncStep[];
  otherwise: readonly SyncStep[];
}

export type SyncStep = Query | Branch;

export interface SyncOrder {
  name: string;
  steps: readonly SyncStep[];
  /** Started last; nobody waits for them, and their failure is not the order's. */
  inBackground: readonly Query[];
}

const withDevice =
  (step: (device: NkDevice) => Promise<void>): Query =>
  async () => {
    const device = getConnectedDevice();
    if (device) await step(device);
  };

const gaiaV2: SyncOrder = {
  name: 'syncDeviceSettingsGaiaV2',
  steps: [
    withDevice(rejectSecondAppIfNeed),
    BudsInfoFunc.querySecondaryState,
    BatteryInfoFunc.query,
    FirmwareVersionFunc.queryPrimary,
    CodecModeFunc.query,
    VpTypeFunc.query,
    VpLangeageFunc.query,
    StreamingCodecFunc.query,
    AmbienceControlFunc.query,
    FirmwareVersionFunc.querySecondary,
    AutoPowerOffOnDisconnectFunc.query,
    KeyAssignPatternFunc.query,
    TwsPlusFunc.query,
    VolumeStepFunc.query,
    VolumeLevelFunc.query,
    VolumeBalanceFunc.query,
    DeviceNameFunc.query,
    DeviceNameFunc.queryFromGatt,
    EarDetectionFunc.queryMode,
    EarDetectionFunc.queryAutoPlayPause,
    EarDetectionFunc.queryPowerOff,
    GfpsModelIdFunc.query,
    MultipointFunc.queryPairedDeviceList,
    MultipointFunc.queryAppBdAddress,
    CallStateFunc.query,
    CallNoiseCancellingFunc.query,
    EqFunc.query,
  ],
  inBackground: [MediaInformationFunc.queryInformation, BuildNumberFunc.query],
};

const gaiaV3: SyncOrder = {
  name: 'syncDeviceSettingsGaiaV3',
  steps: [
    withDevice(rejectSecondAppIfNeed),
    BudsInfoFunc.queryPrimaryBud,
    BudsInfoFunc.querySecondaryState,
    FirmwareVersionFunc.queryPrimary,
    BatteryInfoFunc.query,
    CodecModeFunc.query,
    VpTypeFunc.query,
    StreamingCodecFunc.query,
    AmbienceControlFunc.query,
    AmbienceModeCycleFunc.query,
    FirmwareVersionFunc.querySecondary,
    KeyAssignPatternFunc.query,
    KeyAssignSettingsFunc.query,
    VolumeStepFunc.query,
    VolumeLevelFunc.query,
    VolumeBalanceFunc.query,
    DeviceNameFunc.query,
    EarDetectionFunc.queryMode,
    EarDetectionFunc.queryAutoPlayPause,
    EarDetectionFunc.queryPowerOff,
    VoiceAssistantFunc.query,
    VoiceAssistantKeySettingFunc.query,
    LowLatencyModeFunc.query,
    GfpsModelIdFunc.query,
    MultipointFunc.queryPairedDeviceList,
    MultipointFunc.queryAppBdAddress,
    FunctionKeyFunc.query,
    NcPersonalizeFunc.query,
    QuickHearThroughFunc.queryMode,
    QuickHearThroughFunc.queryStreamingMode,
    TouchSensitivityFunc.query,
    CallStateFunc.query,
    SidetoneFunc.query,
    MultiClickIntervalFunc.query,
    EqFunc.query,
  ],
  inBackground: [MediaInformationFunc.queryInformation, BuildNumberFunc.query],
};

/** One record of the device stands in for most single queries. */
const rtkWithProductSettings: readonly SyncStep[] = [
  ProductSettingsFunc.query,
  AmbienceControlFunc.query,
  AmbienceModeCycleFunc.query,
  KeyAssignSettingsFunc.query,
  DeviceNameFunc.query,
  MultipointFunc.queryPairedDeviceList,
  MultipointFunc.queryAppBdAddress,
  // With the settings in one record, a missing link is worth a second try.
  requireOwnLink(Error),
  CallMicSettingFunc.query,
  EqFunc.query,
  BudsTimerFunc.queryParameters,
  NoiseCancellingGainFunc.query,
];

const rtkOneByOne: readonly SyncStep[] = [
  BudsInfoFunc.queryPrimaryBud,
  FirmwareVersionFunc.querySecondary,
  BatteryInfoFunc.query,
  withDevice(rejectSecondAppIfNeed),
  CodecModeFunc.query,
  VpIdFunc.query,
  VpTypeFunc.query,
  StreamingCodecFunc.query,
  AmbienceControlFunc.query,
  AmbienceModeCycleFunc.query,
  BudsInfoFunc.querySecondaryState,
  KeyAssignSettingsFunc.query,
  VolumeStepFunc.query,
  VolumeLevelFunc.query,
  VolumeBalanceFunc.query,
  DeviceNameFunc.query,
  VoiceAssistantFunc.query,
  LowLatencyModeFunc.query,
  GfpsModelIdFunc.query,
  AutoPowerOffOnIdleFunc.query,
  MultipointFunc.queryIsEnabled,
  MultipointFunc.queryPairedDeviceList,
  MultipointFunc.queryAppBdAddress,
  requireOwnLink(EdrBleNotMatchedError),
  TouchSensitivityFunc.query,
  CallStateFunc.query,
  SidetoneFunc.query,
  CallMicSettingFunc.query,
  OperationLockFunc.query,
  MultiTouchIntervalFunc.query,
  EqFunc.query,
  BudsTimerFunc.queryParameters,
  TalkThroughFunc.queryStreamingLevel,
  TalkThroughFunc.queryEqIndex,
  NoiseCancellingGainFunc.query,
];

const rtk: SyncOrder = {
  name: 'syncDeviceSettingsRtk',
  steps: [
    FirmwareVersionFunc.queryPrimary,
    {
      when: ProductSettingsUtils.supportsCommand,
      steps: rtkWithProductSettings,
      otherwise: rtkOneByOne,
    },
    withDevice(postProcess),
  ],
  inBackground: [MediaInformationFunc.queryInformation, BuildNumberFunc.query],
};

const airoha: SyncOrder = {
  name: 'syncDeviceSettingsAiroha',
  steps: [
    withDevice(rejectSecondAppIfNeed),
    FirmwareVersionFunc.queryPrimary,
    BudsInfoFunc.queryPrimaryBud,
    BudsInfoFunc.querySecondaryState,
    BuildNumberFunc.query,
    FirmwareVersionFunc.querySecondary,
    AmbienceControlFunc.query,
    AmbienceModeCycleFunc.query,
    AutoPowerOffOnIdleFunc.query,
    BatteryInfoFunc.query,
    BudsAttachSettingFunc.query,
    BudsTimerFunc.queryParameters,
    CodecModeFunc.query,
    ColorIdFunc.query,
    CallStateFunc.query,
    CallNoiseCancellingFunc.query,
    DeviceNameFunc.query,
    GfpsModelIdFunc.query,
    LowLatencyModeFunc.query,
    KeyAssignSettingsFunc.query,
    MultipointFunc.queryPairedDeviceList,
    MultipointFunc.queryAppBdAddress,
    requireOwnLink(EdrBleNotMatchedError),
    LeAudioFunc.queryLeaMode,
    LeAudioMultipointFunc.queryLeaBondedDeviceList,
    LeAudioBroadcastFunc.queryLeaBroadcastState,
    MultiClickIntervalFunc.query,
    SidetoneFunc.query,
    StreamingCodecFunc.query,
    TalkThroughFunc.queryStreamingLevel,
    TalkThroughFunc.queryEqIndex,
    VolumeBalanceFunc.query,
    VolumeLevelFunc.query,
    VolumeStepFunc.query,
    VpLangeageFunc.query,
    EqFunc.query,
    BgmModeFunc.query,
  ],
  inBackground: [MediaInformationFunc.queryInformation],
};

export const syncOrders: Readonly<Record<ProtocolType, SyncOrder>> = {
  [ProtocolType.GAIA_V2]: gaiaV2,
  [ProtocolType.GAIA_V3]: gaiaV3,
  [ProtocolType.RTK]: rtk,
  [ProtocolType.AIROHA]: airoha,
};
