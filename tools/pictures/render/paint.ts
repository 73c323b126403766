import { type Finish, shade } from './light.ts';
import type { Facet, Solid } from './solid.ts';
import { add, cross, scale, sub, type Vec } from './vector.ts';

/** Units of the drawing; small enough that rounding to whole units does not show. */
export const CANVAS = 10_000;

const EYE = 3200;
const LAP = 9;

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export interface Painted {
  svg: string;
  box: Box;
  /** Where a point of the scene lies in the drawing. */
  find(at: Vec): readonly [number, number];
}

const seen = ([x, y, z]: Vec): readonly [number, number] => {
  const near = EYE / (EYE - z);
  return [x * near, -y * near];
};

export function bounds(solid: Solid): Box {
  const box = { left: 1e9, top: 1e9, right: -1e9, bottom: -1e9 };
  for (const { corners } of solid.facets) {
    for (const corner of corners) {
      const [x, y] = seen(corner);
      box.left = Math.min(box.left, x);
      box.right = Math.max(box.right, x);
      box.top = Math.min(box.top, y);
      box.bottom = Math.max(box.bottom, y);
    }
  }
  return box;
}

const middle = ({ corners }: Facet): Vec =>
  scale(
    corners.reduce<Vec>((sum, corner) => add(sum, corner), [0, 0, 0]),
    1 / corners.length,
  );

function towardsViewer({ corners, normal }: Facet): boolean {
  const [a, b, c, d] = corners;
  if (!a || !b || !c || !d) return false;
  const flat = cross(sub(c, a), sub(d, b));
  const outwards = flat[0] * normal[0] + flat[1] * normal[1] + flat[2] * normal[2];
  return flat[2] * Math.sign(outwards) > 0;
}

const CELL = 8;
/** More than any wall seen from its edge falls away within a cell. */
const BEHIND = 130;

/** Leaves out what lies well behind other pieces; half of a device's insides are never seen. */
function uncovered<T extends { at: Vec }>(pieces: readonly T[]): T[] {
  const nearest = new Map<string, number>();
  const cell = (at: Vec, dx = 0, dy = 0) => {
    const [x, y] = seen(at);
    return `${Math.round(x / CELL) + dx},${Math.round(y / CELL) + dy}`;
  };
  for (const { at } of pieces) {
    nearest.set(cell(at), Math.max(nearest.get(cell(at)) ?? -1e9, at[2]));
  }
  const around = [-1, 0, 1].flatMap((dx) => [-1, 0, 1].map((dy) => [dx, dy] as const));
  return pieces.filter(({ at }) =>
    around.some(([dx, dy]) => (nearest.get(cell(at, dx, dy)) ?? -1e9) < at[2] + BEHIND),
  );
}

/** Draws the facets from the farthest to the nearest, each in the colour that its light gives. */
export function paint(
  solid: Solid,
  finishes: Record<string, Finish>,
  frame: { zoom: number; x: number; y: number },
): Painted {
  const place = (at: Vec): readonly [number, number] => {
    const [x, y] = seen(at);
    return [Math.round(frame.x + x * frame.zoom), Math.round(frame.y + y * frame.zoom)];
  };
  // Each piece reaches a little under its neighbours, so that nothing shines through the joints.
  const outline = ({ corners }: Facet, centre: Vec) => {
    const [cx, cy] = place(centre);
    const points = corners.map((corner) => {
      const [x, y] = place(corner);
      const grow = 1 + LAP / Math.max(LAP, Math.hypot(x - cx, y - cy));
      return `${Math.round(cx + (x - cx) * grow)} ${Math.round(cy + (y - cy) * grow)}`;
    });
    return `M${points.join('L')}z`;
  };
  const facing = solid.facets.filter(towardsViewer).map((facet) => ({ facet, at: middle(facet) }));
  const pieces = uncovered(facing)
    .sort((a, b) => a.at[2] - b.at[2])
    .map(({ facet, at }) => {
      const finish = finishes[facet.finish];
      if (!finish) throw new Error(`No finish called ${facet.finish}`);
      const colour = shade(at, facet.normal, finish, solid.blockers);
      return `<path fill="${colour}" d="${outline(facet, at)}"/>`;
    });
  const { left, top, right, bottom } = bounds(solid);
  const { zoom, x, y } = frame;
  return {
    svg: `<g shape-rendering="crispEdges">${pieces.join('')}</g>`,
    box: {
      left: x + left * zoom,
      top: y + top * zoom,
      right: x + right * zoom,
      bottom: y + bottom * zoom,
    },
    find: place,
  };
}
