/** The frequencies that all pictures of an equalizer share, in hertz. */
import { range } from '../../../Utils/Converters';

/** A sixth of an octave apart. */
const ANCHORS = [
  20, 22, 25, 28, 31.5, 36, 40, 45, 50, 56, 63, 71, 80, 90, 100, 110, 125, 140, 160, 180, 200, 224,
  250, 280, 315, 355, 400, 450, 500, 560, 630, 710, 800, 900, 1000, 1120, 1250, 1400, 1600, 1800,
  2000, 2240, 2500, 2800, 3150, 3550, 4000, 4500, 5000, 5600, 6300, 7100, 8000, 9000, 10000, 11200,
  12500, 14000, 16000, 18000, 20000,
];
const PER_ANCHOR = 8;

export const labelTable = [20, 50, 100, 500, 1000, 5000, 10000, 20000];
/** The strong grid lines, and the faint ones between them. */
export const axisTable = [20, 100, 1000, 10000, 20000];
export const subAxisTable = [10, 100, 1000]
  .flatMap((decade) => [2, 3, 4, 5, 6, 7, 8, 9].map((multiple) => multiple * decade))
  .filter((freq) => freq > 20);

/** In a rising table; the first of two that are equally near. */
export function nearestIndex(table: readonly number[], value: number): number {
  const above = table.findIndex((entry) => entry >= value);
  if (above < 0) return table.length - 1;
  const [low = -Infinity, high = value] = [table[above - 1], table[above]];
  return value - low <= high - value ? above - 1 : above;
}

function rounded(freq: number): number {
  if (freq < 32) return Math.round(freq * 10) / 10;
  const unit = freq < 71 ? 0.5 : freq < 1000 ? 1 : freq < 10000 ? 10 : 100;
  return Math.round(freq / unit) * unit;
}

function makeGrid(): number[] {
  const grid = range((ANCHORS.length - 1) * PER_ANCHOR + 1).map((index) => {
    const anchor = Math.floor(index / PER_ANCHOR);
    const [from = 0, to = from] = ANCHORS.slice(anchor, anchor + 2);
    return rounded(from + ((to - from) * (index % PER_ANCHOR)) / PER_ANCHOR);
  });
  for (const line of subAxisTable) grid[nearestIndex(grid, line)] = line;
  return grid;
}

/** The 481 frequencies at which a response is computed; pictures space them evenly. */
export const fullReferenceTable: readonly number[] = makeGrid();

/** What the frequency of a parametric band can be. */
export const frequencyStepTable = [
  20, 22, 25, 28, 31, 33, 37, 41, 44, 49, 55, 62, 65, 73, 82, 92, 100, 110, 123, 137, 147, 165, 183,
  196, 220, 247, 268, 294, 315, 349, 392, 440, 500, 587, 630, 699, 784, 820, 880, 940, 1000, 1090,
  1175, 1250, 1397, 1568, 1760, 2000, 2350, 2637, 2900, 3126, 3520, 4000, 4698, 5274, 5800, 6300,
  7040, 8000, 9000, 10000, 11175, 12500, 14080, 16000, 18300, 20000,
];
