/*
 * Builds five named equalizer presets, Original being flat, that share their frequencies, q values
 * and global gain of -6.
 */
import { presetsOver } from './builtIn';

const preset = presetsOver({
  freq: [80, 250, 1000, 4000, 12500],
  q: [0.8, 0.7, 0.7, 0.7, 0.8],
  globalGain: -6,
});

export const GEQ_PRESET = [
  preset('Original', [0, 0, 0, 0, 0]),
  preset('Bass Boost', [4.5, -2.5, -1, -0.5, 1.5]),
  preset('Clear Vocal', [-1, 3, 0.5, 4, 1.5]),
  preset('V-shaped', [3, 1.5, -2, 0.5, 3]),
  preset('Treble Enhance', [-2, 0, -0.5, 1.5, 3]),
];
