import type { EasyEqPreset } from '../Equalizer';
import { intensities } from './builtIn';
import { Lun3EasyEqPreset } from './Lun3';

/** The presets of LUN3 without the first; the second takes over its picture and a plainer name. */
export const Cub2EasyEqPreset = (): EasyEqPreset[] =>
  Lun3EasyEqPreset()
    .filter(({ presetId }) => presetId > 0)
    .map((preset) =>
      preset.presetId === 1 ? { ...preset, name: 'Bass Boost', image: 'easy_lun3_deep' } : preset,
    );

export const cub2ParameterIds = intensities;
