import { type Solid, skin } from './solid.ts';
import { add, along, length, mix, type Pose, placed, sub, unit, type Vec } from './vector.ts';

/** How fine the nets are: about one and a half pixels of the largest picture. */
export const FINE = 3;

/** A corner of a turned profile: radius, position on the axis, and how far it is rounded off. */
export interface Station {
  r: number;
  z: number;
  round?: number;
  /** Finish of the surface from here to the next corner. */
  finish?: string;
}

interface Step {
  r: number;
  z: number;
  finish: string;
}

/** The profile with its corners rounded, cut into fine steps. */
function steps(stations: readonly Station[], fine: number): Step[] {
  const result: Step[] = [];
  let finish = 'body';
  const go = (r: number, z: number) => {
    const last = result.at(-1);
    if (!last) return void result.push({ r, z, finish });
    const count = Math.max(1, Math.ceil(Math.hypot(r - last.r, z - last.z) / fine));
    for (let i = 1; i <= count; i++) {
      const t = i / count;
      result.push({ r: last.r + (r - last.r) * t, z: last.z + (z - last.z) * t, finish });
    }
  };
  stations.forEach((station, i) => {
    const { r, z, round = 0 } = station;
    const [before, after] = [stations[i - 1], stations[i + 1]];
    const last = result.at(-1);
    if (!before || !after || round === 0) {
      go(r, z);
    } else {
      const reach = (to: Station) => {
        const far = Math.hypot(to.r - r, to.z - z) || 1;
        const k = Math.min(round, far / 2) / far;
        return { r: r + (to.r - r) * k, z: z + (to.z - z) * k };
      };
      const [from, to] = [reach(before), reach(after)];
      go(from.r, from.z);
      const count = Math.max(4, Math.ceil((round * 1.6) / fine));
      for (let k = 1; k <= count; k++) {
        const t = k / count;
        const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
        if (k > count / 2 && station.finish) finish = station.finish;
        result.push({
          r: a * from.r + b * r + c * to.r,
          z: a * from.z + b * z + c * to.z,
          finish,
        });
      }
    }
    if (station.finish) finish = station.finish;
    const end = result.at(-1);
    if (end && end !== last && station.finish) end.finish = station.finish;
  });
  return result;
}

interface Section {
  /** 2 is an ellipse, larger exponents come nearer to a rectangle. */
  exponent?: number;
  width?: number;
  height?: number;
}

/** Evenly spaced points of a ring of about the unit size. */
function ring({ exponent = 2, width = 1, height = 1 }: Section, count: number) {
  const bend = (value: number) => Math.sign(value) * Math.abs(value) ** (2 / exponent);
  const fine = Array.from({ length: count * 8 + 1 }, (_, i) => {
    const angle = (i / (count * 8)) * 2 * Math.PI;
    return [width * bend(Math.cos(angle)), height * bend(Math.sin(angle))] as const;
  });
  let far = 0;
  const way = fine.map(([x, y], i) => {
    const [a, b] = fine[i - 1] ?? [x, y];
    far += Math.hypot(x - a, y - b);
    return far;
  });
  let at = 0;
  return Array.from({ length: count }, (_, i) => {
    while ((way[at] ?? far) < (i / count) * far) at++;
    return fine[at] ?? ([0, 0] as const);
  });
}

/** A turned part: its profile carried round the z axis, on a round or squarish ring. */
export function loft(
  stations: readonly Station[],
  section: Section & { fine?: number } = {},
): Solid {
  const { fine = FINE } = section;
  const profile = steps(stations, fine);
  const widest = Math.max(...profile.map(({ r }) => r));
  const count = Math.max(24, Math.ceil((2 * Math.PI * widest) / fine));
  const unitRing = ring(section, count);
  const rows = profile.map(({ r, z }) => unitRing.map(([x, y]): Vec => [x * r, y * r, z]));
  // The air lies to the left of the profile's direction of travel, seen with r upwards.
  const outward = ([x, y]: Vec, i: number): Vec => {
    const [a, b] = [profile[Math.max(i - 1, 0)], profile[Math.min(i + 1, profile.length - 1)]];
    if (!a || !b) return [x, y, 0];
    const [dr, dz] = [b.r - a.r, b.z - a.z];
    const far = Math.hypot(x, y);
    return far < 1e-6 ? [0, 0, -dr] : [(x / far) * dz, (y / far) * dz, -dr];
  };
  const blockers = profile
    .filter((_, i) => i % Math.ceil(profile.length / 8) === 0)
    .map(({ r, z }) => ({ at: [0, 0, z] as Vec, radius: r * 0.85 }));
  return {
    facets: skin(
      rows,
      profile.slice(1).map(({ finish }) => finish),
      outward,
    ),
    blockers,
  };
}

