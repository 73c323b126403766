import {
  below,
  blob,
  carve,
  cut,
  egg,
  type Field,
  meet,
  melt,
  plate,
  rod,
  trim,
} from '../render/blob.ts';
import { curve, loft, sweep } from '../render/loft.ts';
import { join, mirror, place, type Solid } from '../render/solid.ts';
import {
  add,
  along,
  type Pose,
  pose,
  scale,
  sub,
  unit,
  upwards,
  type Vec,
} from '../render/vector.ts';
import { knob } from './knob.ts';
import { type Mark, print } from './mark.ts';
import type { Lit } from './palette.ts';

/** What sets one pair of earbuds apart from the next. */
export interface BudShape {
  /** Half the width, height and depth of the housing. */
  size: Vec;
  /** 2 is round, 4 nearly a box. */
  square: number;
  /** How far the ear tip leans forward, in degrees. */
  nozzle: number;
  /** The outer face: how much of it the plate covers, and how far it bulges (or dips). */
  face: { inset: number; dome: number; finish: 'plate' | 'gloss' | 'body' | 'trim' };
  /** Thickness of the accent ring round the plate. */
  ring?: number;
  /** Length of the stem below the housing. */
  stem?: number;
  /** A rubber wing that holds the bud in the ear. */
  fin?: boolean;
  /** A separate button on the upper edge, or in the middle of the plate. */
  button?: 'top' | 'middle';
  /** What is printed on the plate; the maker's letter when not given. */
  mark?: Mark;
}

/** For pictures that serve several models. */
export const plainBud: BudShape = {
  size: [128, 128, 104],
  square: 2.2,
  nozzle: 30,
  face: { inset: 0.84, dome: 10, finish: 'plate' },
  mark: 'dot',
};

export type Side = 'L' | 'R';

/** Axes of parts that look to the back. */
const backwards: Pose['axes'] = [
  [1, 0, 0],
  [0, -1, 0],
  [0, 0, -1],
];

export const earTip = (size: number): Solid =>
  loft([
    { r: 44, z: -34, finish: 'shell' },
    { r: 42, z: 30, round: 6, finish: 'joint' },
    { r: 36, z: 34, finish: 'rubber' },
    { r: 66 * size, z: 16, round: 6, finish: 'rubber' },
    { r: 85 * size, z: 28, round: 14, finish: 'rubber' },
    { r: 80 * size, z: 66, round: 34, finish: 'rubber' },
    { r: 52 * size, z: 104, round: 20, finish: 'rubber' },
    { r: 34, z: 108, round: 6, finish: 'rubber' },
    { r: 31, z: 92, finish: 'mesh' },
    { r: 0, z: 94 },
  ]);

/** The bodies that a housing is grown from, and where its nozzle points. */
function housing({ size, square, nozzle, stem = 0 }: BudShape) {
  const [width, height, depth] = size;
  const lean = (nozzle * Math.PI) / 180;
  const way = unit([Math.sin(lean), 0.22, -Math.cos(lean)]);
  const body = egg(size, [0, 0, 0], square);
  const flat = below([0, 0, 1], depth * 0.74);
  const shell = carve(30, body, flat);
  const neck = rod(
    scale(way, depth * 0.35),
    scale(way, depth + 42),
    Math.min(width, height) * 0.62,
    50,
  );
  // Flattened last: where bodies grow together they also swell.
  const head = carve(30, melt(62, body, neck), flat);
  if (!stem) return { way, shell, whole: head };
  const z = depth * 0.28;
  const leg = rod([0, -height * 0.3, z], [0, -height - stem, z], 50);
  return { way, shell, whole: melt(34, head, carve(14, leg, below([0, 0, 1], depth * 0.66))) };
}

/** The plate of the outer face with its ring and its print. */
function outerFace(shape: BudShape, shell: Field, side: Side, lit: Lit) {
  const { face, size, ring, mark = 'letter' } = shape;
  const [width, height, depth] = size;
  const base = depth * 0.62;
  const line = cut(shell, base);
  // A dip must not reach below the flat of the housing.
  const rise = depth * 0.12 + 3 + Math.max(0, -face.dome);
  const at = (x: number, y: number): Vec => {
    const far = Math.hypot(x / (width * face.inset), y / (height * face.inset));
    return [x, y, base + rise + face.dome * (1 - Math.min(1, far) ** 2) + 1];
  };
  const middle: Vec = [0, 0, base];
  const rim = line.map((point) =>
    add(middle, add(scale(sub(point, middle), face.inset + 0.012), [0, 0, rise - 3])),
  );
  // The left bud is a mirrored right one; its letter must still read as one.
  const readable = side === 'R' ? 1 : -1;
  const solid = join(
    plate(line, {
      inset: face.inset,
      dome: face.dome,
      lift: rise,
      edge: 9,
      finish: lit.touch ?? face.finish,
    }),
    trim(rim, { radius: ring ?? 4, finish: ring ? 'trim' : 'body' }),
    print(mark, ([x, y]) => at(x * readable, y), lit.touch ? 'joint' : 'print'),
  );
  return { solid, centre: at(0, 0) };
}

