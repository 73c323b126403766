/*
 * Builds five named equalizer presets, from flat to raised treble, over the same bands and a
 * global gain of -6.
 */
import { presetsOver } from './builtIn';

const preset = presetsOver({
  freq: [80, 250, 1000, 4000, 12500],
  q: [0.83, 0.67, 0.67, 0.67, 0.83],
  globalGain: -6,
});

export const GEQ_PRESET = [
  preset('Original', [0, 0, 0, 0, 0]),
  preset('Bass Boost', [4.5, -3, -1, 0, 1.5]),
  preset('Clear Vocal', [-3, 1.5, 1, 4, 1.5]),
  preset('V-shaped', [3, 1, -2, 1, 3]),
  preset('Treble Enhance', [-2, 0.5, -0.5, 2, 4]),
];
