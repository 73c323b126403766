/*
 * Builds a neckband as one bent collar with a thicker module at each end, trim where they meet,
 * keys on the left module and, if wanted, two buds on leads. The collar's sampled curve is the
 * common reference: modules, trim and keys find their places as shares of it, so a changed curve
 * carries them along. The leads start from fixed coordinates equal to the collar's ends and must
 * be changed with them. The whole is tilted last.
 */
import { curve, loft, sweep } from '../render/loft.ts';
import { join, place, type Solid } from '../render/solid.ts';
import { add, along, pose, scale, unit, type Vec } from '../render/vector.ts';
import { earTip } from './earbuds.ts';
import { knob } from './knob.ts';
import type { Lit } from './palette.ts';

export interface NeckbandShape {
  /** Thickness of the soft part and of the two modules at its ends. */
  band: number;
  module: number;
  /** Length of the modules, as a share of the whole band. */
  reach: number;
  /** Width against thickness: 1 is a cord, 2 a ribbon. */
  flat: number;
  square: number;
  bud: 'round' | 'long';
}

const budOn = (kind: NeckbandShape['bud']): Solid => {
  const [r, long] = kind === 'round' ? [62, 54] : [50, 92];
  return join(
    loft([
      { r: 0, z: -long - 4, finish: 'plate' },
      { r: r * 0.72, z: -long, round: 6, finish: 'trim' },
      { r: r * 0.8, z: -long + 2, round: 3, finish: 'body' },
      { r, z: -long + 14, round: 12, finish: 'body' },
      { r, z: -8, round: 10, finish: 'body' },
      { r: 42, z: 34, round: 14, finish: 'body' },
    ]),
    place(earTip(0.86), pose({}, [0, 0, 34])),
  );
};

export function neckband(shape: NeckbandShape, lit: Lit = {}, withBuds = true): Solid {
  const { band, module, reach, flat, square } = shape;
  // The collar lies open towards the viewer.
  const collar = curve([
    [-178, -330, 46],
    [-262, -170, 30],
    [-306, 20, 10],
    [-272, 214, -16],
    [-140, 338, -36],
    [0, 374, -44],
    [140, 338, -36],
    [272, 214, -16],
    [306, 20, 10],
    [262, -170, 30],
    [178, -330, 46],
  ]);
  const cutAt = (t: number) => collar[Math.round(t * (collar.length - 1))] ?? [0, 0, 0];
  // Both ends are included, and the rounding matches `cutAt`, so a module stops on the very point
  // where its trim sits: with 101 samples and a reach of 0.24 that is point 24.
  const piece = (from: number, to: number) =>
    collar.slice(Math.round(from * (collar.length - 1)), Math.round(to * (collar.length - 1)) + 1);
  const ends = [piece(0, reach), piece(1 - reach, 1)];
  const parts: Solid[] = [
    sweep(collar, { radius: band, width: flat, exponent: square, finish: 'shell', up: [0, 0, 1] }),
    ...ends.map((path) =>
      sweep(path, { radius: module, width: flat, exponent: square + 0.4, finish: 'body' }),
    ),
    ...[reach, 1 - reach].map((t) => {
      // The direction comes from the samples on either side, so 0.02 of the curve has to span at
      // least one sample step.
      const way = unit(add(cutAt(t + 0.01), scale(cutAt(t - 0.01), -1)));
      return sweep([add(cutAt(t), scale(way, -5)), cutAt(t), add(cutAt(t), scale(way, 5))], {
        radius: module + 2,
        width: flat,
        exponent: square + 0.4,
        finish: 'trim',
      });
    }),
  ];
  for (const side of withBuds ? [-1, 1] : []) {
    // The sign mirrors x but also staggers the height: the bud at x -84 hangs at y -12, the one at
    // 84 at -80.
    const home: Vec = [side * 84, -46 - side * 34, 70];
    const way = unit([side * 0.62, 0.5, 0.62]);
    parts.push(place(budOn(shape.bud), along(way, home)));
    // Ends the lead inside the housing, whose back lies at -54 or -92 on the same axis, so no
    // loose end shows.
    const tail = add(home, scale(way, shape.bud === 'round' ? -40 : -80));
    parts.push(
      sweep(
        curve([
          [side * 178, -330, 46],
          [side * 146, -390, 56],
          [side * 74, -372, 62],
          [side * 40, -250, 52],
          add(tail, [side * -14, -70, -16]),
          tail,
        ]),
        { radius: 6.5, finish: 'shell' },
      ),
    );
  }
  const keys = ends[0] ?? [];
  const spot = (t: number) => keys[Math.round(t * (keys.length - 1))] ?? [0, 0, 0];
  const button = (t: number, finish = 'key', long = 1) => {
    const at = add(spot(t), [0, 0, module * 0.97]);
    const way = unit(add(spot(Math.min(1, t + 0.1)), scale(spot(Math.max(0, t - 0.1)), -1)));
    const pose3 = along([0, 0, 1], at, way);
    return place(
      loft(knob(17, 10, finish), {
        height: long,
        width: 0.9 * Math.min(1, flat + 0.2),
        exponent: 2.6,
        fine: 1.2,
      }),
      pose3,
    );
  };
  // The shares 0.28 and 0.66 return in the marks below and have to change with them. An unlit key
  // passes undefined, which brings in the default finish 'key'.
  parts.push(button(0.28, lit.multi, 1.5), button(0.66, lit.plusminus, 2.6));
  const top = [0, 0, module + 9] as const;
  const marks = {
    multi: add(spot(0.28), top),
    plusminus: add(spot(0.66), top),
    // The left module fills a close look at the keys.
    focus: spot(0.48),
    rim: spot(1),
  };
  return place({ ...join(...parts), marks }, pose({ nod: -22, turn: 8, lean: -6 }));
}
