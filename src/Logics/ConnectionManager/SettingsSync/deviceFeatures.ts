import { AmbienceModeCycleFunc } from '../../DeviceSettings/AmbienceModeCycle/AmbienceModeCycleFunc';
import { BatteryInfoFunc } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BudsInfoFunc } from '../../DeviceSettings/BudsInfo/BudsInfoFunc';
import { BuildNumberFunc } from '../../DeviceSettings/BuildNumber/BuildNumberFunc';
import { ColorIdFunc } from '../../DeviceSettings/ColorId/ColorIdFunc';
import { DeviceNameFunc } from '../../DeviceSettings/DeviceName/DeviceNameFunc';
import { EqFunc } from '../../DeviceSettings/Equalizer/EqFunc';
import { FirmwareVersionFunc } from '../../DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { FunctionKeyFunc } from '../../DeviceSettings/FunctionKey/FunctionKeyFunc';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { KeyAssignPatternFunc } from '../../DeviceSettings/KeyAssignPattern/KeyAssignPatternFunc';
import { KeyAssignSettingsFunc } from '../../DeviceSettings/KeyAssignSettings/KeyAssignSettingsFunc';
import { StreamingCodecFunc } from '../../DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { VoiceAssistantFunc } from '../../DeviceSettings/VoiceAssistant/VoiceAssistantFunc';
import { VoiceAssistantKeySettingFunc } from '../../DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingFunc';
import { LanguageSettingFunc } from '../../LanguageSetting/LanguageSettingFunc';
import type { FeatureUnits } from './featureUnits';

/** A new feature joins the synchronisation with its line here. */
export const deviceFeatures: Partial<FeatureUnits> = {
  AmbienceModeCycleFunc,
  BatteryInfoFunc,
  BudsInfoFunc,
  BuildNumberFunc,
  ColorIdFunc,
  DeviceNameFunc,
  EqFunc,
  FirmwareVersionFunc,
  FunctionKeyFunc,
  GfpsModelIdFunc,
  KeyAssignPatternFunc,
  KeyAssignSettingsFunc,
  LanguageSettingFunc,
  StreamingCodecFunc,
  VoiceAssistantFunc,
  VoiceAssistantKeySettingFunc,
};
