/*
 * Turns a stroke of a few points into a thin swept solid, laid wherever the caller's `at` puts it.
 * The stroke is divided before `at` is applied, so a print can follow a curved surface instead of
 * running straight from corner to corner.
 */
import { sweep } from '../render/loft.ts';
import type { Solid } from '../render/solid.ts';
import { mix, scale, type Vec } from '../render/vector.ts';

/** Small prints on the devices; the maker's mark is an N in one stroke. */
const prints = {
  letter: {
    line: [
      [-15, -17, 0],
      [-15, 17, 0],
      [15, -17, 0],
      [15, 17, 0],
    ],
    radius: 3,
  },
  bar: {
    line: [
      [-30, 0, 0],
      [30, 0, 0],
    ],
    radius: 4,
  },
  dot: {
    line: [
      [-2, 0, 0],
      [2, 0, 0],
    ],
    radius: 7,
  },
} satisfies Record<string, { line: readonly Vec[]; radius: number }>;

export type Mark = keyof typeof prints;

/** Prints a mark where `at` puts each of its points. */
export function print(mark: Mark, at: (point: Vec) => Vec, finish = 'print'): Solid {
  const { line, radius } = prints[mark] as { line: readonly Vec[]; radius: number };
  const fine = line.flatMap((point, i) => {
    const next = line[i + 1] ?? point;
    // Steps are at most 3 units long and leave out their end: the bar's 60 units give 20 points,
    // and its last point, having no successor, adds itself once.
    const count = Math.max(1, Math.ceil(Math.hypot(next[0] - point[0], next[1] - point[1]) / 3));
    return Array.from({ length: count }, (_, k) => at(mix(point, next, k / count)));
  });
  return { ...sweep(fine, { radius, finish }), blockers: [] };
}

export const letterMark = (size: number, finish = 'print') =>
  print('letter', (point) => scale(point, size), finish);
