import type { Blocker } from './solid.ts';
import { clamp, cross, dot, length, scale, smoothstep, sub, unit, type Vec } from './vector.ts';

/** How a surface answers the light. */
export interface Finish {
  colour: string;
  /** 0 mirrors the lamps sharply, 1 is dull. */
  rough: number;
  /** Share of the light that the surface mirrors when seen straight on. */
  mirror: number;
  /** Metal mirrors in its own colour. */
  metal?: boolean;
  /** Soft rubber and tinted plastic let some light through. */
  soft?: number;
  /** Lit from within. */
  glow?: number;
}

// One studio for all pictures: a large lamp at the upper left, a narrow one at the right.
const KEY = unit([-0.55, 0.72, 0.62]);
const RIM = unit([0.96, 0.12, 0.12]);

/** From behind: it draws a bright edge round dark devices on dark ground. */
const BACK = unit([-0.3, 0.62, -0.72]);

const lamp = (towards: Vec, width: number, height: number) => {
  const across = unit(cross([0, 1, 0], towards));
  const up = cross(towards, across);
  return (ray: Vec, blur: number) => {
    const ahead = dot(ray, towards);
    if (ahead <= 0.05) return 0;
    const [a, b] = [Math.abs(dot(ray, across)) / ahead, Math.abs(dot(ray, up)) / ahead];
    const edge = (half: number, x: number) => 1 - smoothstep(half - blur / 2, half + blur, x);
    return edge(width, a) * edge(height, b);
  };
};
const keyLamp = lamp(KEY, 0.42, 0.62);
const rimLamp = lamp(RIM, 0.28, 1.6);

const linear = (value: number) =>
  value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
const display = (value: number) =>
  value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055;

const rgb = (hex: string): Vec => {
  const part = (at: number) => linear(Number.parseInt(hex.slice(at, at + 2), 16) / 255);
  return [part(1), part(3), part(5)];
};

/** Bright parts run softly into white. */
const expose = (value: number) =>
  value < 0.6 ? value : 0.6 + 0.4 * (1 - Math.exp((0.6 - value) / 0.4));

const hex = (colour: Vec) =>
  `#${colour
    .map((part) =>
      Math.round(255 * clamp(display(expose(part))))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** How much of the room's light and of the lamp's light the blockers leave for a point. */
function openness(at: Vec, normal: Vec, blockers: readonly Blocker[]) {
  let [room, lit] = [1, 1];
  for (const blocker of blockers) {
    const way = sub(blocker.at, at);
    const far = length(way);
    // A surface's own blockers lie behind it and take nothing away.
    const facing = dot(way, normal) / far;
    if (facing <= 0) continue;
    room *= 1 - clamp(facing * Math.min(1, (blocker.radius / far) ** 2) * 0.9);
    const ahead = dot(way, KEY);
    if (ahead <= 0) continue;
    const beside = Math.sqrt(Math.max(0, far * far - ahead * ahead));
    const shade = 1 - smoothstep(blocker.radius * 0.3, blocker.radius * 1.7, beside);
    lit *= 1 - shade * 0.5 * clamp(facing * 2);
  }
  return { room: Math.max(room, 0.12), lit: Math.max(lit, 0.1) };
}

export function shade(at: Vec, normal: Vec, finish: Finish, blockers: readonly Blocker[]): string {
  const { rough, mirror, metal = false, soft = 0, glow = 0 } = finish;
  const base = rgb(finish.colour);
  const { room, lit } = openness(at, normal, blockers);

  const facing = Math.max(normal[2], 0);
  const ray: Vec = sub(scale(normal, 2 * normal[2]), [0, 0, 1]);
  const graze = (1 - facing) ** 3.4 * (1 - rough * 0.5);
  const blur = 0.06 + rough * 1.1;
  const sky = 0.06 + 0.6 * smoothstep(-0.6, 1, ray[1]);
  const seen =
    sky * room +
    (keyLamp(ray, blur) * 3.4 * lit) / (1 + rough * 2.4) +
    (rimLamp(ray, blur) * 3 * room) / (1 + rough * 2) +
    2.3 * smoothstep(0.2, 0.95, dot(ray, BACK));

  const wrap = 0.12 + soft * 0.35;
  const direct = clamp((dot(normal, KEY) + wrap) / (1 + wrap)) * (lit + (1 - lit) * soft * 0.5);
  const around = (0.3 + 0.22 * normal[1] + 0.12 * normal[0]) * room;
  const diffuse = direct * 0.86 + around + soft * 0.1 * (1 - facing) + glow;

  const shine = mirror + (1 - mirror) * graze * 0.55;
  return hex(
    metal
      ? ([0, 1, 2].map((i) => {
          const own = base[i as 0 | 1 | 2];
          return own * (seen * 0.85 + diffuse * 0.35) + graze * seen * 0.3;
        }) as unknown as Vec)
      : ([0, 1, 2].map(
          (i) => base[i as 0 | 1 | 2] * diffuse * (1 - mirror) + shine * seen,
        ) as unknown as Vec),
  );
}
