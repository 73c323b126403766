import { createLowToHigh } from './createLowToHigh';

test.each([
  [0, []],
  [1, ['Low']],
  [2, ['Low', 'High']],
  [3, ['Low', 'Medium', 'High']],
  [5, ['Low', '', '', '', 'High']],
])('labels of %i steps', (count, labels) => {
  expect(createLowToHigh(count)).toEqual(labels);
});
