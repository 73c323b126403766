import {
  add,
  cross,
  dot,
  length,
  type Pose,
  placed,
  scale,
  sub,
  turned,
  unit,
  type Vec,
} from './vector.ts';

/** A small flat piece of a surface. */
export interface Facet {
  corners: readonly Vec[];
  normal: Vec;
  finish: string;
}

/** Stands for a piece of a solid where only its shadow on others counts. */
export interface Blocker {
  at: Vec;
  radius: number;
}

export interface Solid {
  facets: Facet[];
  blockers: Blocker[];
  /** Places that a guide can point at, by name. */
  marks?: Record<string, Vec>;
  /** Held up, so that no shadow lies under it. */
  aloft?: boolean;
  /** Whole at the first point, gone at the second. */
  fade?: readonly [Vec, Vec];
}

const fading = (fade: Solid['fade']) => (fade ? { fade } : {});

export const join = (...solids: Solid[]): Solid => ({
  facets: solids.flatMap((solid) => solid.facets),
  blockers: solids.flatMap((solid) => solid.blockers),
  marks: Object.assign({}, ...solids.map((solid) => solid.marks)),
  ...fading(solids.find(({ fade }) => fade)?.fade),
});

const moved = (solid: Solid, move: (at: Vec) => Vec, turn: (way: Vec) => Vec): Solid => ({
  facets: solid.facets.map(({ corners, normal, finish }) => ({
    corners: corners.map(move),
    normal: turn(normal),
    finish,
  })),
  blockers: solid.blockers.map(({ at, radius }) => ({ at: move(at), radius })),
  marks: Object.fromEntries(
    Object.entries(solid.marks ?? {}).map(([name, at]) => [name, move(at)]),
  ),
  ...fading(solid.fade && [move(solid.fade[0]), move(solid.fade[1])]),
});

export const place = (solid: Solid, pose: Pose): Solid =>
  moved(
    solid,
    (at) => placed(pose, at),
    (way) => turned(pose, way),
  );

const mirrored = ([x, y, z]: Vec): Vec => [-x, y, z];

/** A right-hand part from its left-hand one. */
export const mirror = (solid: Solid): Solid => moved(solid, mirrored, mirrored);

export function enlarge(solid: Solid, times: number): Solid {
  const larger = moved(
    solid,
    (at) => scale(at, times),
    (way) => way,
  );
  const blockers = larger.blockers.map(({ at, radius }) => ({ at, radius: radius * times }));
  return { ...larger, blockers };
}

/** The same solid with other finishes, by name. */
export const refinish = (solid: Solid, finishes: Record<string, string>): Solid => ({
  ...solid,
  facets: solid.facets.map((facet) => ({
    ...facet,
    finish: finishes[facet.finish] ?? facet.finish,
  })),
});

/**
 * The surface through a net of points: `rows[i][j]`, each row a closed ring. `outward` tells on
 * which side the air is.
 */
export function skin(
  rows: readonly (readonly Vec[])[],
  finishes: readonly string[],
  outward: (at: Vec, row: number) => Vec,
): Facet[] {
  const at = (i: number, j: number): Vec => {
    const row = rows[Math.min(Math.max(i, 0), rows.length - 1)] ?? [];
    return row[(j + row.length) % row.length] ?? [0, 0, 0];
  };
  const normals = rows.map((row, i) =>
    row.map((point, j) => {
      const normal = cross(sub(at(i, j + 1), at(i, j - 1)), sub(at(i + 1, j), at(i - 1, j)));
      const size = length(normal);
      const out = outward(point, i);
      if (size < 1e-9) return unit(out);
      return scale(normal, (dot(normal, out) < 0 ? -1 : 1) / size);
    }),
  );
  const facets: Facet[] = [];
  for (let i = 0; i + 1 < rows.length; i++) {
    const [here = [], next = []] = [normals[i], normals[i + 1]];
    for (let j = 0; j < here.length; j++) {
      const k = (j + 1) % here.length;
      const sum = [here[j], here[k], next[j], next[k]].reduce<Vec>(
        (total, normal) => (normal ? add(total, normal) : total),
        [0, 0, 0],
      );
      facets.push({
        corners: [at(i, j), at(i, k), at(i + 1, k), at(i + 1, j)],
        normal: unit(sum),
        finish: finishes[i] ?? finishes.at(-1) ?? '',
      });
    }
  }
  return facets;
}
