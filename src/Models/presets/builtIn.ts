import { messages } from '../../Localization/messages';
import type { LocalImageKey } from '../../Utils/LocalImages';
import type { EqParameter } from '../EqParameter';
import {
  type EasyEqParameterId,
  type EasyEqPreset,
  type EqV2Entity,
  EqV2PresetType,
} from '../Equalizer';

interface Bands {
  freq: number[];
  q: number[];
  globalGain: number;
}

const parameters = (gains: number[], { freq, q, globalGain }: Bands): EqParameter => ({
  bandNum: gains.length,
  gains,
  freq: [...freq],
  q: [...q],
  globalGain,
});

/** Makes presets that share their bands; a preset may bring frequencies and widths of its own. */
export const presetsOver =
  (bands: Bands) =>
  (name: string, gains: number[], own: Partial<Bands> = {}): EqV2Entity => ({
    name,
    param: parameters(gains, { ...bands, ...own }),
    type: EqV2PresetType.BUILTIN,
  });

/** One cell of an easy-equalizer grid: preset, intensity and what the device is to do. */
export const easyPreset = (
  preset: { presetId: number; name: string; image?: LocalImageKey },
  parameterId: number,
  gains: number[],
  bands: Bands,
): EasyEqPreset => ({
  ...preset,
  parameterId,
  param: parameters(gains, bands),
  type: EqV2PresetType.BUILTIN,
});

/** The intensities in the order of the selector: the default one stands in the middle. */
export const intensities = (): EasyEqParameterId[] => [
  { name: messages.OP_69_02, id: 1 },
  { name: messages.OP_69_03, id: 0 },
  { name: messages.OP_69_04, id: 2 },
];
