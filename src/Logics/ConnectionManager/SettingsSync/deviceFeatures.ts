import { AmbienceControlFunc } from '../../DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { AmbienceModeCycleFunc } from '../../DeviceSettings/AmbienceModeCycle/AmbienceModeCycleFunc';
import { BatteryInfoFunc } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BgmModeFunc } from '../../DeviceSettings/BgmMode/BgmModeFunc';
import { AutoPowerOffOnDisconnectFunc } from '../../DeviceSettings/AutoPowerOffOnDisconnect/AutoPowerOffOnDisconnectFunc';
import { AutoPowerOffOnIdleFunc } from '../../DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleFunc';
import { BatteryInfoFunc } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BudsAttachSettingFunc } from '../../DeviceSettings/BudsAttachSetting/BudsAttachSettingFunc';
import { BudsInfoFunc } from '../../DeviceSettings/BudsInfo/BudsInfoFunc';
import { BudsTimerFunc } from '../../DeviceSettings/BudsTimer/BudsTimerFunc';
import { BuildNumberFunc } from '../../DeviceSettings/BuildNumber/BuildNumberFunc';
import { CallStateFunc } from '../../DeviceSettings/CallState/CallStateFunc';
import { CodecModeFunc } from '../../DeviceSettings/CodecMode/CodecModeFunc';
import { CallMicSettingFunc } from '../../DeviceSettings/CallMicSetting/CallMicSettingFunc';
import { CallNoiseCancellingFunc } from '../../DeviceSettings/CallNoiseCancelling/CallNoiseCancellingFunc';
import { ColorIdFunc } from '../../DeviceSettings/ColorId/ColorIdFunc';
import { DeviceNameFunc } from '../../DeviceSettings/DeviceName/DeviceNameFunc';
import { EarDetectionFunc } from '../../DeviceSettings/EarDetection/EarDetectionFunc';
import { EqFunc } from '../../DeviceSettings/Equalizer/EqFunc';
import { FirmwareVersionFunc } from '../../DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { FunctionKeyFunc } from '../../DeviceSettings/FunctionKey/FunctionKeyFunc';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { KeyAssignPatternFunc } from '../../DeviceSettings/KeyAssignPattern/KeyAssignPatternFunc';
import { KeyAssignSettingsFunc } from '../../DeviceSettings/KeyAssignSettings/KeyAssignSettingsFunc';
import { LowLatencyModeFunc } from '../../DeviceSettings/LowLatencyMode/LowLatencyModeFunc';
import { MediaControlFunc } from '../../DeviceSettings/MediaControl/MediaControlFunc';
import { MediaInformationFunc } from '../../DeviceSettings/MediaInformation/MediaInformationFunc';
import { NcOptimizationFunc } from '../../DeviceSettings/NcOptimization/NcOptimizationFunc';
import { NcPersonalizeFunc } from '../../DeviceSettings/NcPersonalize/NcPersonalizeFunc';
import { NoiseCancellingGainFunc } from '../../DeviceSettings/NoiseCancellingGain/NoiseCancellingGainFunc';
import { QuickHearThroughFunc } from '../../DeviceSettings/QuickHearThrough/QuickHearThroughFunc';
import { StreamingCodecFunc } from '../../DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { TalkThroughFunc } from '../../DeviceSettings/TalkThrough/TalkThroughFunc';
import { TwsPlusFunc } from '../../DeviceSettings/TwsPlus/TwsPlusFunc';
import { VoiceAssistantFunc } from '../../DeviceSettings/VoiceAssistant/VoiceAssistantFunc';
import { VoiceAssistantKeySettingFunc } from '../../DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingFunc';
import { VolumeBalanceFunc } from '../../DeviceSettings/VolumeBalance/VolumeBalanceFunc';
import { VolumeLevelFunc } from '../../DeviceSettings/VolumeLevel/VolumeLevelFunc';
import { VolumeStepFunc } from '../../DeviceSettings/VolumeStep/VolumeStepFunc';
import { HfpCodecFunc } from '../../DeviceSettings/HfpCodec/HfpCodecFunc';
import { LeAudioFunc } from '../../DeviceSettings/LeAudio/LeAudioFunc';
import { LeAudioBroadcastFunc } from '../../DeviceSettings/LeAudioBroadcast/LeAudioBroadcastFunc';
import { LeAudioMultipointFunc } from '../../DeviceSettings/LeAudioMultipoint/LeAudioMultipointFunc';
import { MultiClickIntervalFunc } from '../../DeviceSettings/MultiClickInterval/MultiClickIntervalFunc';
import { MultipointFunc } from '../../DeviceSettings/Multipoint/MultipointFunc';
import { MultiTouchIntervalFunc } from '../../DeviceSettings/MultiTouchInterval/MultiTouchIntervalFunc';
import { OperationLockFunc } from '../../DeviceSettings/OperationLock/OperationLockFunc';
import { SidetoneFunc } from '../../DeviceSettings/Sidetone/SidetoneFunc';
import { StreamingCodecFunc } from '../../DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { TouchSensitivityFunc } from '../../DeviceSettings/TouchSensitivity/TouchSensitivityFunc';
import { VpIdFunc } from '../../DeviceSettings/VpId/VpIdFunc';
import { VpLangeageFunc } from '../../DeviceSettings/VpLanguage/VpLangeageFunc';
import { VpTypeFunc } from '../../DeviceSettings/VpType/VpTypeFunc';
import { LanguageSettingFunc } from '../../LanguageSetting/LanguageSettingFunc';
import type { FeatureUnits } from './featureUnits';

/** A new feature joins the synchronisation with its line here. */
export const deviceFeatures: Partial<FeatureUnits> = {
  AmbienceControlFunc,
  AmbienceModeCycleFunc,
  BatteryInfoFunc,
  BgmModeFunc,
  BudsInfoFunc,
  BuildNumberFunc,
  CallStateFunc,
  CodecModeFunc,
  ColorIdFunc,
  DeviceNameFunc,
  EqFunc,
  FirmwareVersionFunc,
  FunctionKeyFunc,
  GfpsModelIdFunc,
  KeyAssignPatternFunc,
  KeyAssignSettingsFunc,
  LanguageSettingFunc,
  LowLatencyModeFunc,
  MediaControlFunc,
  MediaInformationFunc,
  NcOptimizationFunc,
  NcPersonalizeFunc,
  NoiseCancellingGainFunc,
  QuickHearThroughFunc,
  StreamingCodecFunc,
  TalkThroughFunc,
  TwsPlusFunc,
  VoiceAssistantFunc,
  VoiceAssistantKeySettingFunc,
  VolumeBalanceFunc,
  VolumeLevelFunc,
  VolumeStepFunc,
  AutoPowerOffOnDisconnectFunc,
  AutoPowerOffOnIdleFunc,
  BudsAttachSettingFunc,
  BudsTimerFunc,
  CallMicSettingFunc,
  CallNoiseCancellingFunc,
  EarDetectionFunc,
  HfpCodecFunc,
  LeAudioFunc,
  LeAudioBroadcastFunc,
  LeAudioMultipointFunc,
  MultiClickIntervalFunc,
  MultipointFunc,
  MultiTouchIntervalFunc,
  OperationLockFunc,
  SidetoneFunc,
  TouchSensitivityFunc,
  VpIdFunc,
  VpTypeFunc,
  VpLangeageFunc,
};
