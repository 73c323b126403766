/** The person before the front camera, as a mirror shows them. */
import type { Size } from '../../src/Native/facilities/Pictures';

export interface Pose {
  /** Of the face, in the units of the picture. */
  width: number;
  /** Degrees to the right of the mirror, up to 90 either way. */
  turn: number;
  /** Degrees clockwise. */
  tilt: number;
}

/** A path that is filled, or with a `line` width drawn. */
export interface Shape {
  d: string;
  color: string;
  line?: number;
}

type Move = (x: number, y: number) => [number, number];

const WALL = '#c5d2d6';
const SHIRT = '#3f6f8f';
const HAIR = '#4d3a30';
const SKIN = '#e8c4a8';
const SHADE = '#d4a688';
const LIPS = '#b5655f';
/** Nothing else has this colour: by it a test finds the ear. */
const EAR_BOWL = '#b87850';

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** All paths here hold nothing but pairs of absolute coordinates. */
const moved = (shapes: Shape[], move: Move, scale = 1): Shape[] =>
  shapes.map(({ d, color, line }) => ({
    d: d.replace(/(-?[\d.e-]+) (-?[\d.e-]+)/g, (_, x, y) =>
      move(Number(x), Number(y))
        .map((value) => value.toFixed(2))
        .join(' '),
    ),
    color,
    line: line && line * scale,
  }));

const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}C${x - rx} ${y - ry * 1.33} ${x + rx} ${y - ry * 1.33} ${x + rx} ${y}C${x + rx} ${y + ry * 1.33} ${x - rx} ${y + ry * 1.33} ${x - rx} ${y}Z`;

const EAR_RIM = 'M2 -16C0 -40 38 -44 41 -14C43 6 30 16 24 28C18 42 2 40 2 24';

/** From where it joins the cheek towards the back of the head. */
const EAR: Shape[] = [
  { d: `${EAR_RIM}Z`, color: '#ecbfa2' },
  { d: EAR_RIM, color: '#c8977a', line: 2 },
  { d: 'M9 -12C6 -32 33 -35 34 -13C35 2 28 10 23 18', color: '#c8977a', line: 2.5 },
  { d: 'M9 -6C16 -14 26 -8 24 3C23 13 15 19 10 16C14 10 12 5 8 3Z', color: EAR_BOWL },
];

/** A head 200 wide around the origin, turned to the right. */
function head(turn: number): Shape[] {
  const [s, c] = [Math.sin(radians(turn)), Math.cos(radians(turn))];
  /** Where a point of the face is seen that lies so many degrees beside the nose. */
  const at = (degrees: number, radius = 96) =>
    radius * Math.sin(radians(Math.min(turn + degrees, 90)));
  const earX = -94 * c - 8 * s;
  const back = -100 - 20 * s;

  const eye = (degrees: number): Shape[] => {
    if (turn + degrees > 72) return [];
    const [x, wide] = [at(degrees, 88), 0.35 + 0.65 * Math.cos(radians(turn + degrees))];
    const brow = `M${x - 17 * wide} -30Q${x} -40 ${x + 17 * wide} -31`;
    return [
      { d: oval(x, -10, 14 * wide, 7), color: '#fbf7f2' },
      { d: oval(x + 4 * s, -10, 6.5 * wide, 6.5), color: HAIR },
      { d: brow, color: HAIR, line: 4.5 },
    ];
  };
  const nose = `M${94 * s} -14L${116 * s + 10 * c} 34Q${114 * s + 10 * c} 45 ${90 * s - 10 * c} 43`;

  return [
    ...(turn < 20 ? moved(EAR, (x, y) => [94 * c + x * 0.45 * (1 - turn / 20), y]) : []),
    {
      d: `M${-48 - 22 * s} 40L${-52 - 20 * s} 190Q0 240 ${52 - 12 * s} 190L${48 - 6 * s} 40Z`,
      color: SHADE,
    },
    {
      d: `M-98 -30C-98 60 ${-60 + 50 * s} 132 ${52 * s} 132C${60 + 40 * s} 132 98 60 98 -30C98 -160 -98 -160 -98 -30Z`,
      color: SKIN,
    },
    ...eye(-26),
    ...eye(26),
    { d: `${nose}Z`, color: SKIN },
    { d: nose, color: SHADE, line: 3 },
    { d: `M${at(-19, 82)} 72Q${at(0, 85)} ${84 - 8 * s} ${at(19, 88)} 72`, color: LIPS, line: 5 },
    {
      d:
        `M${back} -30C${back - 6} -180 108 -180 100 ${-30 - 36 * s}` +
        `Q${at(55)} -84 ${at(10, 90)} -88Q${at(-58)} -84 ${at(-76)} -14L${earX - 44 * s} -18` +
        `Q${earX - 44 * s} ${-20 + 60 * s} ${-98 + 26 * s} ${-20 + 104 * s}Q${back} ${-20 + 70 * s} ${back} -30Z`,
      color: HAIR,
    },
    ...moved(EAR, (x, y) => [earX - x * (0.45 + 0.55 * s), y]),
  ];
}

const SHOULDERS: Shape = {
  d: 'M-260 900L-240 290C-230 210 -120 200 -60 172L60 172C120 200 230 210 240 290L260 900Z',
  color: SHIRT,
};

/** A wall, and before it the person if there is one. */
export function scene({ width, height }: Size, pose: Pose | undefined): Shape[] {
  const wall = { d: `M0 0L${width} 0L${width} ${height}L0 ${height}Z`, color: WALL };
  if (!pose) return [wall];
  const scale = pose.width / 200;
  const hand = pose.turn < 0 ? -1 : 1;
  const [sin, cos] = [Math.sin(radians(pose.tilt)), Math.cos(radians(pose.tilt))];
  // It tilts on its neck.
  const tilted = moved(head(Math.min(Math.abs(pose.turn), 90)), (x, y) => [
    hand * x * cos - (y - 170) * sin,
    hand * x * sin + (y - 170) * cos + 170,
  ]);
  const place: Move = (x, y) => [width / 2 + x * scale, height * 0.45 + y * scale];
  return [wall, ...moved([SHOULDERS, ...tilted], place, scale)];
}
