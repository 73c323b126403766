import { curve, loft, sweep } from '../render/loft.ts';
import { join, place, type Solid } from '../render/solid.ts';
import {
  add,
  along,
  cross,
  onTable,
  type Pose,
  placed,
  scale,
  unit,
  type Vec,
} from '../render/vector.ts';
import { knob } from './knob.ts';
import { letterMark } from './mark.ts';
import type { Lit } from './palette.ts';

export interface HeadphoneShape {
  /** Half the width and height of a cup. */
  cup: readonly [number, number];
  /** 2 is round, 4 nearly a box. */
  square: number;
  /** How far the shell stands out from the cushion. */
  depth: number;
  face: 'flat' | 'metal' | 'dish' | 'cone' | 'ring';
  /** A fork of metal round the cup, or an arm that ends in its upper edge. */
  yoke: 'fork' | 'arm';
  /** Half the width of the headband, front to back. */
  band: number;
  bandFinish?: 'leather' | 'body' | 'steel';
}

const faces = {
  flat: [
    { r: 0.8, z: 1, round: 10, finish: 'plate' },
    { r: 0, z: 1.02 },
  ],
  metal: [
    { r: 0.84, z: 0.86, round: 8, finish: 'steel' },
    { r: 0.2, z: 1.04, round: 10, finish: 'steel' },
    { r: 0, z: 1.04 },
  ],
  dish: [
    { r: 0.86, z: 1, round: 10, finish: 'trim' },
    { r: 0.81, z: 1.01, round: 2, finish: 'plate' },
    { r: 0.7, z: 0.86, round: 8, finish: 'plate' },
    { r: 0, z: 0.8 },
  ],
  cone: [
    { r: 0.62, z: 1.05, round: 30, finish: 'trim' },
    { r: 0.57, z: 1.07, round: 1, finish: 'plate' },
    { r: 0, z: 1.1 },
  ],
  ring: [
    { r: 0.88, z: 0.96, round: 16, finish: 'body' },
    { r: 0.6, z: 1, round: 2, finish: 'trim' },
    { r: 0.55, z: 1.04, round: 3, finish: 'trim' },
    { r: 0.5, z: 1, round: 2, finish: 'gloss' },
    { r: 0, z: 1.01 },
  ],
} as const;

/** One cup: z points away from the head. */
function cup({ cup: [width, height], square, depth, face }: HeadphoneShape): Solid {
  const size = Math.max(width, height);
  const shell = faces[face].map((station) => ({
    ...station,
    r: station.r * size,
    z: station.z * depth,
  }));
  return loft(
    [
      { r: 0, z: -52, finish: 'joint' },
      { r: size * 0.5, z: -52, round: 6, finish: 'leather' },
      { r: size * 0.56, z: -92, round: 20, finish: 'leather' },
      { r: size * 0.92, z: -94, round: 34, finish: 'leather' },
      { r: size * 1.02, z: -54, round: 26, finish: 'leather' },
      { r: size * 0.99, z: -6, round: 12, finish: 'joint' },
      { r: size * 0.93, z: -4, finish: 'joint' },
      { r: size * 0.93, z: 2, finish: 'body' },
      { r: size, z: 3, round: 4, finish: 'body' },
      { r: size * 0.98, z: depth * 0.55, round: 14, finish: 'body' },
      ...shell,
    ],
    { exponent: square, width: width / size, height: height / size },
  );
}

/** Where the rim of a cup lies at an angle, and which way it faces there. */
function rim({ cup: [width, height], square }: HeadphoneShape, degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  const bend = (value: number) => Math.sign(value) * Math.abs(value) ** (2 / square);
  const [x, y] = [width * bend(Math.cos(angle)), height * bend(Math.sin(angle))];
  const slope = (value: number, half: number) =>
    (Math.sign(value) * Math.abs(value / half) ** (square - 1)) / half;
  return { at: [x, y, 0] as Vec, out: unit([slope(x, width), slope(y, height), 0]) };
}

/** The keys sit on the rear rim of the left cup: a round one, and a rocker below it. */
const keys = { multi: { angle: 4, long: 1 }, plusminus: { angle: -30, long: 2.5 } } as const;

