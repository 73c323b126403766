/** Some models tell no percentage but the voltage of their cell, which falls along a curve of its own. */
import type { DeviceRecord } from './DeviceRecord';
import { modelCode } from './newRecord';

type Point = readonly [percent: number, millivolts: number];
/** Straight lines from one point to the next. */
type Curve = readonly Point[];

const neckband: Curve = [
  [5, 3500],
  [10, 3560],
  [15, 3600],
  [95, 4000],
  [100, 4050],
];
const firstEarbuds: Curve = [
  [5, 3350],
  [10, 3392],
  [95, 4000],
  [100, 4050],
];

const curves: Record<string, Curve> = {
  FLT3: firstEarbuds,
  DAR1: firstEarbuds,
  LUN1: [
    [5, 3500],
    [10, 3547],
    [100, 4050],
  ],
  DAR9: [
    [5, 3500],
    [10, 3555],
    [100, 4050],
  ],
  SPK4: [
    [5, 3690],
    [10, 3815],
    [15, 3865],
    [25, 3915],
    [30, 3935],
    [40, 3955],
    [50, 3965],
    [60, 3995],
    [70, 4030],
    [80, 4060],
    [95, 4145],
    [100, 4200],
  ],
  // Counts in a unit of its own.
  SPK6: [
    [5, 904],
    [15, 943],
    [20, 955],
    [25, 963],
    [40, 979],
    [50, 990],
    [55, 996],
    [65, 1016],
    [80, 1060],
    [95, 1110],
    [100, 1144],
  ],
};

export function batteryVoltage({ model, battery: { primary } }: DeviceRecord): number {
  const curve = curves[modelCode(model)] ?? neckband;
  const next = curve.findIndex(([percent], index) => index > 0 && percent >= primary);
  const [from, to] = curve.slice(next - 1) as [Point, Point];
  return Math.ceil(from[1] + ((primary - from[0]) * (to[1] - from[1])) / (to[0] - from[0]));
}
