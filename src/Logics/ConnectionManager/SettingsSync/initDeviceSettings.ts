import { logDebugError } from '../../../Utils/log';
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
import { DeviceNameFunc } from '../../DeviceSettings/DeviceName/DeviceNameFunc';
import { EarDetectionFunc } from '../../DeviceSettings/EarDetection/EarDetectionFunc';
import { EqFunc } from '../../DeviceSettings/Equalizer/EqFunc';
import { FirmwareVersionFunc } from '../../DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { FunctionKeyFunc } from '../../DeviceSettings/FunctionKey/FunctionKeyFunc';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { HfpCodecFunc } from '../../DeviceSettings/HfpCodec/HfpCodecFunc';
import { KeyAssignPatternFunc } from '../../DeviceSettings/KeyAssignPattern/KeyAssignPatternFunc';
import { KeyAssignSettingsFunc } from '../../DeviceSettings/KeyAssignSettings/KeyAssignSettingsFunc';
import { LeAudioFunc } from '../../DeviceSettings/LeAudio/LeAudioFunc';
import { LeAudioBroadcastFunc } from '../../DeviceSettings/LeAudioBroadcast/LeAudioBroadcastFunc';
import { LeAudioMultipointFunc } from '../../DeviceSettings/LeAudioMultipoint/LeAudioMultipointFunc';
import { LowLatencyModeFunc } from '../../DeviceSettings/LowLatencyMode/LowLatencyModeFunc';
import { MediaControlFunc } from '../../DeviceSettings/MediaControl/MediaControlFunc';
import { MediaInformationFunc } from '../../DeviceSettings/MediaInformation/MediaInformationFunc';
import { MultiClickIntervalFunc } from '../../DeviceSettings/MultiClickInterval/MultiClickIntervalFunc';
import { MultipointFunc } from '../../DeviceSettings/Multipoint/MultipointFunc';
import { MultiTouchIntervalFunc } from '../../DeviceSettings/MultiTouchInterval/MultiTouchIntervalFunc';
import { NcOptimizationFunc } from '../../DeviceSettings/NcOptimization/NcOptimizationFunc';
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
import { LanguageSettingFunc } from '../../LanguageSetting/LanguageSettingFunc';
import { MisplaceAlertFunc } from '../../MisplaceAlert/MisplaceAlertFunc';

/** In the order in which they are reset: later ones read what earlier ones hold. */
const features: readonly { init(): void | Promise<void> }[] = [
  FirmwareVersionFunc,
  BudsInfoFunc,
  BatteryInfoFunc,
  StreamingCodecFunc,
  CodecModeFunc,
  LowLatencyModeFunc,
  VolumeBalanceFunc,
  SidetoneFunc,
  EarDetectionFunc,
  TouchSensitivityFunc,
  OperationLockFunc,
  AutoPowerOffOnDisconnectFunc,
  AutoPowerOffOnIdleFunc,
  MediaInformationFunc,
  VoiceAssistantFunc,
  CallNoiseCancellingFunc,
  VpIdFunc,
  VpTypeFunc,
  VpLangeageFunc,
  MultiClickIntervalFunc,
  MultiTouchIntervalFunc,
  KeyAssignPatternFunc,
  FunctionKeyFunc,
  MediaControlFunc,
  CallStateFunc,
  QuickHearThroughFunc,
  TalkThroughFunc,
  VolumeLevelFunc,
  DeviceNameFunc,
  HfpCodecFunc,
  VolumeStepFunc,
  AmbienceModeCycleFunc,
  NcPersonalizeFunc,
  GfpsModelIdFunc,
  AmbienceControlFunc,
  NcOptimizationFunc,
  BudsTimerFunc,
  MultipointFunc,
  KeyAssignSettingsFunc,
  VoiceAssistantKeySettingFunc,
  EqFunc,
  CallMicSettingFunc,
  TwsPlusFunc,
  BuildNumberFunc,
  NoiseCancellingGainFunc,
  LanguageSettingFunc,
  BudsAttachSettingFunc,
  MisplaceAlertFunc,
  LeAudioFunc,
  LeAudioMultipointFunc,
  LeAudioBroadcastFunc,
  BgmModeFunc,
];

/** Puts every feature back to its initial state and lets it listen to the connected device. */
export function initDeviceSettings(): void {
  for (const feature of features) Promise.resolve(feature.init()).catch(logDebugError);
}
