import { blob, branch, egg, type Field, limb, melt, rod } from '../render/blob.ts';
import { enlarge, join, mirror, place, type Solid } from '../render/solid.ts';
import {
  add,
  along,
  cross,
  mix,
  placed,
  pose,
  scale,
  sub,
  type Turn,
  unit,
  type Vec,
} from '../render/vector.ts';
import { type BudShape, bud } from './earbuds.ts';
import type { Lit } from './palette.ts';

/** How far each joint of a finger is bent, from the knuckle to the tip, in degrees. */
type Bends = readonly [number, number, number];

interface Gesture {
  index: Bends;
  /** The three fingers behind it. */
  others: readonly [Bends, Bends, Bends];
  /** Joint and tip of the thumb. */
  thumb: readonly [Vec, Vec];
}

interface Finger {
  knuckle: Vec;
  length: number;
  thick: number;
}

// Seen from the side of the thumb: x towards the fingertips, y out of the back of the hand.
const index: Finger = { knuckle: [0, 0, 0], length: 1, thick: 46 };
const others: readonly Finger[] = [
  { knuckle: [16, 8, -80], length: 1.08, thick: 46 },
  { knuckle: [2, 0, -158], length: 1, thick: 43 },
  { knuckle: [-34, -20, -228], length: 0.8, thick: 38 },
];
const wrist: Vec = [-330, -64, -112];
const elbow: Vec = [-480, -80, -116];
const thumbRoot: Vec = [-130, -128, 30];

function joints({ knuckle, length }: Finger, bends: Bends): Vec[] {
  const points = [knuckle];
  let [angle, last] = [0, knuckle];
  for (const [i, bone] of [160, 100, 74].entries()) {
    angle -= ((bends[i] ?? 0) * Math.PI) / 180;
    last = add(last, scale([Math.cos(angle), Math.sin(angle), 0], bone * length));
    points.push(last);
  }
  return points;
}

const finger = (points: readonly Vec[], thick: number): Field =>
  limb(1, points, (t) => thick * (1.06 - 0.24 * t), 13);

const palm = melt(
  60,
  rod(elbow, wrist, 96, 78),
  ...[index, ...others].map(({ knuckle, thick }) =>
    rod(add(wrist, [0, 0, knuckle[2] * 0.4 + 44]), add(knuckle, [-14, -8, 0]), 60, thick + 2),
  ),
  rod(add(wrist, [40, -30, 50]), thumbRoot, 74, 54),
  // The skin between thumb and index finger.
  rod(add(thumbRoot, [30, 0, -30]), [-20, -40, -30], 40, 40),
);

const middle: Vec = [-110, -140, -80];
const reach: Vec = [480, 270, 230];

function nail(points: readonly Vec[], thick: number, up: Vec): Solid {
  const [before = up, tip = up] = points.slice(-2);
  const way = unit(sub(tip, before));
  const side = cross(way, up);
  const out = unit(cross(side, way));
  const at = add(tip, add(scale(out, thick - 6), scale(way, 4)));
  return place(blob(egg([25, 12, 34]), [40, 30, 50], 'nail'), along(way, at, out));
}

function hand({ index: bent, others: rest, thumb }: Gesture): Solid {
  const pointing = joints(index, bent);
  const opposed = [thumbRoot, ...thumb];
  const fingers = [
    finger(pointing, index.thick),
    ...others.map((other, i) => finger(joints(other, rest[i] ?? bent), other.thick)),
    finger(opposed, 52),
  ];
  const whole = branch(34, palm, ...fingers);
  const skin = blob(
    (x, y, z) => whole(x + middle[0], y + middle[1], z + middle[2]),
    reach,
    'skin',
    5,
  );
  const [before = index.knuckle, tip = before] = pointing.slice(-2);
  const thumbTip = thumb[1];
  return {
    ...join(
      place(skin, pose({}, middle)),
      nail(pointing, 36, [0, 1, 0]),
      nail(opposed, 40, [0.1, 0.2, 1]),
    ),
    blockers: [
      { at: tip, radius: 42 },
      { at: thumbTip, radius: 44 },
      // The hollow of the hand lies in its own shade.
      { at: [70, -170, -120], radius: 130 },
    ],
    marks: { tip, thumb: thumbTip, pad: add(tip, scale(unit(sub(tip, before)), 30)) },
    fade: [add(wrist, [90, 14, 0]), elbow],
  };
}

const press = () =>
  hand({
    index: [18, 22, 16],
    others: [
      [62, 92, 50],
      [68, 94, 50],
      [72, 94, 50],
    ],
    thumb: [
      [-20, -168, 62],
      [78, -146, 50],
    ],
  });

/** Thumb and index finger this far apart, from pad to pad. */
function pinch(gap: number): Solid {
  const bent: Bends = [28, 38, 20];
  const tip = joints(index, bent).at(-1) ?? index.knuckle;
  const opposite = add(tip, scale(unit([-0.9, -0.43, 0.06]), gap + 70));
  return hand({
    index: bent,
    others: [
      [24, 36, 22],
      [18, 32, 20],
      [14, 28, 18],
    ],
    thumb: [add(mix(thumbRoot, opposite, 0.52), [-30, -26, 24]), opposite],
  });
}

/** Turns a hand and brings a place of its own to `at`. */
function bring(solid: Solid, own: Vec, at: Vec, turn: Turn): Solid {
  const { axes } = pose(turn);
  return {
    ...place(solid, { axes, at: sub(at, placed({ axes, at: [0, 0, 0] }, own)) }),
    aloft: true,
  };
}

/** How large a hand is beside larger devices, and beside earbuds, which are drawn larger than life. */
const SIZE = { device: 1.1, bud: 1.5 };

export interface Press extends Turn {
  /** The side of the picture that the arm comes from before it is turned. */
  from?: 'left' | 'right';
  beside?: keyof typeof SIZE;
}

/** A hand whose index finger presses on `at`. */
export function pressingHand(at: Vec, { from = 'left', beside = 'device', ...turn }: Press): Solid {
  const left = enlarge(press(), SIZE[beside]);
  const solid = from === 'left' ? left : mirror(left);
  return bring(solid, solid.marks?.pad ?? at, at, turn);
}

/** The left earbud between thumb and index finger, its outer face in view. */
export function heldBud(shape: BudShape, lit?: Lit): Solid {
  const lean = 58;
  // The fingers meet the housing along this line.
  const angle = ((lean + 25) * Math.PI) / 180;
  const [width, height] = shape.size;
  const radius = 1 / Math.hypot(Math.cos(angle) / width, Math.sin(angle) / height);
  const solid = enlarge(pinch((1.84 * radius) / SIZE.bud), SIZE.bud);
  const { tip = middle, thumb = middle } = solid.marks ?? {};
  const held = bring(solid, mix(tip, thumb, 0.5), [0, 0, 0], { lean });
  return { ...join(place(bud(shape, 'L', lit), pose({ turn: 24, nod: 14 })), held), aloft: true };
}
