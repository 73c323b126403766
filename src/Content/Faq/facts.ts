import { builtInTexts } from '../../Localization/builtInTexts';
import type { MessageCatalog, MessageId } from '../../Localization/MessageCatalog';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { ServiceType } from '../../Models/ServiceType';
import { CodecModeType } from '../../Models/SoundTypes';
import { USUAL_UPDATE_MINUTES } from '../../Models/UpdateTypes';
import { int2Hex } from '../../Utils/Converters';
import { firstWith, has, is, LATEST_FIRMWARE, ldac } from './conditions';

/** As the product information writes it. */
export const versionText = (firmware: number) => int2Hex(firmware, false);

const aptxCodecs: readonly [CodecModeType, string][] = [
  [CodecModeType.APTX_ADAPTIVE, builtInTexts.aptXadaptive],
  [CodecModeType.APTX_HD, builtInTexts.aptxHD],
  [CodecModeType.APTX, builtInTexts.aptx],
];

/** Every model plays AAC and SBC, also where the app does not offer to choose them. */
function codecsOf(model: DeviceModelInfo): string[] {
  const choices = model.supportFeatures.codecTypes?.(LATEST_FIRMWARE) ?? [];
  const aptx = aptxCodecs.filter(([type]) => choices.includes(type)).map(([, name]) => name);
  return [...(ldac(model) ? ['LDAC'] : []), ...aptx, 'AAC', 'SBC'];
}

const settingNames: readonly [ServiceType, MessageId][] = [
  [ServiceType.Ambience, 'FU_CU_03'],
  [ServiceType.Equalizer, 'FU_CU_11'],
  [ServiceType.Codec, 'FU_CU_02'],
  [ServiceType.VolumeBalance, 'FU_CU_12'],
  [ServiceType.KeyAssign, 'FU_CU_04'],
  [ServiceType.VpType, 'FU_CU_05'],
  [ServiceType.AutoPowerOff, 'FU_CU_06'],
  [ServiceType.ChangeName, 'OP_12'],
];

/** The figures and lists that answers take from a model's record. */
export function factsOf(model: DeviceModelInfo, catalog: MessageCatalog) {
  const { supportFeatures: features, needSlaveForSetting = [] } = model;
  return {
    codecs: codecsOf(model).join(' / '),
    stableCodec: is('OPA1')(model) ? 'AAC' : 'SBC',
    nameLength: features.brEdrNameMaxLength ?? 26,
    levels: features.hearThroughLevelSteps?.(LATEST_FIRMWARE) ?? 0,
    minutesAndroid: features.fwUpdateMaxTimeAndroid ?? USUAL_UPDATE_MINUTES,
    minutesIos: features.fwUpdateMaxTimeIos ?? USUAL_UPDATE_MINUTES,
    keyGuide: has(({ quickGuideVersion }) => quickGuideVersion === 'V2')(model)
      ? catalog.FU_CU_20
      : catalog.FU_CU_04,
    freeKeys: versionText(firstWith(({ keyFullAssign }) => keyFullAssign)(model)),
    bothBuds: settingNames
      .filter(([service]) => needSlaveForSetting.includes(service))
      .map(([, id]) => `• ${catalog[id]}`)
      .join('\n'),
  };
}
