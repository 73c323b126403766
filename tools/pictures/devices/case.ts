import { below, blob, carve, egg, hollow, melt } from '../render/blob.ts';
import { loft } from '../render/loft.ts';
import { join, place, type Solid } from '../render/solid.ts';
import { add, onTable, pose, scale, type Vec } from '../render/vector.ts';
import { type BudShape, bud, type Side } from './earbuds.ts';
import type { Lit } from './palette.ts';

const SIZE: Vec = [350, 190, 210];
const RIM = 20;

interface CaseView {
  lit?: Partial<Record<Side, Lit>>;
  lamp?: string;
  /** How far the buds lie back, and from how high up one looks at them. */
  lying?: number;
  above?: number;
}

/** The open charging case. `inside` names the buds that lie in it, `lamp` the light on its front. */
export function openCase(
  shape: BudShape,
  inside: readonly Side[],
  { lit = {}, lamp = 'white', lying = 62, above = 30 }: CaseView = {},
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
  const lidded = place(
    place(blob(dome, add(SIZE, [20, 20, 20]), 'satin'), pose({}, scale(hinge, -1))),
    {
      ...pose({ nod: -98 }),
      at: hinge,
    },
  );
  const light = loft([
    { r: 11, z: -4, finish: lamp },
    { r: 10, z: 3, round: 3 },
    { r: 0, z: 4 },
  ]);
  const buds = inside.map((side) => {
    const x = side === 'L' ? -158 : 158;
    const at = pose({ nod: -lying, turn: 0, lean: side === 'L' ? 10 : -10 }, [x, RIM + 66, 4]);
    return place(bud(shape, side, lit[side]), at);
  });
  // Each side's key goes by the name of its side.
  const marks = Object.fromEntries(
    buds.map(({ marks = {} }, i) => [inside[i], marks.button ?? marks.touch ?? [0, 0, 0]]),
  );
  const solid = join(
    blob(base, add(SIZE, [20, 20, 20]), 'satin'),
    lidded,
    place(light, pose({}, [0, -40, SIZE[2] - 1])),
    ...buds,
  );
  return place({ ...solid, marks }, onTable({ turn: -16, above }));
}
