/*
 * Turns a small table of colours and wave numbers into one square picture for each sound mood.
 * Every ring of a mood is computed as a closed path, then all are stroked over two gradients; the
 * exported functions do this only when called.
 */
import { type Drawing, square } from '../drawing.ts';

/** One pattern for all sounds: closed waves round a middle, bent by three numbers. */
interface Mood {
  from: string;
  to: string;
  line: string;
  rings: number;
  /** How many bulges a ring has, how far they reach, and how much each ring turns on. */
  bulges: number;
  /**
   * A share of the ring's radius: 0.1 lets it swing 10 percent in and out.
   */
  reach: number;
  /**
   * In radians, multiplied by the ring's index; 0 lines the bulges up into rays.
   */
  turn: number;
  pen: number;
}

const moods: Record<string, Mood> = {
  deep: {
    from: '#2b3a67',
    to: '#0d1226',
    line: '#8fb1ff',
    rings: 6,
    bulges: 2,
    reach: 0.1,
    turn: 0.34,
    pen: 9,
  },
  beat: {
    from: '#8a2d4b',
    to: '#2a0d1c',
    line: '#ff9f8a',
    rings: 8,
    bulges: 4,
    reach: 0.13,
    turn: 0,
    pen: 5.5,
  },
  excited: {
    from: '#d9722b',
    to: '#5a1f12',
    line: '#ffe08a',
    rings: 13,
    bulges: 9,
    reach: 0.17,
    turn: 0.07,
    pen: 2.4,
  },
  vocal: {
    from: '#7a5aa6',
    to: '#261a45',
    line: '#f1c6ff',
    rings: 11,
    bulges: 3,
    reach: 0.2,
    turn: 0.16,
    pen: 3,
  },
  clear: {
    from: '#3aa6a8',
    to: '#0f3c4a',
    line: '#d8fff6',
    rings: 18,
    bulges: 6,
    reach: 0.035,
    turn: 0.1,
    pen: 1.5,
  },
};

/**
 * One point every 2.5 degrees round (78, 122), which is also the middle of the `core` gradient
 * (.39 and .61 of 200). `bulges` must be whole, or the wave would not meet itself where the path
 * closes.
 */
const ring = ({ bulges, reach, turn }: Mood, radius: number, i: number) => {
  const points = Array.from({ length: 144 }, (_, k) => {
    const angle = (k / 144) * 2 * Math.PI;
    const far = radius * (1 + reach * Math.cos(bulges * (angle + i * turn)));
    return `${(78 + far * Math.cos(angle)).toFixed(1)} ${(122 + far * Math.sin(angle)).toFixed(1)}`;
  });
  return `M${points.join('L')}z`;
};

function draw(mood: Mood): Drawing {
  const lines = Array.from({ length: mood.rings }, (_, i) => {
    // Stays below 1. With 6 rings it runs from 0.12 to 0.95, so radii go from about 36 to 194 and
    // the outer rings are cut off by the picture's edge.
    const out = (i + 0.7) / mood.rings;
    return `<path d="${ring(mood, 14 + 190 * out, i)}" stroke-width="${mood.pen * (1.1 - 0.35 * out)}" opacity="${(0.95 - 0.72 * out).toFixed(2)}"/>`;
  });
  return square(
    200,
    `<defs><linearGradient id="air" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${mood.from}"/><stop offset="1" stop-color="${mood.to}"/></linearGradient>
<radialGradient id="core" cx=".39" cy=".61" r=".5"><stop stop-color="${mood.line}" stop-opacity=".5"/><stop offset="1" stop-color="${mood.line}" stop-opacity="0"/></radialGradient></defs>
<rect width="200" height="200" fill="url(#air)"/><rect width="200" height="200" fill="url(#core)"/><g fill="none" stroke="${mood.line}">${lines.join('')}</g>`,
    200,
  );
}

export const soundMoods: Record<string, () => Drawing> = Object.fromEntries(
  Object.entries(moods).map(([name, mood]) => [`easy_lun3_${name}`, () => draw(mood)]),
);