/** A smooth curve through the points. */
export function curve(points: readonly Vec[], fine = FINE): Vec[] {
  const at = (i: number): Vec => points[Math.min(Math.max(i, 0), points.length - 1)] ?? [0, 0, 0];
  const result: Vec[] = [at(0)];
  for (let i = 0; i + 1 < points.length; i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const count = Math.max(2, Math.ceil(length(sub(c, b)) / fine));
    for (let k = 1; k <= count; k++) {
      const t = k / count;
      const part = (n: 0 | 1 | 2) =>
        0.5 *
        (2 * b[n] +
          (c[n] - a[n]) * t +
          (2 * a[n] - 5 * b[n] + 4 * c[n] - d[n]) * t * t +
          (3 * b[n] - a[n] - 3 * c[n] + d[n]) * t * t * t);
      result.push([part(0), part(1), part(2)]);
    }
  }
  return result;
}

export interface Tube {
  /** Half the thickness, where 0 is the start and 1 the end. */
  radius: number | ((t: number) => number);
  finish: string;
  /** Flat bands: width across `up`, as a multiple of the thickness. */
  width?: number;
  exponent?: number;
  up?: Vec;
  closed?: boolean;
  fine?: number;
}

/** A cable, band or bow along a path. */
export function sweep(path: readonly Vec[], tube: Tube): Solid {
  const { radius, finish, width = 1, exponent = 2, up = [0, 0, 1], closed = false } = tube;
  const { fine = FINE } = tube;
  const radiusAt = typeof radius === 'number' ? () => radius : radius;
  const last = path.length - 1;
  const poses = path.map((point, i): Pose => {
    const before = path[closed && i === 0 ? last : Math.max(i - 1, 0)] ?? point;
    const after = path[closed && i === last ? 0 : Math.min(i + 1, last)] ?? point;
    return along(sub(after, before), point, up);
  });
  const thickest = Math.max(...path.map((_, i) => radiusAt(i / last))) * Math.max(1, width);
  const count = Math.max(10, Math.ceil((2 * Math.PI * thickest) / fine));
  const around = ring({ exponent, width }, count);
  const rows = poses.map((pose, i) => {
    const thick = radiusAt(i / last);
    return around.map(([x, y]) => placed(pose, [x * thick, y * thick, 0]));
  });
  const ends = [path[0], path[last]] as const;
  if (closed && rows[0]) rows.push(rows[0]);
  else {
    // Rounded ends.
    for (const [end, inner, at] of [
      [0, 1, 'unshift'],
      [last, last - 1, 'push'],
    ] as const) {
      const centre = ends[end === 0 ? 0 : 1] ?? [0, 0, 0];
      const out = unit(sub(centre, path[inner] ?? centre));
      const border = (end === 0 ? rows[0] : rows.at(-1)) ?? [];
      const thick = radiusAt(end === 0 ? 0 : 1);
      for (let k = 1; k <= 6; k++) {
        const a = (k / 6) * (Math.PI / 2);
        const middle = add(centre, [
          out[0] * thick * Math.sin(a),
          out[1] * thick * Math.sin(a),
          out[2] * thick * Math.sin(a),
        ]);
        rows[at](border.map((point) => add(middle, sub(mix(centre, point, Math.cos(a)), centre))));
      }
    }
  }
  const offset = closed ? 0 : 6;
  const outward = (point: Vec, i: number): Vec =>
    i < offset || i >= offset + path.length
      ? sub(point, path[i < offset ? Math.min(3, last) : Math.max(last - 3, 0)] ?? point)
      : sub(point, path[i - offset] ?? path[0] ?? point);
  const every = Math.max(1, Math.ceil(path.length / 24));
  return {
    facets: skin(rows, [finish], outward),
    blockers: path
      .filter((_, i) => i % every === 0)
      .map((at) => ({ at, radius: radiusAt(0.5) * 0.9 })),
  };
}
