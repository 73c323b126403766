import { compose, recipes } from './sounds';

test.each(Object.entries(recipes))('%s loops without a click', (_, recipe) => {
  const samples = compose(recipe, 1, 7);
  const stepTo = (at: number) => Math.abs((samples.at(at) ?? 0) - (samples.at(at - 1) ?? 0));
  const around = Array.from({ length: 400 }, (_unused, index) => index - 200).filter(Boolean);
  expect(stepTo(0)).toBeLessThan(1.1 * Math.max(...around.map(stepTo)));
  expect(samples.every((sample) => Math.abs(sample) < 1)).toBe(true);
});
