/*
 * Builds the easy-equalizer grid of LUN3: five presets with three parameter ids each, fifteen
 * entries, all over five bands. The preset id is the link between the parts: it picks the
 * description by array position, and CUB2 uses it to drop and rename entries, so renumbering
 * affects all three.
 */
import { messages } from '../../Localization/messages';
import type { EasyEqPreset } from '../Equalizer';
import { easyPreset, intensities } from './builtIn';

const bands = (freq: number[], q: number[]) => ({ freq, q, globalGain: -6 });

/**
 * Sharing one object is harmless, as easyPreset copies freq and q into each entry.
 */
const USUAL = bands([80, 250, 1000, 4000, 12500], [0.83, 0.67, 0.67, 0.67, 0.83]);
/**
 * Gains pair with these by position: DEEP at parameter 0 has -4.4 at 20 and 5.2 at 55.
 */
const LOW = bands([20, 55, 110, 4000, 8000], [7.2, 0.82, 0.82, 0.67, 0.83]);

const DEEP = { presetId: 0, name: 'Bass Boost - Deep', image: 'easy_lun3_deep' } as const;
const BEAT = { presetId: 1, name: 'Bass Boost - Beat', image: 'easy_lun3_beat' } as const;
const DYNAMIC = { presetId: 2, name: 'Dynamic', image: 'easy_lun3_excited' } as const;
const VOCAL = { presetId: 3, name: 'Vocal', image: 'easy_lun3_vocal' } as const;
const CLEAR = { presetId: 4, name: 'Clear', image: 'easy_lun3_clear' } as const;

/**
 * Parameter 1 is the milder form and 2 the stronger one: the first gain of DYNAMIC is 2.2 at 1, 3
 * at 0 and 3.6 at 2.
 */
export const Lun3EasyEqPreset = (): EasyEqPreset[] => [
  easyPreset(DEEP, 0, [-4.4, 5.2, 2.8, -1.2, 1.2], LOW),
  easyPreset(DEEP, 1, [-4.4, 3, 1.8, -1.2, 1.2], LOW),
  easyPreset(
    DEEP,
    2,
    [6, 4.6, -0.4, -2, 0.2],
    bands([20, 65, 1090, 5800, 18300], [0.82, 0.67, 0.67, 0.67, 0.83]),
  ),
  easyPreset(BEAT, 0, [4.5, -3, -1, 0, 1.5], USUAL),
  easyPreset(
    BEAT,
    1,
    [3.4, -2.5, -1, 0, 1.5],
    bands([90, 250, 1000, 4000, 12500], [0.67, 0.67, 0.67, 0.67, 0.83]),
  ),
  easyPreset(BEAT, 2, [5.5, -1, -1, 0, 1.5], USUAL),
  easyPreset(DYNAMIC, 0, [3, 1, -2, 1, 3], USUAL),
  easyPreset(
    DYNAMIC,
    1,
    [2.2, 0, -2.2, 0, 2],
    bands([80, 250, 1000, 4000, 12500], [0.83, 0.67, 0.56, 0.67, 0.83]),
  ),
  easyPreset(DYNAMIC, 2, [3.6, 1.2, -2.8, 2, 3.5], USUAL),
  easyPreset(VOCAL, 0, [-3, 1.5, 1, 4, 1.5], USUAL),
  easyPreset(VOCAL, 1, [-2, 1.5, 0.4, 2.4, 1], USUAL),
  easyPreset(
    VOCAL,
    2,
    [-3, 0.6, 1.6, 4.6, 1.5],
    bands([80, 250, 1000, 4000, 12500], [0.83, 0.67, 0.67, 0.56, 0.82]),
  ),
  easyPreset(CLEAR, 0, [-2, 0.5, -0.5, 2, 4], USUAL),
  easyPreset(CLEAR, 1, [-2, -0.5, -1, 0.6, 3], USUAL),
  easyPreset(CLEAR, 2, [-2, -1.4, -2.6, 3.6, 5], USUAL),
];

export const lun3ParameterIds = intensities;

/** Also describes the presets of CUB2. */
export const lun3EqDescription = (presetId: number) =>
  [
    messages.BASSBOOST_DEEP_DESC,
    messages.BASSBOOST_BEAT_DESC,
    messages.EXCITED_DESC,
    messages.VOCAL_DESC,
    messages.CLEAR_DESC,
  ][presetId] ?? 'not inplemented.';
