/** The town has no end: what stands in a block follows from the block's place alone. */
import { seededRandom } from '../random';

/** From one street to the next. */
const BLOCK = 92;
const STREET = 13;
const AVENUE_EVERY = 4;
/** In rows of blocks. The first river passes just south of the centre. */
const RIVER_EVERY = 9;
const FIRST_RIVER = 1;

export const WIDTHS = { avenue: 17, river: 46, path: 2.4 };

/** Path texts, by what they show. */
export type Plan = Record<
  'blocks' | 'houses' | 'parks' | 'paths' | 'trees' | 'rivers' | 'avenues',
  string
>;

/** In blocks, along the streets; column 0 and row 0 begin at the town's centre. */
export interface Area {
  column: number;
  row: number;
  /** How many blocks lie on each side of that one. */
  reach: number;
}

export const blockOf = (units: number) => Math.floor(units / BLOCK);
export const unitsOf = (blocks: number) => blocks * BLOCK;

const isEvery = (step: number, index: number) => index % step === 0;
const box = (x: number, y: number, w: number, h: number) => `M${x} ${y}h${w}v${h}h${-w}z`;
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

const SIDE = BLOCK - STREET;

function park(plan: Plan, x: number, y: number, random: () => number): void {
  const middle = SIDE / 2;
  plan.paths += `M${x} ${y + SIDE}Q${x + middle - 14} ${y + middle - 14} ${x + SIDE} ${y}`;
  plan.paths += `M${x} ${y + 14}Q${x + middle} ${y + middle + 16} ${x + SIDE} ${y + SIDE - 12}`;
  for (let trees = 0; trees < 16; trees += 1) {
    const inside = () => 7 + random() * (SIDE - 14);
    plan.trees += disc(x + inside(), y + inside(), 2.5 + random() * 2.5);
  }
}

/** Three by three plots around a yard. */
function houses(plan: Plan, x: number, y: number, random: () => number): void {
  const plot = (SIDE - 8) / 3;
  for (let at = 0; at < 9; at += 1) {
    const [across, down] = [at % 3, Math.floor(at / 3)];
    const [w, h] = [plot - 2 - random() * 6, plot - 2 - random() * 6];
    if (at === 4 || random() < 0.1) continue;
    const left = x + 4 + across * plot + ((plot - w) * across) / 2;
    plan.houses += box(left, y + 4 + down * plot + ((plot - h) * down) / 2, w, h);
  }
}

/** Measured from the corner of the area's middle block: far from the centre, browsers would round. */
export function planOf({ column, row, reach }: Area, isDetailed: boolean): Plan {
  const plan = { blocks: '', houses: '', parks: '', paths: '', trees: '', rivers: '', avenues: '' };
  const steps = Array.from({ length: 2 * reach + 1 }, (_, step) => step - reach);
  const [start, length] = [unitsOf(-reach), unitsOf(steps.length)];
  const riverAt = (across: number, down: number) =>
    `${unitsOf(across)} ${unitsOf(down + 0.5) + 9 * Math.sin((column + across) * 0.9)}`;

  for (const down of steps) {
    const isBank = isEvery(RIVER_EVERY, row + down - FIRST_RIVER);
    if (isBank) {
      plan.parks += box(start, unitsOf(down) + STREET / 2, length, SIDE);
      const points = steps.flatMap((across) => [0, 0.25, 0.5, 0.75].map((part) => across + part));
      plan.rivers += `M${points.map((across) => riverAt(across, down)).join('L')}`;
    }
    if (isEvery(AVENUE_EVERY, row + down + 1))
      plan.avenues += `M${start} ${unitsOf(down)}h${length}`;
    if (isEvery(AVENUE_EVERY, column + down - 1)) {
      plan.avenues += `M${unitsOf(down)} ${start}v${length}`;
    }
    for (const across of isBank ? [] : steps) {
      const [x, y] = [unitsOf(across) + STREET / 2, unitsOf(down) + STREET / 2];
      const random = seededRandom((column + across) * 7919 + (row + down) * 104729);
      const isPark = random() < 0.1 || (column + across === -1 && row + down === -1);
      plan[isPark ? 'parks' : 'blocks'] += box(x, y, SIDE, SIDE);
      if (isDetailed) (isPark ? park : houses)(plan, x, y, random);
    }
  }
  return plan;
}
