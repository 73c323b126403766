import { DeviceModelType } from '../../../../Models/ProductIds';
import {
  frequencyStepTable,
  fullReferenceTable,
  nearestIndex,
} from '../../response/frequencyTables';
import { qTable, stepFrequency, stepGain, stepQ } from './bandSteps';
import { handleDrag } from './handleDrag';

const onModel = (model: DeviceModelType) => (q: number, steps: number) =>
  stepQ(q, steps, qTable(model));

test.each([
  [stepFrequency, 80, 1, 92],
  [stepFrequency, 80, -1, 73],
  [stepFrequency, 18300, 2, 20000],
  [stepGain, 5.8, 2, 6],
  [stepGain, 0.1, 1, 0.3],
  [stepGain, -0.2, 1, 0],
  [onModel(DeviceModelType.NKP_OPA1), 0.83, 2, 1.04],
  [onModel(DeviceModelType.NKP_OPA1), 2.87, 1, 4.32],
  [onModel(DeviceModelType.NKP_WDN1), 2.87, 1, 2.87],
  [onModel(DeviceModelType.NKP_WDN1), 4.32, -1, 1.9],
])('%#: %p takes %d by %d steps to %d', (step, from, steps, to) => {
  expect(step(from, steps)).toBe(to);
});

/** One point across for each frequency of the grid, one down for each step of gain. */
const PLOT = { width: 481, height: 60 };

test('the frequency changes only past a neighbouring step, there and back', () => {
  const follow = handleDrag({ freq: 147, gain: 0 }, PLOT);
  const stepAt = (freq: number) => {
    const dx = nearestIndex(fullReferenceTable, freq) - nearestIndex(fullReferenceTable, 147);
    return frequencyStepTable[follow(dx, 0).stepIndex ?? -1];
  };
  expect([163, 168, 150, 145].map(stepAt)).toEqual([undefined, 165, undefined, 147]);
});

test('a band between two steps takes the nearer one at the first move', () => {
  const { stepIndex = -1, gain } = handleDrag({ freq: 80, gain: 0.1 }, PLOT)(0, -29);
  expect([frequencyStepTable[stepIndex], gain]).toEqual([82, 5.9]);
});

test('an axis on which the finger has left the graph is ignored, and the other goes on', () => {
  const follow = handleDrag({ freq: 1000, gain: 0.1 }, PLOT);
  expect(Object.keys(follow(48, -30))).toEqual(['x', 'stepIndex']);
  expect(Object.keys(follow(300, 10))).toEqual(['y', 'gain']);
});
