/*
 * Builds a speaker from a lofted body, either a tube laid on its side or an upright box, with
 * cloth woven into its facets. The two kinds have their own bodies but share the row of four keys,
 * the letter and the final turn on the table. Keys and marks are set in the same coordinates as
 * the body, before that turn.
 */
import { loft, sweep } from '../render/loft.ts';
import { join, place, type Solid } from '../render/solid.ts';
import { add, onTable, type Pose, pose, upwards, type Vec } from '../render/vector.ts';
import { knob } from './knob.ts';
import { letterMark } from './mark.ts';
import type { Lit } from './palette.ts';

export interface SpeakerShape {
  /** Half the width, height and depth. */
  size: Vec;
  square: number;
  kind: 'tube' | 'box';
}

/** Cloth: threads that lie over and under each other. */
function woven(solid: Solid, around: number): Solid {
  // Relies on the facets lying row after row with `around` in each. Blocks of two by two form a
  // chequerboard: with 331 in a row, facet 334 is row 1, column 3, whose halves 0 and 1 add up to
  // an odd number, so it stays cloth.
  const facets = solid.facets.map((facet, i) => {
    const [row, column] = [Math.floor(i / around), i % around];
    const over = (Math.floor(row / 2) + Math.floor(column / 2)) % 2 === 0;
    return facet.finish === 'cloth' && over ? { ...facet, finish: 'thread' } : facet;
  });
  return { ...solid, facets };
}

const key = (at: Vec, finish: string): Solid =>
  place(loft(knob(19, 6, finish)), { axes: upwards, at });

/**
 * Turns the loft's own z axis to the right, so that the tube's length runs along x.
 */
const lying: Pose = {
  axes: [
    [0, 0, -1],
    [0, 1, 0],
    [1, 0, 0],
  ],
  at: [0, 0, 0],
};

export function speaker(
  { size: [width, height, depth], square, kind }: SpeakerShape,
  lit: Lit = {},
): Solid {
  const marks: Record<string, Vec> = {};
  const parts: Solid[] = [];
  const section = { exponent: square, width: depth / height, height: 1 };
  if (kind === 'tube') {
    // The cap swells to z 30 and dips to 18 for its recessed middle. It is placed 30 short of the
    // half width, so with a `width` of 390 it reaches exactly 390.
    const end = () =>
      loft(
        [
          { r: height * 1.0, z: 0, finish: 'trim' },
          { r: height * 1.03, z: 2, round: 2, finish: 'trim' },
          { r: height * 1.03, z: 12, round: 4, finish: 'body' },
          { r: height * 0.9, z: 30, round: 12, finish: 'body' },
          { r: height * 0.72, z: 22, round: 8, finish: 'rubber' },
          { r: height * 0.5, z: 18, round: 10, finish: 'plate' },
          { r: height * 0.42, z: 24, round: 6, finish: 'plate' },
          { r: 0, z: 26 },
        ],
        section,
      );
    const body = loft(
      [
        { r: height, z: -width + 30, finish: 'cloth' },
        { r: height, z: width - 30 },
      ],
      section,
    );
    const around = Math.ceil((2 * Math.PI * height) / 3);
    parts.push(place(woven(body, around), lying));
    parts.push(place(end(), { ...lying, at: [width - 30, 0, 0] }));
    parts.push(
      place(end(), {
        axes: [
          [0, 0, 1],
          [0, 1, 0],
          [-1, 0, 0],
        ],
        at: [-width + 30, 0, 0],
      }),
    );
    // The strip with the keys along the top.
    parts.push(
      sweep(
        [-0.5, -0.25, 0, 0.25, 0.5].map((t): Vec => [t * width * 1.5, height + 4, 0]),
        { radius: 30, width: 0.28, exponent: 3, finish: 'rubber', up: [0, 0, 1] },
      ),
    );
  } else {
    const box = loft(
      [
        { r: 0, z: -height, finish: 'rubber' },
        { r: 0.86 * width, z: -height, round: 14, finish: 'rubber' },
        { r: width, z: -height + 34, round: 22, finish: 'cloth' },
        { r: width, z: height - 34, round: 22, finish: 'body' },
        { r: 0.86 * width, z: height, round: 16, finish: 'body' },
        { r: 0, z: height + 3 },
      ],
      { exponent: square, width: 1, height: depth / width },
    );
    const around = Math.ceil((2 * Math.PI * width) / 3);
    parts.push(place(woven(box, around), { axes: upwards, at: [0, 0, 0] }));
  }
  // The tube's strip stands about 12.4 above the body, 4 plus 0.28 of its radius 30, so the keys
  // start just over it.
  const top = kind === 'tube' ? height + 13 : height + 2;
  const gap = kind === 'tube' ? 84 : 62;
  // The names serve `lit` and the marks alike. The row is centred: with a gap of 84 the keys stand
  // at -126, -42, 42 and 126.
  for (const [i, name] of ['power', 'minus', 'multi', 'plus'].entries()) {
    const at: Vec = [(i - 1.5) * gap, top, kind === 'tube' ? 0 : depth * 0.1];
    parts.push(key(at, lit[name] ?? 'button'));
    marks[name] = add(at, [0, 8, 0]);
  }
  const front = kind === 'tube' ? height + 1 : depth + 2;
  parts.push(
    place(letterMark(1.7, 'steel'), pose({}, [0, kind === 'tube' ? -10 : -height * 0.55, front])),
  );
  return place(
    { ...join(...parts), marks },
    onTable({ turn: kind === 'tube' ? -17 : -28, above: 15 }),
  );
}
