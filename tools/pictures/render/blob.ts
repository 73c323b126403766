import { curve, FINE, sweep, type Tube } from './loft.ts';
import type { Facet, Solid } from './solid.ts';
import { add, clamp, mix, scale, sub, unit, type Vec } from './vector.ts';

/** Negative inside a body, positive outside, growing about as fast as the distance. */
export type Field = (x: number, y: number, z: number) => number;

/** A rounded body; exponents above 2 make it squarer. */
export function egg([a, b, c]: Vec, at: Vec = [0, 0, 0], exponent = 2): Field {
  const small = Math.min(a, b, c);
  return (x, y, z) => {
    const [u, v, w] = [
      Math.abs((x - at[0]) / a),
      Math.abs((y - at[1]) / b),
      Math.abs((z - at[2]) / c),
    ];
    const size =
      exponent === 2
        ? Math.sqrt(u * u + v * v + w * w)
        : (u ** exponent + v ** exponent + w ** exponent) ** (1 / exponent);
    return (size - 1) * small;
  };
}

/** A cone with round ends, from `a` with one radius to `b` with another. */
export function rod(a: Vec, b: Vec, from: number, to = from): Field {
  const way = sub(b, a);
  const square = way[0] ** 2 + way[1] ** 2 + way[2] ** 2;
  return (x, y, z) => {
    const [px, py, pz] = [x - a[0], y - a[1], z - a[2]];
    const t = clamp((px * way[0] + py * way[1] + pz * way[2]) / square);
    return Math.hypot(px - way[0] * t, py - way[1] * t, pz - way[2] * t) - (from + (to - from) * t);
  };
}

/** Everything below a plane. */
export const below =
  (normal: Vec, height: number): Field =>
  (x, y, z) =>
    x * normal[0] + y * normal[1] + z * normal[2] - height;

/** The lesser of two distances, rounded off where they come near each other. */
const nearer = (soft: number, a: number, b: number) => {
  const h = Math.max(soft - Math.abs(a - b), 0) / soft;
  return Math.min(a, b) - (h * h * soft) / 4;
};

/** Two bodies grown together, with a hollow of about the size `soft` between them. */
export const melt =
  (soft: number, ...fields: Field[]): Field =>
  (x, y, z) =>
    fields.reduce((near, field) => nearer(soft, near, field(x, y, z)), 1e9);

/** Limbs that each grow out of one trunk; where two of them touch, a crease stays. */
export const branch =
  (soft: number, trunk: Field, ...limbs: Field[]): Field =>
  (x, y, z) => {
    const root = trunk(x, y, z);
    return limbs.reduce((near, limb) => Math.min(near, nearer(soft, root, limb(x, y, z))), root);
  };

/** What two bodies have in common, the edge rounded off. */
export const carve =
  (soft: number, a: Field, b: Field): Field =>
  (x, y, z) => {
    const [p, q] = [a(x, y, z), b(x, y, z)];
    const h = Math.max(soft - Math.abs(p - q), 0) / soft;
    return Math.max(p, q) + (h * h * soft) / 4;
  };

export const hollow =
  (field: Field): Field =>
  (x, y, z) =>
    -field(x, y, z);

function slope(field: Field, [x, y, z]: Vec, e = 0.5): Vec {
  return [
    field(x + e, y, z) - field(x - e, y, z),
    field(x, y + e, z) - field(x, y - e, z),
    field(x, y, z + e) - field(x, y, z - e),
  ];
}

/** Moves a point along the slope onto the surface. */
function settle(field: Field, point: Vec): Vec {
  let at = point;
  for (let i = 0; i < 3; i++) {
    const way = slope(field, at);
    const steep = way[0] ** 2 + way[1] ** 2 + way[2] ** 2;
    if (steep < 1e-9) break;
    at = sub(at, scale(way, field(...at) / steep));
  }
  return at;
}

/** The point where a straight line from outside comes upon the surface. */
export function meet(field: Field, from: Vec, to: Vec): Vec {
  let [outside, inside] = [from, to];
  for (let i = 0; i < 26; i++) {
    const half = mix(outside, inside, 0.5);
    if (field(...half) < 0) inside = half;
    else outside = half;
  }
  return outside;
}

/** A limb along a smooth curve; `radius` goes from 0 at its start to 1 at its end. */
export function limb(
  soft: number,
  points: readonly Vec[],
  radius: (t: number) => number,
  step = 14,
): Field {
  const path = curve(points, step);
  const rods = path.slice(1).map((point, i) => {
    const t = i / path.length;
    return rod(path[i] ?? point, point, radius(t), radius(t + 1 / path.length));
  });
  return melt(soft, ...rods);
}

const BLOCK = 6;

function* grid(nx: number, ny: number, nz: number, step = 1) {
  for (let k = 0; k < nz; k += step) {
    for (let j = 0; j < ny; j += step) {
      for (let i = 0; i < nx; i += step) yield [i, j, k] as const;
    }
  }
}

