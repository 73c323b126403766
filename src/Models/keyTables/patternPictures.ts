/**
 * What the keys do in the pictures of the older patterns. The pictures are drawn from this table, and
 * screen readers read it out.
 */

/** So many presses, or a hold. */
export type Press = 1 | 2 | 3 | 'hold';

export type KeySign =
  | 'playPause'
  | 'next'
  | 'previous'
  | 'volumeUp'
  | 'volumeDown'
  | 'call'
  | 'speech'
  | 'noiseCanceling'
  | 'hearThrough'
  | 'quickHearThrough'
  | 'earDetection';

export type KeyOperations = readonly (readonly [Press, KeySign])[];

const music: KeyOperations = [
  [1, 'playPause'],
  [2, 'next'],
  [3, 'previous'],
];
const playback: KeyOperations = [...music, ['hold', 'speech']];
const musicAndCalls: KeyOperations = [...music, ['hold', 'call']];
const volume: KeyOperations = [
  [1, 'volumeUp'],
  [2, 'volumeDown'],
  ['hold', 'call'],
];
const ambience: KeyOperations = [
  [2, 'noiseCanceling'],
  ['hold', 'earDetection'],
];
const hearing: KeyOperations = [
  [1, 'quickHearThrough'],
  [2, 'hearThrough'],
  ['hold', 'speech'],
];

/** Left and right, for pattern A, its mirror image B, and C with the same operations on both sides. */
const arrangements = (left: KeyOperations, right: KeyOperations, both = right) =>
  ({ A: [left, right], B: [right, left], C: [both, both] }) as const;

const keys = arrangements(volume, playback);
const buttons = arrangements(volume, playback, musicAndCalls);
const sensors = arrangements(ambience, hearing);

export const patternPictures = {
  keyassign_DAR1_A: keys.A,
  keyassign_DAR1_B: keys.B,
  keyassign_FLT3_A: keys.A,
  keyassign_FLT3_B: keys.B,
  keyassign_LUN1_A: keys.A,
  keyassign_LUN1_B: keys.B,
  keyassign_QEN2_A: keys.A,
  keyassign_QEN2_B: keys.B,
  keyassign_DAR6_A_touch: sensors.A,
  keyassign_DAR6_B_touch: sensors.B,
  keyassign_DAR6_C_touch: sensors.C,
  keyassign_DAR6_A_multi: buttons.A,
  keyassign_DAR6_B_multi: buttons.B,
  keyassign_DAR6_C_multi: buttons.C,
} as const;
