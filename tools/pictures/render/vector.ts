/** x to the right, y up, z towards the viewer. */
export type Vec = readonly [number, number, number];

export const add = (a: Vec, b: Vec): Vec => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
export const sub = (a: Vec, b: Vec): Vec => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
export const scale = (a: Vec, k: number): Vec => [a[0] * k, a[1] * k, a[2] * k];
export const dot = (a: Vec, b: Vec) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const length = (a: Vec) => Math.hypot(a[0], a[1], a[2]);
export const cross = (a: Vec, b: Vec): Vec => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const unit = (a: Vec): Vec => scale(a, 1 / (length(a) || 1));
export const mix = (a: Vec, b: Vec, t: number): Vec => add(scale(a, 1 - t), scale(b, t));

export const clamp = (x: number, low = 0, high = 1) => Math.min(high, Math.max(low, x));
export const smoothstep = (from: number, to: number, x: number) => {
  const t = clamp((x - from) / (to - from));
  return t * t * (3 - 2 * t);
};

/** Where a solid's own x, y and z axes point, and its origin. */
export interface Pose {
  axes: readonly [Vec, Vec, Vec];
  at: Vec;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In degrees: about x (nod), then y (turn to the viewer's right), then z (lean to the left). */
export interface Turn {
  nod?: number;
  turn?: number;
  lean?: number;
}

export function pose(turn: Turn, at: Vec = [0, 0, 0]): Pose {
  const [a, b, c] = [radians(turn.nod ?? 0), radians(turn.turn ?? 0), radians(turn.lean ?? 0)];
  const rotate = ([x, y, z]: Vec): Vec => {
    const [y1, z1] = [y * Math.cos(a) - z * Math.sin(a), y * Math.sin(a) + z * Math.cos(a)];
    const [x2, z2] = [x * Math.cos(b) + z1 * Math.sin(b), -x * Math.sin(b) + z1 * Math.cos(b)];
    return [x2 * Math.cos(c) - y1 * Math.sin(c), x2 * Math.sin(c) + y1 * Math.cos(c), z2];
  };
  return { axes: [rotate([1, 0, 0]), rotate([0, 1, 0]), rotate([0, 0, 1])], at };
}

/** Standing on a table, turned there and seen from above. */
export function onTable({ turn, above }: { turn: number; above: number }): Pose {
  const [table, eye] = [pose({ turn }), pose({ nod: above })];
  const [x, y, z] = table.axes;
  return { axes: [turned(eye, x), turned(eye, y), turned(eye, z)], at: [0, 0, 0] };
}

/** A pose whose z axis points along `direction`. */
export function along(direction: Vec, at: Vec = [0, 0, 0], up: Vec = [0, 1, 0]): Pose {
  const z = unit(direction);
  const x = unit(cross(Math.abs(dot(z, up)) > 0.98 ? [1, 0, 0] : up, z));
  return { axes: [x, cross(z, x), z], at };
}

/** Axes of parts that look up. */
export const upwards: Pose['axes'] = [
  [1, 0, 0],
  [0, 0, -1],
  [0, 1, 0],
];

export const turned = (p: Pose, [x, y, z]: Vec): Vec =>
  add(add(scale(p.axes[0], x), scale(p.axes[1], y)), scale(p.axes[2], z));
export const placed = (p: Pose, point: Vec): Vec => add(turned(p, point), p.at);