/** The surface of a body inside the box from -reach to reach. */
export function blob(field: Field, reach: Vec, finish = 'body', fine = FINE): Solid {
  const size = reach.map((half) => Math.ceil((2 * half) / fine) + 2);
  const [nx = 0, ny = 0, nz = 0] = size;
  const point = (i: number, j: number, k: number): Vec => [
    i * fine - reach[0] - fine,
    j * fine - reach[1] - fine,
    k * fine - reach[2] - fine,
  ];
  const index = (i: number, j: number, k: number) => (k * ny + j) * nx + i;
  const filled = new Uint8Array(nx * ny * nz);
  const isInside = (i: number, j: number, k: number) => filled[index(i, j, k)] === 1;
  // Most of the box lies far from the surface, where one look tells for a whole block.
  for (const [i, j, k] of grid(nx, ny, nz, BLOCK)) {
    const middle = field(...point(i + BLOCK / 2, j + BLOCK / 2, k + BLOCK / 2));
    const far = Math.abs(middle) > BLOCK * fine * 2;
    for (const [a, b, c] of grid(
      Math.min(BLOCK, nx - i),
      Math.min(BLOCK, ny - j),
      Math.min(BLOCK, nz - k),
    )) {
      const depth = far ? middle : field(...point(i + a, j + b, k + c));
      if (depth < 0) filled[index(i + a, j + b, k + c)] = 1;
    }
  }

  const corners = new Map<number, { at: Vec; normal: Vec }>();
  const corner = (i: number, j: number, k: number) => {
    const id = index(i, j, k);
    const known = corners.get(id);
    if (known) return known;
    const half = fine / 2;
    const at = settle(field, add(point(i, j, k), [half, half, half]));
    // Looked at from a little farther, the joints inside a limb do not show as rings.
    const made = { at, normal: unit(slope(field, at, fine * 1.3)) };
    corners.set(id, made);
    return made;
  };

  const facets: Facet[] = [];
  const close = (cells: readonly (readonly [number, number, number])[]) => {
    const around = cells.map((cell) => corner(...cell));
    facets.push({
      corners: around.map(({ at }) => at),
      normal: unit(around.reduce<Vec>((sum, { normal }) => add(sum, normal), [0, 0, 0])),
      finish,
    });
  };
  for (let k = 1; k < nz - 1; k++) {
    for (let j = 1; j < ny - 1; j++) {
      for (let i = 1; i < nx - 1; i++) {
        const inside = isInside(i, j, k);
        if (inside !== isInside(i + 1, j, k)) {
          close([
            [i, j - 1, k - 1],
            [i, j, k - 1],
            [i, j, k],
            [i, j - 1, k],
          ]);
        }
        if (inside !== isInside(i, j + 1, k)) {
          close([
            [i - 1, j, k - 1],
            [i, j, k - 1],
            [i, j, k],
            [i - 1, j, k],
          ]);
        }
        if (inside !== isInside(i, j, k + 1)) {
          close([
            [i - 1, j - 1, k],
            [i, j - 1, k],
            [i, j, k],
            [i - 1, j, k],
          ]);
        }
      }
    }
  }
  return { facets, blockers: [] };
}

/** The line in which a plane at the height z cuts the surface, as seen from its middle. */
export function cut(field: Field, z: number, middle: readonly [number, number] = [0, 0]): Vec[] {
  const count = 240;
  return Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI;
    const at = (far: number): Vec => [
      middle[0] + Math.cos(angle) * far,
      middle[1] + Math.sin(angle) * far,
      z,
    ];
    let [inside, outside] = [0, 600];
    for (let k = 0; k < 24; k++) {
      const half = (inside + outside) / 2;
      if (field(...at(half)) < 0) inside = half;
      else outside = half;
    }
    return at(inside);
  });
}

/** A trim ring or a joint line along a cut. */
export const trim = (line: readonly Vec[], tube: Omit<Tube, 'closed'>): Solid => ({
  ...sweep(line, { ...tube, closed: true }),
  blockers: [],
});

/** A plate over the area within a cut: `inset` 1 fills it, `dome` is how far it bulges. */
export function plate(
  line: readonly Vec[],
  {
    inset,
    dome,
    lift = 0,
    edge = 6,
    finish,
  }: {
    inset: number;
    dome: number;
    lift?: number;
    edge?: number;
    finish: string;
  },
): Solid {
  const middle = scale(
    line.reduce((sum, point) => add(sum, point), [0, 0, 0] as Vec),
    1 / line.length,
  );
  const rings = 44;
  const rim = line.map((point) => mix(middle, point, inset));
  const facets: Facet[] = [];
  const at = (i: number, j: number): Vec => {
    const t = Math.max(i, 0) / rings;
    const [x, y, z] = mix(middle, rim[(j + rim.length) % rim.length] ?? middle, t);
    const fall = t > 0.93 ? edge * ((t - 0.93) / 0.07) ** 2 : 0;
    return [x, y, z + lift + dome * (1 - t * t) - fall];
  };
  for (let i = 0; i < rings; i++) {
    for (let j = 0; j < rim.length; j++) {
      const [a, b, c, d] = [at(i, j), at(i, j + 1), at(i + 1, j + 1), at(i + 1, j)];
      const [u, v] = [sub(c, a), sub(d, b)];
      const normal = unit([
        u[1] * v[2] - u[2] * v[1],
        u[2] * v[0] - u[0] * v[2],
        u[0] * v[1] - u[1] * v[0],
      ]);
      facets.push({
        corners: [a, b, c, d],
        // In the middle the net runs together in one point.
        normal: i < 2 ? [0, 0, 1] : scale(normal, Math.sign(normal[2])),
        finish,
      });
    }
  }
  return { facets, blockers: [] };
}
