import type { Station } from '../render/loft.ts';

/** The profile of a key in the narrow gap round it, standing `rise` out of the surface. */
export const knob = (r: number, rise: number, finish: string): Station[] => [
  { r, z: -8, finish: 'joint' },
  { r, z: 2, finish },
  { r: r * 0.9, z: 2, finish },
  { r: r * 0.86, z: rise, round: rise / 2, finish },
  { r: 0, z: rise + 1 },
];