/** Charging contacts on the inner side, the opening of the microphone on the outer one. */
function fittings({ size: [width, height] }: BudShape, whole: Field): Solid[] {
  const pin = loft([
    { r: 11, z: -6, finish: 'pin' },
    { r: 11, z: 3, round: 3 },
    { r: 0, z: 4 },
  ]);
  const contacts = [-46, -16].map((y) => {
    const at = meet(whole, [-width * 0.5, y, -400], [-width * 0.5, y, 0]);
    return place(pin, { axes: backwards, at });
  });
  const slot = meet(whole, [width * 0.62, -height * 0.86, 400], [width * 0.5, -height * 0.6, 0]);
  const opening = [add(slot, [-9, -4, 0]), slot, add(slot, [9, 5, 0])];
  return [...contacts, sweep(opening, { radius: 3.6, finish: 'joint' })];
}

const wing = ([width, height, depth]: Vec): Solid =>
  sweep(
    curve([
      [-width * 0.3, height * 0.8, -depth * 0.1],
      [0, height + 30, -depth * 0.2],
      [width * 0.62, height + 34, -depth * 0.3],
      [width + 14, height * 0.62, -depth * 0.25],
      [width * 0.84, height * 0.1, -depth * 0.1],
    ]),
    { radius: (t) => 13 + 7 * Math.sin(t * Math.PI), finish: 'rubber' },
  );

function rightBud(shape: BudShape, side: Side, lit: Lit): Solid {
  const { size, stem = 0, button } = shape;
  const [width, height, depth] = size;
  const { way, shell, whole } = housing(shape);
  const face = outerFace(shape, shell, side, lit);
  const parts = [
    blob(whole, [width + 70, height + stem + 60, depth + 110]),
    place(earTip(1), along(way, scale(way, depth + 52))),
    face.solid,
    ...fittings(shape, whole),
  ];
  const marks: Record<string, Vec> = { touch: face.centre };
  // The joint between the outer and the inner half of the housing.
  if (!stem) parts.push(trim(cut(whole, depth * 0.16), { radius: 2.2, finish: 'joint' }));
  if (shape.fin) parts.push(wing(size));
  if (button === 'top') {
    const at = meet(whole, [0, 500, depth * 0.22], [0, 0, depth * 0.22]);
    const pill = loft(knob(30, 13, lit.button ?? 'button'), { width: 1.5, height: 0.72 });
    parts.push(place(pill, { axes: upwards, at }));
    marks.button = add(at, [0, 14, 0]);
  }
  if (button === 'middle') {
    parts.push(place(loft(knob(44, 9, lit.button ?? 'button')), pose({}, face.centre)));
    marks.button = add(face.centre, [0, 0, 9]);
  }
  const blockers = [
    { at: [0, 0, 0] as Vec, radius: Math.min(width, height, depth) * 0.9 },
    { at: scale(way, depth + 112), radius: 74 },
  ];
  if (stem) blockers.push({ at: [0, -height - stem * 0.5, depth * 0.3], radius: 40 });
  return { ...join(...parts), blockers, marks };
}

/** One earbud as worn: z points out of the ear, y up, x to the front (R) or to the back (L). */
export const bud = (shape: BudShape, side: Side, lit: Lit = {}): Solid =>
  side === 'R' ? rightBud(shape, side, lit) : mirror(rightBud(shape, side, lit));

/** A pair as on a shop's page: one shows its face, the other the side that goes into the ear. */
export function pair(shape: BudShape, lit: Lit = {}): Solid[] {
  const [width, height] = shape.size;
  const stem = shape.stem ?? 0;
  const [x, y] = stem ? [width * 0.96, height * 0.42] : [width * 0.58, height * 0.72];
  return [
    place(bud(shape, 'R', lit), pose({ turn: -150, nod: 6, lean: 12 }, [x, y + stem / 2, -260])),
    place(bud(shape, 'L', lit), pose({ turn: 26, nod: 12, lean: -8 }, [-x, -y + stem / 2, 140])),
  ];
}

/** Both outer faces side by side, as the wearer's two sides. */
export function faces(shape: BudShape, lit: Lit = {}): Solid[] {
  const apart = shape.size[0] + 120;
  const turned = (side: Side) =>
    place(
      bud(shape, side, lit),
      pose({ turn: side === 'L' ? 22 : -22, nod: 14 }, [side === 'L' ? -apart : apart, 0, 0]),
    );
  return [turned('L'), turned('R')];
}

/** One bud alone, turned so that its face and its upper edge are in view. */
export const single = (shape: BudShape, side: Side, lit: Lit = {}): Solid =>
  place(
    bud(shape, side, lit),
    pose({ turn: side === 'L' ? 24 : -24, nod: 20, lean: side === 'L' ? -6 : 6 }),
  );
