import { BatteryInfoFunc } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BudsInfoFunc } from '../../DeviceSettings/BudsInfo/BudsInfoFunc';
import { BuildNumberFunc } from '../../DeviceSettings/BuildNumber/BuildNumberFunc';
import { ColorIdFunc } from '../../DeviceSettings/ColorId/ColorIdFunc';
import { DeviceNameFunc } from '../../DeviceSettings/DeviceName/DeviceNameFunc';
import { EqFunc } from '../../DeviceSettings/Equalizer/EqFunc';
import { FirmwareVersionFunc } from '../../DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { StreamingCodecFunc } from '../../DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { LanguageSettingFunc } from '../../LanguageSetting/LanguageSettingFunc';
import type { FeatureUnits } from './featureUnits';

/** A new feature joins the synchronisation with its line here. */
export const deviceFeatures: Partial<FeatureUnits> = {
  BatteryInfoFunc,
  BudsInfoFunc,
  BuildNumberFunc,
  ColorIdFunc,
  DeviceNameFunc,
  EqFunc,
  FirmwareVersionFunc,
  GfpsModelIdFunc,
  LanguageSettingFunc,
  StreamingCodecFunc,
};
