/*
 * Models two buds hanging on one cord with a box of three keys. The loop places each bud and notes
 * where its strain relief ends; the cord then runs between those ends, and the box is a thicker
 * sweep over a stretch of the same points. The places of the keys go out as marks for pointing a
 * finger or a close look.
 */
import { curve, loft, sweep } from '../render/loft.ts';
import { join, place, type Solid } from '../render/solid.ts';
import { add, along, pose, scale, unit, type Vec } from '../render/vector.ts';
import { earTip } from './earbuds.ts';
import { knob } from './knob.ts';
import type { Lit } from './palette.ts';

export interface CordedShape {
  /** Radius and length of the housings. */
  barrel: readonly [number, number];
  /**
   * How many of the cord's points the key box covers, not a length in drawing units.
   */
  remote: number;
}

/**
 * Stations run from back to front, so the length must exceed 24, or the body would end behind its
 * own start.
 */
const barrelBud = ([r, long]: CordedShape['barrel']): Solid =>
  join(
    loft([
      { r: 0, z: -long + 4, finish: 'plate' },
      { r: r * 0.8, z: -long, round: 4, finish: 'trim' },
      { r: r * 0.94, z: -long, round: 4, finish: 'trim' },
      { r, z: -long + 10, round: 3, finish: 'body' },
      { r, z: -14, round: 3, finish: 'trim' },
      { r: r * 1.03, z: -12, round: 2, finish: 'trim' },
      { r: r * 1.03, z: 2, round: 2, finish: 'shell' },
      { r: 46, z: 44, round: 16, finish: 'shell' },
    ]),
    place(earTip(0.95), pose({}, [0, 0, 46])),
  );

/** Two buds on one cord, with the key box in it. */
export function corded({ barrel, remote }: CordedShape, lit: Lit = {}): Solid {
  const parts: Solid[] = [];
  const ends: Vec[] = [];
  for (const side of [-1, 1]) {
    const home: Vec = [side * 170, 210 + side * 44, side * -40];
    const way = unit([side * 0.7, 0.42, 0.6]);
    parts.push(place(barrelBud(barrel), along(way, home)));
    // The strain relief leaves the housing downwards.
    const root = add(home, scale(way, -barrel[1] * 0.55));
    const foot = add(root, [side * -6, -barrel[0] - 70, 0]);
    parts.push(sweep(curve([root, foot]), { radius: (t) => 15 - 6 * t, finish: 'rubber' }));
    ends.push(foot);
  }
  // The loop takes side -1 first, so the first foot is the left one.
  const [left = [0, 0, 0], right = [0, 0, 0]] = ends as [Vec, Vec];
  const cord = curve([
    left,
    add(left, [-26, -130, 0]),
    [-216, -210, 10],
    [-132, -352, 16],
    [24, -398, 20],
    [170, -330, 16],
    [232, -180, 10],
    add(right, [30, -130, 0]),
    right,
  ]);
  parts.push(sweep(cord, { radius: 7.5, finish: 'shell' }));
  const at = Math.round(cord.length * 0.1);
  const box = cord.slice(at, at + remote);
  parts.push(sweep(box, { radius: 24, width: 0.8, exponent: 3, finish: 'body' }));
  const marks: Record<string, Vec> = {};
  for (const [i, name] of ['plus', 'multi', 'minus'].entries()) {
    // The keys sit at 0.2, 0.5 and 0.8 of the box: among 21 points, at indexes 4, 10 and 16.
    const at = box[Math.round((0.2 + 0.3 * i) * (box.length - 1))] ?? left;
    parts.push(place(loft(knob(12, 6, lit[name] ?? 'trim')), pose({}, add(at, [0, 0, 22]))));
    marks[name] = at;
  }
  // The key box fills a close look at the keys.
  marks.focus = marks.multi ?? left;
  // Its distance from the focus, 150, sets how much a close look takes in.
  marks.rim = add(marks.focus, [150, 0, 0]);
  return place({ ...join(...parts), marks }, pose({ nod: -8 }));
}
