import {
  judgePrimary,
  judgeSecondary,
  NO_READINGS,
  type PrimaryJudgement,
  primaryLimits,
  type Verdict,
  withReading,
} from './signalVerdicts';

/** So many readings of one strength, oldest first. */
type Stretch = [count: number, rssi: number];

const LIMITS = { low: -80, high: -60 };
const each = (stretches: Stretch[]) =>
  stretches.flatMap(([count, rssi]) => Array<number>(count).fill(rssi));

// biome-ignore format: a table
test.each<[string, Stretch[], Verdict, boolean]>([
  ['strong, one reading short', [[18, -50]], null, false],
  ['strong', [[19, -50]], false, false],
  ['weak, one reading short', [[19, -81]], null, true],
  ['weak', [[20, -81]], true, false],
  ['on the lower limit', [[40, -80]], null, true],
  ['weak but for one reading', [[10, -90], [1, -80], [19, -90]], null, true],
  ['weak for nine readings', [[20, -50], [9, -76]], false, false],
  ['weak for ten readings', [[20, -50], [10, -76]], false, true],
  ['back, but only up to the upper limit', [[20, -90], [30, -60]], true, false],
  ['back for four readings', [[20, -90], [4, -59]], true, false],
  ['back', [[20, -90], [5, -59]], false, false],
  ['silent after a weak reading', [[1, -90], [19, 0]], true, false],
  ['silent throughout', [[30, 0]], false, false],
])('the primary bud: %s', (_name, stretches, verdict, isSemiLow) => {
  let readings = NO_READINGS;
  let judgement: PrimaryJudgement = { verdict: null, isSemiLow: false };
  for (const rssi of each(stretches)) {
    readings = withReading(readings, rssi);
    judgement = judgePrimary(readings, LIMITS, judgement);
  }
  expect(judgement).toEqual({ verdict, isSemiLow });
});

// biome-ignore format: a table
test.each<[string, Stretch[], Verdict]>([
  ['too few readings', [[4, -90]], null],
  ['weak', [[5, -90]], true],
  ['two weak ones of five', [[5, -50], [2, -90]], false],
  ['three weak ones of five', [[5, -50], [2, -90], [2, -70], [1, -90]], true],
  ['no longer weak, not yet strong', [[5, -90], [9, -60]], true],
  ['one strong reading', [[5, -90], [1, -59]], false],
])('the secondary bud: %s', (_name, stretches, expected) => {
  let readings = NO_READINGS;
  let verdict: Verdict = null;
  for (const rssi of each(stretches)) {
    readings = withReading(readings, rssi);
    verdict = judgeSecondary(readings, LIMITS, verdict);
  }
  expect(verdict).toBe(expected);
});

test('a slider that lifts the lower limit to the upper one lifts that too', () => {
  expect(primaryLimits({ low: -70, high: -60 }, 10, true)).toEqual({ low: -60, high: -55 });
});
