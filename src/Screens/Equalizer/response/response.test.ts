import { drawCurve } from './drawCurve';
import { axisTable, fullReferenceTable, labelTable, subAxisTable } from './frequencyTables';
import { calcBiquadFilter, responseOf } from './response';

test('the grid rises through every line and label', () => {
  expect([112, 272, 432, 480].map((point) => fullReferenceTable[point])).toEqual([
    100, 1000, 10000, 20000,
  ]);
  expect(fullReferenceTable).toEqual([...new Set(fullReferenceTable)].sort((a, b) => a - b));
  expect(fullReferenceTable).toEqual(
    expect.arrayContaining([...axisTable, ...subAxisTable, ...labelTable]),
  );
});

test.each([
  [6, 1, 1000, 6],
  [6, 1, 500, 1.88],
  [-6, 1, 500, -1.88],
  [6, 0.67, 2000, 2.96],
  [6, 0, 1000, 0],
])('%d dB at 1 kHz with Q %d give at %d Hz %d dB', (gain, qFactor, at, expected) => {
  const response = calcBiquadFilter({ freq: 1000, gain, qFactor });
  expect(response[fullReferenceTable.indexOf(at)]).toBeCloseTo(expected, 2);
});

test.each([
  [[1000, 2000], 6, 9.69],
  [[1000, 4000], 6, 6.89],
  [[1000, 1250], 4, 7.82],
])('bands at %j Hz of %d dB add up to %d dB; a third does not count', (freq, gain, peak) => {
  const sum = responseOf({ bandNum: 2, freq: [...freq, 1500], gains: [gain, gain, gain] });
  expect(Math.max(...sum)).toBeCloseTo(peak, 1);
});

test('a path keeps to the narrowest band with few corners', () => {
  const response = calcBiquadFilter({ freq: 1000, gain: 6, qFactor: 8.65 });
  const corners = drawCurve(response, 480, 120)
    .slice(1)
    .split('L')
    .map((corner) => corner.split(' ').map(Number));
  expect(corners.length).toBeLessThan(60);
  expect(corners.at(-1)).toEqual([480, 60]);
  const [x, y] = corners.reduce((top, corner) =>
    Number(corner[1]) < Number(top[1]) ? corner : top,
  );
  expect(x).toBe(272);
  expect(y).toBeLessThan(2);
});
