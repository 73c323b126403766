import { AmbienceControlFunc } from '../../DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { AmbienceModeCycleFunc } from '../../DeviceSettings/AmbienceModeCycle/AmbienceModeCycleFunc';
import { BatteryInfoFunc } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BgmModeFunc } from '../../DeviceSettings/BgmMode/BgmModeFunc';
import { BudsInfoFunc } from '../../DeviceSettings/BudsInfo/BudsInfoFunc';
import { BuildNumberFunc } from '../../DeviceSettings/BuildNumber/BuildNumberFunc';
import { CallStateFunc } from '../../DeviceSettings/CallState/CallStateFunc';
import { CodecModeFunc } from '../../DeviceSettings/CodecMode/CodecModeFunc';
import { ColorIdFunc } from '../../DeviceSettings/ColorId/ColorIdFunc';
import { DeviceNameFunc } from '../../DeviceSettings/DeviceName/DeviceNameFunc';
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
};
