import { below, blob, carve, egg, hollow, melt, rod } from '../render/blob.ts';
import { curve, loft } from '../render/loft.ts';
import { join, place, refinish, type Solid } from '../render/solid.ts';
import { add, along, dot, onTable, pose, scale, sub, unit, type Vec } from '../render/vector.ts';
import { type BudShape, bud, type Lit, type Side } from './earbuds.ts';

const SIZE: Vec = [350, 190, 210];
const RIM = 20;

/** The open charging case. `inside` names the buds that lie in it, `lamp` the light on its front. */
export function openCase(
  shape: BudShape,
  inside: readonly Side[],
  { lit = {}, lamp = 'white' }: { lit?: Partial<Record<Side, Lit>>; lamp?: string } = {},
): Solid {
  const outline = egg(SIZE, [0, 0, 0], 3);
  const [width, , depth] = shape.size;
  const nest = (x: number) => egg([width + 12, 110, depth + 62], [x, RIM + 30, 6], 2.4);
  const base = carve(
    10,
    carve(14, outline, below([0, 1, 0], RIM)),
    hollow(melt(10, nest(-158), nest(158))),
  );
  const dome = carve(
    20,
    carve(10, outline, hollow(egg(scale(SIZE, 0.88), [0, 0, 0], 3))),
    below([0, -1, 0], -RIM - 4),
  );
  // The lid turns about its hinge at the back.
  const hinge: Vec = [0, RIM, -SIZE[2] * 0.92];
  const lidded = place(place(blob(dome, add(SIZE, [20, 20, 20])), pose({}, scale(hinge, -1))), {
    ...pose({ nod: -98 }),
    at: hinge,
  });
  const light = loft([
    { r: 11, z: -4, finish: lamp },
    { r: 10, z: 3, round: 3 },
    { r: 0, z: 4 },
  ]);
  const buds = inside.map((side) => {
    const x = side === 'L' ? -158 : 158;
    const lying = pose({ nod: -62, turn: 0, lean: side === 'L' ? 10 : -10 }, [x, RIM + 66, 4]);
    return place(bud(shape, side, lit[side]), lying);
  });
  // Each side's key goes by the name of its side.
  const marks = Object.fromEntries(
    buds.map(({ marks = {} }, i) => [inside[i], marks.button ?? marks.touch ?? [0, 0, 0]]),
  );
  const solid = join(
    refinish(blob(base, add(SIZE, [20, 20, 20])), { body: 'satin' }),
    refinish(lidded, { body: 'satin' }),
    place(light, pose({}, [0, -40, SIZE[2] - 1])),
    ...buds,
  );
  return place({ ...solid, marks }, onTable({ turn: -16, above: 30 }));
}

/** A finger whose tip rests on `tip`, bent at one joint, and that comes from `from`. */
export function finger(tip: Vec, joint: Vec, from: Vec): Solid {
  const path = curve([tip, joint, from], 30);
  const bones = path.slice(1).map((point, i) => {
    const thick = (k: number) => 46 + 44 * (k / path.length) ** 0.8;
    return rod(path[i] ?? point, point, thick(i), thick(i + 1));
  });
  const far = (axis: 0 | 1 | 2) => Math.max(...path.map((at) => Math.abs(at[axis]))) + 110;
  const back = unit(sub(path[4] ?? joint, tip));
  const above = unit(sub([0, 1, 0.35], scale(back, dot([0, 1, 0.35], back))));
  const onTip = along(above, add(tip, add(scale(back, 10), scale(above, 38))), back);
  return {
    ...join(
      blob(melt(10, ...bones), [far(0), far(1), far(2)], 'skin', 5),
      place(blob(egg([25, 34, 13]), [40, 50, 30], 'nail'), onTip),
    ),
    blockers: [{ at: tip, radius: 50 }],
    aloft: true,
  };
}
