/*
 * Makes two lists with the same five names: geq entries keep the shared bands, while peq entries
 * bring freq and q of their own. Own values replace only the fields they name, so the caller's
 * global gain reaches both lists: with -4, the peq Bass Boost starts at 55 and still has -4.
 */
import { presetsOver } from './builtIn';

/** WDN1, OPA1 and STV2 have the same presets and differ only in their global gain. */
export const headphonePresets = (globalGain: number) => {
  const preset = presetsOver({
    freq: [82, 247, 1000, 4000, 12500],
    q: [0.8, 0.7, 0.7, 0.7, 0.8],
    globalGain,
  });
  // The peq Original spells out the shared bands again and so equals its geq counterpart.
  return {
    geq: [
      preset('Original', [0, 0, 0, 0, 0]),
      preset('Bass Boost', [4.5, -3, -1, 0, 1.5]),
      preset('Clear Vocal', [-3, 1.5, 1, 4, 1.5]),
      preset('V-shaped', [3, 1, -2, 1, 3]),
      preset('Treble Enhance', [-2, 0.5, -0.5, 2, 4]),
    ],
    peq: [
      preset('Original', [0, 0, 0, 0, 0], {
        freq: [82, 247, 1000, 4000, 12500],
        q: [0.8, 0.7, 0.7, 0.7, 0.8],
      }),
      preset('Bass Boost', [5, -3.6, 0, -0.4, 2], {
        freq: [55, 247, 699, 1000, 11175],
        q: [1.04, 1.04, 0.67, 0.67, 0.4],
      }),
      preset('Clear Vocal', [-4, 1.5, -0.2, 5, 2], {
        freq: [55, 440, 1000, 4698, 16000],
        q: [0.4, 0.67, 0.67, 0.82, 0.4],
      }),
      preset('V-shaped', [3, 1.2, -1.2, 1.2, 3], {
        freq: [55, 82, 1000, 5800, 12500],
        q: [0.82, 0.4, 0.67, 0.4, 0.56],
      }),
      preset('Treble Enhance', [-4, -0.5, 0, 2, 5], {
        freq: [25, 183, 1000, 4698, 12500],
        q: [0.47, 0.47, 0.67, 0.4, 0.56],
      }),
    ],
  };
};
