import { below, blob, carve, egg, hollow, melt, rod } from '../render/blob.ts';
import { loft } from '../render/loft.ts';
import { join, place, refinish, type Solid } from '../render/solid.ts';
import { add, onTable, pose, scale, type Vec } from '../render/vector.ts';
import { type BudShape, bud, type Side } from './earbuds.ts';

const SIZE: Vec = [350, 190, 210];
const RIM = 20;

/** The open charging case. `inside` names the buds that lie in it. */
export function openCase(shape: BudShape, inside: readonly Side[]): Solid {
  const outline = egg(SIZE, [0, 0, 0], 3);
  const [width, , depth] = shape.size;
  const nest = (x: number) => egg([width + 12, 110, depth + 62], [x, RIM + 30, 6], 2.4);
  const base = carve(
    10,
    carve(14, outline, below([0, 1, 0], RIM)),
    hollow(melt(10, nest(-158), nest(158))),
  );
  const dome = carve(
    12,
    carve(10, outline, hollow(egg(scale(SIZE, 0.9), [0, 0, 0], 3))),
    below([0, -1, 0], -RIM - 4),
  );
  // The lid turns about its hinge at the back.
  const hinge: Vec = [0, RIM, -SIZE[2] * 0.92];
  const lidded = place(place(blob(dome, add(SIZE, [20, 20, 20])), pose({}, scale(hinge, -1))), {
    ...pose({ nod: -98 }),
    at: hinge,
  });
  const lamp = loft([
    { r: 9, z: -4, finish: 'yellow' },
    { r: 8, z: 3, round: 3 },
    { r: 0, z: 4 },
  ]);
  const buds = inside.map((side) => {
    const x = side === 'L' ? -158 : 158;
    const lying = pose({ nod: -62, turn: 0, lean: side === 'L' ? 10 : -10 }, [x, RIM + 66, 4]);
    return place(bud(shape, side), lying);
  });
  const solid = join(
    refinish(blob(base, add(SIZE, [20, 20, 20])), { body: 'satin' }),
    refinish(lidded, { body: 'satin' }),
    place(lamp, pose({}, [0, -40, SIZE[2] - 1])),
    ...buds,
  );
  const marks = {
    L: [-158, RIM + 150, 20] as Vec,
    R: [158, RIM + 150, 20] as Vec,
  };
  return place({ ...solid, marks }, onTable({ turn: -16, above: 30 }));
}

/** A finger whose tip rests on `tip` and that comes from `from`. */
export function finger(tip: Vec, from: Vec, bend: Vec = [0, 0, 0]): Solid {
  const knuckle = add(add(scale(tip, 0.5), scale(from, 0.5)), bend);
  const near = add(scale(tip, 0.72), add(scale(knuckle, 0.28), scale(bend, 0.12)));
  const flesh = melt(
    26,
    rod(tip, near, 50, 58),
    rod(near, knuckle, 58, 60),
    rod(knuckle, from, 62, 74),
  );
  const far = [0, 1, 2].map((i) =>
    Math.max(...[tip, knuckle, from].map((at) => Math.abs(at[i as 0 | 1 | 2]))),
  );
  const reach = add([far[0] ?? 0, far[1] ?? 0, far[2] ?? 0], [90, 90, 90]);
  return { ...blob(flesh, reach, 'skin', 5), blockers: [{ at: tip, radius: 50 }] };
}
