/** What the app service has for each model: its firmware in all editions, and its voice prompts. */
import type { DeviceModelInfo } from '../../src/Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../src/Models/DeviceModelInfoList';
import { hex4 } from '../devices/bytes';
import { factoryFirmware, modelCode } from '../devices/newRecord';
import { type FirmwareImage, imageBytes } from '../devices/update/firmwareImage';
import type { Publisher } from './Package';
import { VOICE_PROMPTS } from './voicePrompts';

const MODELS = DEVICE_MODEL_INFO_LIST.getAll();

function isCodeOf({ modelName, supportFeatures }: DeviceModelInfo, appCode: string): boolean {
  const code = (supportFeatures.fwUpdateAppCode || modelName).toLowerCase();
  return supportFeatures.fwUpdateGfpsAppCode ? appCode.startsWith(`${code}-`) : appCode === code;
}

/** How each file's name ends, and what sets the file apart. The most usual one never comes first. */
function editions(
  model: DeviceModelInfo,
  version: number,
): Array<[string, Partial<FirmwareImage>]> {
  const { supportFeatures: features, colorIdDeps } = model;
  if (features.vpUpdate) {
    return VOICE_PROMPTS.map(({ id }) => [`_vp${id}`, { voicePrompts: Number.parseInt(id, 16) }]);
  }
  if (features.fwUpdateSlaveProcedure && !features.fwUpdateSameFileLch) {
    return [
      [`_${hex4(version)}_slave`, { bud: 'L' }],
      ['', { bud: 'R' }],
    ];
  }
  const colours = Object.entries(colorIdDeps?.fwUpdateFileSuffix ?? {});
  return [
    ...colours.map(([id, suffix]): [string, Partial<FirmwareImage>] => [
      suffix,
      { colorId: Number(id) },
    ]),
    ['', {}],
  ];
}

export const firmwarePackage: Publisher = (phone, appCode, isTrial) => {
  const model = MODELS.find((candidate) => isCodeOf(candidate, appCode));
  if (!model) return undefined;
  const code = modelCode(model.modelName);
  const released = phone.state.latestFirmware[code] ?? factoryFirmware(code);
  const version = isTrial ? released + 1 : released;
  const stem = `${code.replace('+', 'plus')}_v${hex4(version)}`;
  const images = editions(model, version).map(([ending, edition]) => [
    `${stem}${ending}.bin`,
    imageBytes({ model: model.modelName, version, ...edition }),
  ]);
  return {
    version: hex4(version),
    files: {
      ...(model.supportFeatures.vpUpdate && { 'vpinfo.json': JSON.stringify(VOICE_PROMPTS) }),
      ...Object.fromEntries(images),
    },
  };
};