function key(shape: HeadphoneShape, name: keyof typeof keys, finish = 'key'): Solid {
  const { at, out } = rim(shape, keys[name].angle);
  const button = loft(knob(19, 12, finish), { height: keys[name].long, exponent: 2.6 });
  // Its long side follows the rim.
  const onRim = { axes: [[0, 0, -1], cross(out, [0, 0, -1]), out] as const, at };
  const solid = place(button, { ...onRim, at: add(at, [0, 0, shape.depth * 0.36]) });
  return { ...solid, marks: { [name]: add(at, add(scale(out, 13), [0, 0, shape.depth * 0.36])) } };
}

/** One cup with its print, and the fork that some hang in. */
function side(shape: HeadphoneShape, out: Pose, hand: -1 | 1): Solid[] {
  const { cup: size, depth, face, yoke } = shape;
  const [width, height] = size;
  const print = placed(out, [0, 0, depth * (face === 'dish' ? 0.82 : 1.04) + 2]);
  const parts = [
    place(cup(shape), out),
    place(letterMark(1.5, face === 'metal' ? 'joint' : 'print'), { ...out, at: print }),
  ];
  if (yoke === 'fork') {
    const arc = Array.from({ length: 61 }, (_, i): Vec => {
      const angle = ((i - 5) / 50) * Math.PI;
      const [x, y] = [Math.cos(angle) * (width + 17), Math.sin(angle) * (height + 20)];
      return placed(out, [x, y, depth * 0.24]);
    });
    parts.push(sweep(curve(arc), { radius: 8, width: 1.5, finish: 'steel', up: [hand, 0, 0] }));
  }
  return parts;
}

/** The arm between a cup and the headband. */
function slider({ cup, depth, yoke, band }: HeadphoneShape, out: Pose, hand: -1 | 1): Solid {
  const from = placed(out, [0, cup[1] * (yoke === 'fork' ? 1.08 : 0.72), depth * 0.3]);
  const path = curve([from, add(from, [hand * 2, 70, 0]), add(from, [hand * -8, 150, 0])]);
  return sweep(path, { radius: band * 0.5, width: 0.2, exponent: 3, finish: 'steel' });
}

/** Half the distance between the cups. */
const HALF = 262;

function headband({ cup: [, height], band, bandFinish = 'leather' }: HeadphoneShape): Solid[] {
  const [foot, top] = [height + 70, height * 0.2 + 505];
  const arc = (lift: number, from: number, to: number) =>
    curve(
      Array.from({ length: 49 }, (_, i): Vec => {
        const angle = ((from + ((to - from) * i) / 48) * Math.PI) / 180;
        const rise = Math.sign(Math.sin(angle)) * Math.abs(Math.sin(angle)) ** 0.92;
        return [-Math.cos(angle) * (HALF + 20 + lift), foot + rise * (top - foot + lift), 0];
      }),
    );
  return [
    sweep(arc(8, -4, 184), { radius: band, width: 0.3, exponent: 2.8, finish: 'body' }),
    sweep(arc(-10, 26, 154), {
      radius: (t) => band * (0.82 + 0.14 * Math.sin(t * Math.PI)),
      width: 0.46,
      exponent: 2.4,
      finish: bandFinish,
    }),
  ];
}

const [LEFT, RIGHT] = ([-1, 1] as const).map((hand) =>
  along([hand, -0.06, 0.1], [hand * HALF, 0, 0]),
) as [Pose, Pose];

const inView = onTable({ turn: 38, above: 8 });

/** The left cup, which carries the keys. */
const leftCup = (shape: HeadphoneShape, lit: Lit): Solid =>
  join(
    ...side(shape, LEFT, -1),
    place(key(shape, 'multi', lit.multi), LEFT),
    place(key(shape, 'plusminus', lit.plusminus), LEFT),
  );

export const headphoneKeys = (shape: HeadphoneShape, lit: Lit): Solid =>
  place(leftCup(shape, lit), inView);

export const headphones = (shape: HeadphoneShape, lit: Lit = {}): Solid =>
  place(
    join(
      leftCup(shape, lit),
      ...side(shape, RIGHT, 1),
      slider(shape, LEFT, -1),
      slider(shape, RIGHT, 1),
      ...headband(shape),
    ),
    inView,
  );
