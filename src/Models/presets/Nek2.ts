/*
 * Builds the eight easy-equalizer entries of NEK2, along with their intensities and descriptions.
 * Unlike LUN3, each entry brings its own bands, five or six of them. The band count is taken from
 * the gains alone, so gains, freq and q of an entry must be equally long.
 */
import { joinSentences } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import type { EasyEqPreset } from '../Equalizer';
import { easyPreset, intensities } from './builtIn';

/** Parameter 16 of the first preset is not an intensity: it limits sound leakage. */
export const Nek2EasyEqPreset = (): EasyEqPreset[] => {
  // Names are read when the function runs, so a list built earlier keeps the old language until it
  // is built again.
  const original = { presetId: 0, name: messages.PRESET_ORIGINAL };
  const clearVoice = { presetId: 1, name: messages.PRESET_CLEAR_VOICE };
  const dynamic = { presetId: 2, name: messages.PRESET_DYNAMIC };
  return [
    easyPreset(original, 0, [-12, 2, -3, -3, 4], {
      freq: [20, 80, 150, 800, 8000],
      q: [0.5, 1, 1, 0.5, 0.5],
      globalGain: 2,
    }),
    easyPreset(original, 16, [-12, 3, -2.6, -2, -10, -12], {
      freq: [20, 80, 150, 800, 8000, 12000],
      q: [0.7, 1, 3, 0.5, 2, 2],
      globalGain: -4,
    }),
    easyPreset(clearVoice, 0, [-12, -10, 5, 4, 4, 3], {
      freq: [20, 200, 450, 1500, 4000, 10000],
      q: [0.3, 0.5, 1, 0.5, 0.7, 1],
      globalGain: 4,
    }),
    easyPreset(clearVoice, 1, [-12, -10, 4, 4.2, -1, 2.9], {
      freq: [20, 150, 400, 800, 4000, 10000],
      q: [0.3, 0.5, 1, 0.5, 0.7, 1],
      globalGain: 1.7,
    }),
    easyPreset(clearVoice, 2, [-12, -12, 8, 5, 5, 5], {
      freq: [20, 200, 500, 1500, 4000, 10000],
      q: [0.3, 0.5, 1, 0.5, 0.7, 1],
      globalGain: 5.5,
    }),
    easyPreset(dynamic, 0, [-12, 7.7, -8, -4.5, 5], {
      freq: [20, 140, 250, 800, 8000],
      q: [0.7, 0.3, 1, 0.5, 0.5],
      globalGain: 1.7,
    }),
    easyPreset(dynamic, 1, [-12, 6, -10, -4.5, 4], {
      freq: [20, 140, 250, 800, 8000],
      q: [0.7, 0.3, 1, 0.5, 0.5],
      globalGain: 1,
    }),
    easyPreset(dynamic, 2, [-12, 9.5, -6, -4.5, 6], {
      freq: [20, 140, 250, 800, 8000],
      q: [0.7, 0.3, 1, 0.5, 0.5],
      globalGain: 3.5,
    }),
  ];
};

/**
 * The ids 1, 0 and 2 fit presets 1 and 2; preset 0 has entries for 0 and 16 only.
 */
export const nek2ParameterIds = intensities;

/**
 * Preset 2 joins two messages, and an id beyond 2 gets the fallback text.
 */
export const nek2EqDescription = (presetId: number) =>
  [
    '',
    messages.CLEAR_VOICE_DESC,
    joinSentences(messages.DYNAMIC_DESC_01, messages.DYNAMIC_DESC_02),
  ][presetId] ?? 'not inplemented.';
